import type { ChatMode } from '@/api/chat-modes/contract';
import type { ThreadSettings } from '@/api/threads/contract';
import { useTranslations } from '@/i18n/useTranslations';
import { Chip } from '@/ui/controls/Chip';
import { ChoiceRow } from '@/ui/controls/ChoiceRow';
import { JamBadge } from '@/ui/controls/JamBadge';
import type { OptionalElement } from '@/ui/controls/OptionalElement';

type ModeListItemProps = {
  mode: ChatMode;
  chatSetting: ThreadSettings;
  onPress: (chatSetting: ThreadSettings) => void;
  accessoryRight?: OptionalElement;
};

export function ModeListItem({ mode, chatSetting, onPress, accessoryRight }: ModeListItemProps) {
  const { translations } = useTranslations();
  const { id, title, description, price, promotionPrice, isMainType } = mode;
  return (
    <ChoiceRow
      isChosen={id === chatSetting.modeId}
      onChoose={() => onPress({ modeId: id })}
      title={title}
      mark={
        <>
          {isMainType && (
            <Chip
              status="border"
              label={translations['app.chatbotThread.modeSelectModal.titleItem']}
            />
          )}
          {accessoryRight}
          {price ? <JamBadge size={16} amount={promotionPrice ?? price} prevPrice={price} /> : null}
        </>
      }
      text={description}
    />
  );
}
