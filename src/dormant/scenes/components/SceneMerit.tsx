/*
 * Renders one translated sentence in a tinted box, with the name of the story mode set apart
 * inside it.
 */
import { StyleSheet, View } from 'react-native';

import { interpolate } from '@/i18n/interpolate';
import { useTranslations } from '@/i18n/useTranslations';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

/** Explains what a scene is good for. */
export function SceneMerit() {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  // A finished element and not a string, so the term keeps its own weight and colour while each
  // translation decides where in the sentence it stands.
  const storyMode = (
    <ThemedText variant="Hd14" color={tokens['text-pink-primary']}>
      {translations['app.scene.startScene.storyMode']}
    </ThemedText>
  );
  return (
    <View style={[styles.box, { backgroundColor: tokens['base-grayscale-light'] }]}>
      <ThemedText variant="Bd14" color={tokens['text-grayscale-secondary']}>
        {interpolate(translations['app.scene.startScene.merit'], { storyMode })}
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({ box: { padding: 16, borderRadius: 10 } });
