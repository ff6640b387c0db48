import { requireOptionalNativeModule } from 'expo';

type StoreReview = {
  isAvailableAsync: () => Promise<boolean>;
  requestReview: () => Promise<void>;
};

const findStore = () => requireOptionalNativeModule<StoreReview>('ExpoStoreReview');

/** Only Google's store asks for reviews, and hardly a phone in mainland China has it. */
export const canRequestReview = async () => (await findStore()?.isAvailableAsync()) ?? false;

/** Opens the store's own question for a review. */
export async function requestReview(): Promise<void> {
  const store = findStore();
  if (store) return store.requestReview();
  throw new Error('StoreReview native module not available, did you forget to link the library?');
}
