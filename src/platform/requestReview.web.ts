import { callStandIn } from './publisher-sdk/standIn';

export const requestReview = () => callStandIn<void>('requestStoreReview');
