import { hasFinalConsonant } from '@/i18n/koreanParticles';
import { ThemedText, type ThemedTextProps } from './ThemedText';

export type NameTextProps = {
  /** What follows the name directly, such as the particle that fits it. */
  suffixFn?: (endsInConsonant: boolean) => string;
} & Omit<ThemedTextProps, 'children'>;

type Props = {
  name: string | undefined;
} & NameTextProps;

/** Empty while the name is not known. */
export function NameText({ name = '', suffixFn, ...text }: Props) {
  const suffix = name && suffixFn ? suffixFn(hasFinalConsonant(name)) : '';
  return (
    <ThemedText variant="p14" {...text}>
      {name + suffix}
    </ThemedText>
  );
}
