import { isRefusal } from '@/api/client/ApiError';

/**
 * True when the service said that the record does not exist, or not for this person. After a failed
 * request it is not known, and the name stays empty until the next try.
 */
export const isGone = ({ data, error }: { data: unknown; error: unknown }) =>
  data === null || (data === undefined && isRefusal(error));
