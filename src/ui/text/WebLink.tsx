import type { ReactNode } from 'react';
import { Linking, StyleSheet, Text } from 'react-native';

type WebLinkProps = {
  /** A web address, which was checked when the text was read. */
  address: string;
  children: ReactNode;
};

/** A link within a text. */
export function WebLink({ address, children }: WebLinkProps) {
  return (
    <Text role="link" style={styles.link} onPress={() => void Linking.openURL(address)}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
