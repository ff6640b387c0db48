import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';

type Room = ReactNavigation.RootParamList['ChatbotThread'];

/**
 * Opens the room of a chat. Who came from a room to the page of its character goes back to it,
 * because the same room would otherwise lie above itself.
 */
export function useOpenRoom() {
  const navigation = useScreenNavigation();
  return (room: Room) => navigation.navigate('ChatbotThread', room, { pop: true });
}
