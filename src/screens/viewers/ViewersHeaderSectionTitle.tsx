import { StyleSheet } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { SPACING_HORIZONTAL } from '#/theme/spacing';

export const ViewersHeaderSectionTitle = ({ title }: { title: string }) => (
  <OBText role="heading" variant="16BoldParagraph" style={styles.title}>
    {title}
  </OBText>
);

const styles = StyleSheet.create({ title: { paddingHorizontal: SPACING_HORIZONTAL[16] } });
