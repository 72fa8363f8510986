import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';

export const Section = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.section}>
    <OBText role="heading" variant="14BoldParagraph">
      {title}
    </OBText>
    {children}
  </View>
);

const styles = StyleSheet.create({ section: { gap: 12 } });
