import { Platform, Share, type ShareContent } from 'react-native';

type Invitation = { title: string; text: string };

/** The text stands before the link. */
function contentOf(url: string, invitation?: Invitation) {
  if (!invitation) return { message: url };
  const { title, text } = invitation;
  // iOS takes a text beside the link for a second thing to share.
  return Platform.OS === 'ios' ? { url, title } : { message: `${text} ${url}`, title };
}

/** Opens the phone's share sheet. Closing it is no failure; browsers report it as one. */
async function share(content: ShareContent, title?: string): Promise<void> {
  try {
    await Share.share(content, { subject: title, dialogTitle: title });
  } catch (error) {
    if (!(error instanceof Error && error.name === 'AbortError')) throw error;
  }
}

export const shareLink = (url: string, invitation?: Invitation) =>
  share(contentOf(url, invitation), invitation?.title);

type Letter = Invitation & { url: string };

/** For a text that holds its link, together with more that friends need, such as a code. */
export const shareLetter = ({ title, text, url }: Letter) =>
  share(
    // iOS has no place for the title, and shows a link of its own with a picture of its page.
    Platform.OS === 'ios' ? { url, message: `${title}\n${text}` } : { title, message: text },
    title,
  );
