import { useTranslations } from '@/i18n/useTranslations';
import type { GallerySection } from '@/ui/layout/GallerySection';
import { Sample } from '@/ui/layout/Sample';
import { useAppearance } from '@/ui/theme/useAppearance';
import { useUserFontSize } from '@/ui/theme/userPreferences';
import { MESSAGE_FONT_SIZES } from './messageFontSizes';
import { ThemedText } from './ThemedText';
import { Typography, type TypographyVariant } from './typography';

const variants = Object.keys(Typography) as TypographyVariant[];

function Variants() {
  const { translations } = useTranslations();
  return variants.map((variant) => (
    <ThemedText key={variant} variant={variant}>
      {`${variant} ${translations['multiProfile.basicInfo.placeholder']}`}
    </ThemedText>
  ));
}

function MessageSizes() {
  const { translations } = useTranslations();
  const { theme } = useAppearance();
  const sizes = Object.entries(MESSAGE_FONT_SIZES[useUserFontSize()]);
  return sizes.map(([part, variant]) => (
    <Sample key={part} name={`${part}: ${variant}`}>
      <ThemedText variant={variant} color={theme.screen.text._10}>
        {translations['multiProfile.basicInfo.placeholder']}
      </ThemedText>
    </Sample>
  ));
}

export const gallery: GallerySection[] = [
  { title: 'ThemedText', render: () => <Variants /> },
  { title: 'Sizes of chat texts', isInRoom: true, render: () => <MessageSizes /> },
];
