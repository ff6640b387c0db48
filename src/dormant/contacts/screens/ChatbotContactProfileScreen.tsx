/*
 * Draws a friend's profile as a card that rises over the screen it was opened from. The exported
 * screen reads the route's params and mounts the card, which queries the character and the contact
 * and fills in the picture, name, closeness, status and actions as the data arrives. The back
 * button, the hardware back button, a press above the card and the swipe share one close function
 * from useRisingCard, so the closing movement plays before the screen is removed.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useChatbotById } from '@/api/chatbots/queries';
import { useChatbotContact } from '@/api/contacts/queries';
import { ChatbotName } from '@/entities/character/ChatbotName';
import { getChatbotImageUrl } from '@/entities/character/getChatbotImageUrl';
import { useTranslations } from '@/i18n/useTranslations';
import { IconButton } from '@/ui/controls/IconButton';
import { Touchable } from '@/ui/controls/Touchable';
import { RemoteImage } from '@/ui/display/RemoteImage';
import { BackButton } from '@/ui/layout/BackButton';
import { useHardwareBackButton } from '@/ui/layout/BackButtonStackProvider';
import { useLightStatusSigns } from '@/ui/layout/useLightStatusSigns';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { Palette } from '@/ui/theme/palette';
import { useAppearance } from '@/ui/theme/useAppearance';
import { verticalGradient } from '@/ui/theme/verticalGradient';

import { useRemoveStatusMessageChatbotContactMutation } from '../api/mutations';
import { ContactAction } from '../components/ContactAction';
import { ContactStatus } from '../components/ContactStatus';
import { useChatbotThreadNavigation } from '../hooks/useChatbotThreadNavigation';
import { useContactMenu } from '../hooks/useContactMenu';
import { useRisingCard } from '../hooks/useRisingCard';
import { IntimacyLevelBadge } from '../intimacy/IntimacyLevelBadge';

/**
 * Taken from the route's own params, so the screen can spread them into the card and a change to
 * the route shows up here as a type error.
 */
type ContactCardProps = ReactNavigation.RootParamList['ChatbotContactProfile'];

/**
 * The card of a character that is the person's friend. It is above the screen from which it was
 * opened.
 */
export function ChatbotContactProfileScreen() {
  const params = useScreenParams('ChatbotContactProfile');
  // Another friend may be opened while this card is still closing. With the key, they get their own
  // card, which does not close with the old one.
  return <ContactCard key={params.chatbotId} {...params} />;
}

/**
 * The level comes from the params and is there on the first render, while the score comes from the
 * contact query and counts as 0 until that has loaded.
 */
function ContactCard({ chatbotId, intimacyLevel, statusMessageEditable }: ContactCardProps) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  // The insets are added to the fixed paddings instead of surrounding the card, so the picture
  // still reaches the edges. With a bottom inset of 34, the card keeps 34 + 32 = 66 points under
  // its buttons.
  const { top, bottom } = useSafeAreaInsets();
  const navigation = useScreenNavigation();
  const { data: chatbot } = useChatbotById({ chatbotId });
  const { data: contact } = useChatbotContact(chatbotId);
  const { mutateAsync: resetStatus } = useRemoveStatusMessageChatbotContactMutation();
  const { handleNavigateToChatbotThread } = useChatbotThreadNavigation({
    chatbotId,
    showMultiThreads: true,
    needCodeVerification: true,
  });
  // Calling close only starts the movement: progress runs back to 0 in 150 ms, and the screen is
  // removed when it arrives. The card stays mounted until then, and a second call in that time
  // changes nothing, because the state is already true.
  const { close, panHandlers, dimming, rising } = useRisingCard();
  useLightStatusSigns();
  const openMenu = useContactMenu({ chatbotId, onGone: close });
  // True marks the press as handled, by React Native's convention for this button. Otherwise the
  // default way back could take the screen away without the closing movement.
  useHardwareBackButton(() => {
    close();
    return true;
  });

  const backgroundColor = tokens['base-grayscale-background'];
  // The most personal message wins: the contact's own, then the character's message for this
  // level, then the character's general one. The chain uses || and not ??, so an empty message
  // also falls through to the next. While neither query has data, the result is an empty text.
  const statusMessage =
    contact?.statusMessage ||
    chatbot?.statusMessageByLevel?.[intimacyLevel] ||
    chatbot?.statusMessage ||
    '';

  // The order of the layers matters, as later ones are drawn above earlier ones. The dimming lies
  // outside the moving view, so it only fades while the picture, header and card rise together.
  // The empty touchable takes the space left between header and card, which pushes the card to the
  // bottom. It is hidden from screen readers because the back button already does the same. The
  // refresh action depends on the contact's own message, not on the shown one, since a message of
  // the character is not what it resets.
  return (
    <View role="main" style={styles.screen}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.dim, dimming]} />
      <Animated.View {...panHandlers} style={[styles.screen, rising]}>
        <RemoteImage
          uri={getChatbotImageUrl(chatbot)}
          style={[StyleSheet.absoluteFill, { backgroundColor }]}
        />
        <View style={[StyleSheet.absoluteFill, styles.veil]} />
        <View style={[styles.header, { paddingTop: top + 20 }]}>
          <BackButton force color={Palette.base._0} onPress={close} />
          <IconButton
            name="dots-vertical"
            label={translations['ui.menu']}
            variant="naked"
            size={24}
            color={Palette.base._0}
            onPress={openMenu}
          />
        </View>
        <Touchable
          aria-hidden
          tabIndex={-1}
          pressedOpacity={1}
          onPress={close}
          style={styles.screen}
        />
        <View style={[styles.card, { backgroundColor, paddingBottom: bottom + 32 }]}>
          <IntimacyLevelBadge
            chatbotId={chatbotId}
            intimacyScore={contact?.intimacyScore ?? 0}
            intimacyLevel={intimacyLevel}
          />
          {chatbot && (
            <ChatbotName role="heading" chatbotId={chatbotId} variant="Hd20" style={styles.name} />
          )}
          <ContactStatus
            message={statusMessage}
            onEdit={
              statusMessageEditable
                ? () => navigation.navigate('EditChatbotStatusMessage', { chatbotId })
                : undefined
            }
          />
          <View style={styles.actions}>
            <ContactAction
              icon="message-heart"
              label={translations['app.contact.profile-modal.button.chat']}
              onPress={handleNavigateToChatbotThread}
            />
            <ContactAction
              icon="profile"
              iconSize={15}
              label={translations['app.contact.profile-modal.button.profile']}
              onPress={() => navigation.navigate('ChatbotSocialProfile', { chatbotId })}
            />
            {contact?.statusMessage ? (
              <ContactAction
                icon="refresh"
                iconSize={25}
                label={translations['app.contact.profile-modal.refresh']}
                onPress={() => resetStatus(chatbotId)}
              />
            ) : null}
          </View>
        </View>
      </Animated.View>
    </View>
  );
}

/**
 * The dimming colour is fully black here; its strength comes from the animated opacity, which ends
 * at 0.5.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  dim: { backgroundColor: '#000000' },
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  // The buttons must be visible on bright pictures, too.
  header: {
    ...verticalGradient('rgba(0, 0, 0, 0.6)', 'rgba(0, 0, 0, 0)'),
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    paddingBottom: 40,
  },
  card: {
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 20,
    paddingTop: 28,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  name: { textAlign: 'center' },
  actions: { flexDirection: 'row', justifyContent: 'center', gap: 44, marginTop: 16 },
});
