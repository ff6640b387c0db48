import { isRefusal } from '@/api/client/ApiError';

/**
 * Whether the service said that there is no such record, or none for this person. Without an answer
 * nobody knows, and a name stays empty until the next try.
 */
export const isGone = ({ data, error }: { data: unknown; error: unknown }) =>
  data === null || (data === undefined && isRefusal(error));
