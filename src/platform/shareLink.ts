import { Platform, Share } from 'react-native';

type Invitation = {
  title: string;
  /** Stands before the link. */
  text: string;
};

function contentOf(url: string, invitation?: Invitation) {
  if (!invitation) return { message: url };
  const { title, text } = invitation;
  // iOS takes a text beside the link for a second thing to share.
  return Platform.OS === 'ios' ? { url, title } : { message: `${text} ${url}`, title };
}

/** Opens the phone's share sheet. Closing it is no failure; browsers report it as one. */
export async function shareLink(url: string, invitation?: Invitation): Promise<void> {
  const title = invitation?.title;
  try {
    await Share.share(contentOf(url, invitation), { subject: title, dialogTitle: title });
  } catch (error) {
    if (!(error instanceof Error && error.name === 'AbortError')) throw error;
  }
}
