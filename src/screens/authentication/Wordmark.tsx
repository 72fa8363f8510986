import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { MARKS } from '#/assets/icons/marks';
import { OBText } from '#/components/text/OBText';
import { useDefaultSvgStyle } from '#/hooks/layout/useDefaultSvgStyle';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useFrame } from '#/platform/frame';
import { Color } from '#/theme/Color';
import { SHORT_SCREEN } from '#/theme/layout';

const [VIEW_BOX, OUTLINE] = MARKS.wordmarkStacked;
const SIZE = { width: 361, height: 280 };

export function Wordmark() {
  const { t } = useLocalization();
  const full = useDefaultSvgStyle(SIZE);
  const scale = useFrame().height < SHORT_SCREEN ? 0.55 : 1;
  const [svgWidth, svgHeight] = [full.svgWidth * scale, full.svgHeight * scale];
  return (
    <View style={[styles.block, { minWidth: svgWidth }]}>
      <Svg role="img" aria-label={t('appName')} width={svgWidth} height={svgHeight} viewBox={VIEW_BOX}>
        <Path d={OUTLINE} fill={Color.WHITE} fillRule="evenodd" />
      </Svg>
      <View style={styles.row}>
        <OBText variant="10MonoParagraph" color={Color.WHITE} transform="uppercase">
          {t('landing.slogan')}
        </OBText>
        <OBText variant="10MonoParagraph" color={Color.WHITE}>
          {t('copyright')} {t('appName')}
        </OBText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignSelf: 'center', alignItems: 'center', gap: 12 },
  row: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-between', gap: 6 },
});
