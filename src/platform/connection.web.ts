export function followConnection(tell: (isConnected: boolean) => void): () => void {
  const read = () => tell(navigator.onLine);
  read();
  addEventListener('online', read);
  addEventListener('offline', read);
  return () => {
    removeEventListener('online', read);
    removeEventListener('offline', read);
  };
}
