import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { MusicFeedNotice } from './MusicFeedNotice';

export function MusicFeedError({ refetch }: { refetch(): unknown }) {
  const { t } = useLocalization();
  return (
    <MusicFeedNotice role="alert" title={t('musicFeed.error.general')}>
      <PressableOpacity haptic="selection" hitSlop={14} onPress={() => void refetch()}>
        <OBText color={Color.WHITE_50}>{t('musicFeed.error.tryAgain')}</OBText>
      </PressableOpacity>
    </MusicFeedNotice>
  );
}
