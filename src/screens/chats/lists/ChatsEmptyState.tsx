import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';

interface Props {
  title: string;
  description: string;
}

export const ChatsEmptyState = ({ title, description }: Props) => (
  <View style={styles.empty}>
    <Icon name="chatBubble" size={48} />
    <OBText variant="20BoldParagraph" align="center">
      {title}
    </OBText>
    <OBText variant="14RegularParagraph" color={Color.WHITE_50} align="center">
      {description}
    </OBText>
  </View>
);

const styles = StyleSheet.create({
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 24 },
});
