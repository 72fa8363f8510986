import { StyleSheet } from 'react-native';

import { OBText } from '#/components/text/OBText';

export const ViewersHeaderSectionTitle = ({ title }: { title: string }) => (
  <OBText role="heading" variant="16BoldParagraph" style={styles.title}>
    {title}
  </OBText>
);

const styles = StyleSheet.create({ title: { paddingHorizontal: 16 } });
