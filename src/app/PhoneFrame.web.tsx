import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** In a wide window the app stands in a column of a phone's width, in a stacking context of its own. */
export function PhoneFrame({ children }: { children: ReactNode }) {
  return (
    <View style={styles.window}>
      <View style={[styles.phone, { isolation: 'isolate' }]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', backgroundColor: '#e9ecf1' },
  phone: { flex: 1, width: '100%', maxWidth: 430, overflow: 'hidden', backgroundColor: '#ffffff' },
});
