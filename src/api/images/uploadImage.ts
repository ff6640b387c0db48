import { randomUUID } from 'expo-crypto';

import { readPicture } from '@/platform/readPicture';
import { withinLimit } from '@/platform/withinLimit';

import { ApiError } from '../client/ApiError';
import { httpClient } from '../client/HttpClient';

/** Ten megabytes on a weak connection. */
const SLOWEST_UPLOAD = 180_000;

type Image = {
  /** The picture on this device, as the picker gives it. */
  path: string;
  userId: string;
  contentType: string;
  fileName?: string;
};

/** Uploads a picture and returns its public address. */
export async function uploadImage({
  path,
  userId,
  contentType,
  fileName = randomUUID(),
}: Image): Promise<string> {
  const { uploadUrl, fileUrl } = await httpClient.post({
    path: '/images/presigned-url',
    body: { fileName: `public/profile/${userId}/${fileName}`, contentType },
  });
  if (!uploadUrl || !fileUrl) throw new Error('Failed to get presigned URL or file URL');

  // No signature and no token: the upload address itself is the permission.
  const body = await readPicture(path);
  const headers = { 'Content-Type': contentType };
  await withinLimit(async (signal) => {
    const stored = await fetch(uploadUrl, { method: 'PUT', headers, body, signal });
    if (stored.ok) return;
    const reason = `이미지 업로드 실패: ${stored.status} - ${await stored.text()}`;
    throw new ApiError(reason, stored.status);
  }, SLOWEST_UPLOAD);
  return fileUrl;
}
