import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';

/**
 * Opens the form of a stored character. If it is open below, with changes perhaps, the person goes
 * back to it: Android takes a screen that moves to the top for a removed one, and may take no more
 * taps then.
 */
export function useOpenChatbotForm() {
  const navigation = useScreenNavigation();
  return (chatbotId: string) => navigation.navigate('ChatbotEdit', { chatbotId }, { pop: true });
}
