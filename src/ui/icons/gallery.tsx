import { StyleSheet, View } from 'react-native';

import type { GallerySection } from '@/ui/layout/GallerySection';
import { ThemedText } from '@/ui/text/ThemedText';
import { type IconName, iconPaths } from './iconPaths';
import { SvgIcon } from './SvgIcon';

const names = Object.keys(iconPaths) as IconName[];

const Icons = () => (
  <View style={styles.sheet}>
    {names.map((name) => (
      <View key={name} style={styles.icon}>
        <View style={styles.sizes}>
          <SvgIcon name={name} size={24} />
          <SvgIcon name={name} size={16} />
        </View>
        <ThemedText variant="p8" style={styles.name}>
          {name}
        </ThemedText>
      </View>
    ))}
  </View>
);

export const gallery: GallerySection[] = [{ title: 'SvgIcon', render: () => <Icons /> }];

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  icon: { width: '20%', alignItems: 'center', gap: 4 },
  sizes: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { textAlign: 'center' },
});
