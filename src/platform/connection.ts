import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

/**
 * Tells whether the phone has a connection, and each change. Not whether the internet answers:
 * Android would have to reach a server abroad for that.
 */
export function followConnection(tell: (isConnected: boolean) => void): () => void {
  // Where the phone does not know, a request finds out.
  const read = (state?: NetworkState) => tell(state?.isConnected !== false);
  const listening = addNetworkStateListener(read);
  // Android tells only changes.
  getNetworkStateAsync().then(read, () => {});
  return () => listening.remove();
}
