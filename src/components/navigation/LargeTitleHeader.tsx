import { StyleSheet, View } from 'react-native';

import { BackButton } from '#/components/header/BackButton';
import { OBText } from '#/components/text/OBText';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { Color } from '#/theme/Color';
import { HEADER_HEIGHT } from '#/theme/layout';

interface Props {
  back?: object;
  options: { title?: string };
}

/** The header of pages that a main tab leads to: the tab's large title, with a way back. */
export function LargeTitleHeader({ back, options }: Props) {
  const { top } = useVerticalInsets();
  return (
    <View style={[styles.header, { height: HEADER_HEIGHT + top, paddingTop: top }]}>
      {back ? <BackButton /> : <View style={styles.edge} />}
      <OBText role="heading" variant="24BoldTitle" numberOfLines={1} style={styles.title}>
        {options.title}
      </OBText>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', backgroundColor: Color.BLACK_90_SOLID },
  edge: { width: 16 },
  title: { flex: 1 },
});
