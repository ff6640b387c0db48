import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import type { GallerySection } from '@/ui/layout/GallerySection';
import { Sample } from '@/ui/layout/Sample';

import { useSetInAppPush } from './ToastProvider';
import { useToast } from './useToast';

function Toasts() {
  const { translations } = useTranslations();
  const toast = useToast();
  const push = useSetInAppPush();
  const message = translations['ui.message.new'];
  const shows = {
    default: () => toast.show({ message }),
    error: () => toast.showError(new Error(), { iconLeft: 'alert-circle' }),
    bottom: () => toast.show({ message, position: 'bottom' }),
    center: () => toast.show({ message, position: 'center' }),
    action: () =>
      toast.show({
        message,
        action: {
          content: translations['ui.retry'],
          onPress: () => toast.show({ message: translations['ui.loading'] }),
        },
      }),
    'in-app push': () => push({ title: message, actionText: translations['ui.more'] }),
  };
  return (
    <Sample name="press to show" isRow>
      {Object.entries(shows).map(([name, show]) => (
        <Button key={name} size="S" type="bg" color="gray" onPress={show}>
          {name}
        </Button>
      ))}
    </Sample>
  );
}

export const gallery: GallerySection[] = [{ title: 'Toasts', render: () => <Toasts /> }];
