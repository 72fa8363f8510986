import { Modal, StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { LoopingVideo } from '#/components/media/LoopingVideo';
import { VideoPlayerErrorBoundary } from '#/components/media/VideoPlayerErrorBoundary';
import { OBText } from '#/components/text/OBText';
import { ReadOut } from '#/components/text/ReadOut';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { getTranslation } from '#/localization/translator';
import { Appearing } from '#/platform/transitions/Appearing';
import { Color } from '#/theme/Color';
import { calculatePaidStreams } from './checkout';

interface Props {
  active: boolean;
  artistName: string;
  /** What has been paid; before that nobody is thanked. */
  obluneAmount?: number;
}

/** Covers everything while a checkout runs. */
export const ProcessingModal = ({ active, ...props }: Props) => (
  <Modal
    transparent
    statusBarTranslucent
    navigationBarTranslucent
    animationType="fade"
    aria-label={getTranslation('payment.processing.header')}
    visible={active}
    // It ends by itself.
    onRequestClose={() => {}}
  >
    {active && <Processing {...props} />}
  </Modal>
);

function Processing({ artistName, obluneAmount }: Omit<Props, 'active'>) {
  const { t } = useLocalization();
  return (
    <View style={styles.screen}>
      <View style={styles.head}>
        <OBText variant="10MonoParagraph" transform="uppercase">
          {t('payment.processing.header')}
        </OBText>
        <View style={styles.mark}>
          <Icon name="copyright" size={8} />
          <OBText variant="10MonoParagraph">{t('appName')}</OBText>
        </View>
      </View>
      <VideoPlayerErrorBoundary logMessage="The checkout's emblem can't be played">
        <LoopingVideo
          source={require('#/assets/videos/rotating_oblune.mp4')}
          contentFit="contain"
          style={styles.emblem}
        />
      </VideoPlayerErrorBoundary>
      <ReadOut role="status" style={styles.foot}>
        <OBText variant="20BoldParagraph" color={Color.WHITE} transform="uppercase">
          {t('payment.processing.mainText')}
        </OBText>
        {!!obluneAmount && (
          <Appearing>
            <OBText variant="12RegularParagraph" color={Color.WHITE_50}>
              {t(
                'payment.processing.support',
                {
                  artistName,
                  obluneAmount,
                  paidStreams: calculatePaidStreams(obluneAmount),
                },
                { count: obluneAmount },
              )}
            </OBText>
          </Appearing>
        )}
      </ReadOut>
    </View>
  );
}

const EDGE = 85;

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    userSelect: 'none',
    backgroundColor: Color.BLACK,
  },
  head: {
    position: 'absolute',
    top: EDGE,
    left: 32,
    right: 32,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  mark: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 2 },
  emblem: { width: '50%', aspectRatio: 2 },
  // With room for the thanks, which come later.
  foot: { position: 'absolute', bottom: EDGE, left: 32, right: 32, minHeight: 76, gap: 8 },
});
