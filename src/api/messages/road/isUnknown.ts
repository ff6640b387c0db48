import { EmptyAnswer, isMissing } from '../../client/ApiError';

/** The service has no such message: it says so, or its answer holds none. */
export const isUnknown = (error: unknown) => isMissing(error) || error instanceof EmptyAnswer;
