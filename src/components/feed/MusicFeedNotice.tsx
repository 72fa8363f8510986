import { StyleSheet, View, type ViewProps } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';

interface Props extends Pick<ViewProps, 'role' | 'children'> {
  title: string;
}

/** Says why a feed shows no posts, above what can be done about it. */
export const MusicFeedNotice = ({ role, title, children }: Props) => (
  <View role={role} style={styles.column}>
    <OBText variant="20BoldParagraph" align="center">
      {title}
    </OBText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  column: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING_VERTICAL[16],
    paddingHorizontal: SPACING_HORIZONTAL[24],
    paddingVertical: SPACING_VERTICAL[40],
  },
});
