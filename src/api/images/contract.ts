export type ImageContract = {
  'POST /images/presigned-url': {
    body: { fileName: string; contentType: string };
    answer: { uploadUrl: string; fileUrl: string };
  };
};
