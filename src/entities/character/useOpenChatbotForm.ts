import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';

/**
 * Opens the form of a stored character at its beginning, or at `field`. If that form is already open
 * below other screens, perhaps with changes, the person goes back to it. Moving it to the top would
 * not work: Android takes the moved screen for a removed one, which may then ignore taps.
 */
export function useOpenChatbotForm() {
  const navigation = useScreenNavigation();
  return (chatbotId: string, field?: 'initSituation' | 'greetingMessage') =>
    navigation.navigate('ChatbotEdit', { chatbotId, wanted: field && { field } }, { pop: true });
}
