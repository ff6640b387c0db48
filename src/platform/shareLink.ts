import { Share } from 'react-native';

/** Opens the phone's share sheet. Closing it is no failure; browsers report it as one. */
export async function shareLink(url: string): Promise<void> {
  try {
    await Share.share({ message: url });
  } catch (error) {
    if (!(error instanceof Error && error.name === 'AbortError')) throw error;
  }
}
