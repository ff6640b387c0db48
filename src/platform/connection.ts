import {
  addNetworkStateListener,
  getNetworkStateAsync,
  type NetworkState,
  NetworkStateType,
} from 'expo-network';

/**
 * Tells whether the phone has a connection, and each change. Not whether the internet answers:
 * Android would have to reach a server abroad for that.
 */
export function followConnection(tell: (isConnected: boolean) => void): () => void {
  // A phone that does not know calls itself unconnected, as Android 11 does at some starts. Only a
  // request finds out then.
  const read = (state?: NetworkState) => tell(state?.type !== NetworkStateType.NONE);
  const listening = addNetworkStateListener(read);
  // Android tells only changes.
  getNetworkStateAsync().then(read, () => {});
  return () => listening.remove();
}
