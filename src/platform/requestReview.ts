import { requireOptionalNativeModule } from 'expo';

type StoreReview = { requestReview: () => Promise<void> };

/** Opens the store's own question for a review. */
export async function requestReview(): Promise<void> {
  const store = requireOptionalNativeModule<StoreReview>('ExpoStoreReview');
  if (store) return store.requestReview();
  throw new Error('StoreReview native module not available, did you forget to link the library?');
}
