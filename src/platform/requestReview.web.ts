import { callStandIn } from './publisher-sdk/standIn';

export const canRequestReview = async () => true;

export const requestReview = () => callStandIn<void>('requestStoreReview');
