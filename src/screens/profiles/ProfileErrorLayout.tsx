import { StyleSheet, View } from 'react-native';

import { BackButton } from '#/components/header/BackButton';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { HEADER_HEIGHT, MainStyles } from '#/theme/layout';
import { ARTIST_HEADER_IMAGE_HEIGHT } from './artist/artistMeasures';
import { CoverPanel } from './CoverPanel';
import { CoverShade } from './CoverShade';

interface Props {
  retry(): unknown;
}

/** Stands for a personal profile that could not be loaded. */
export const ProfileErrorLayout = ({ retry }: Props) => (
  <CoverPanel>
    <ErrorPlaceholder onRetry={retry} />
  </CoverPanel>
);

/** There is no such profile, or not any more. */
export function ProfileGoneLayout() {
  const { t } = useLocalization();
  return (
    <CoverPanel>
      <Placeholder glyph="tabActivity" title={t('badge.unavailable')} />
    </CoverPanel>
  );
}

/** The same for an artist, whose picture is larger. */
export function ArtistProfileErrorLayout({ retry }: Props) {
  const { top } = useVerticalInsets();
  return (
    <View style={MainStyles.fill}>
      <View style={styles.picture}>
        <CoverShade />
      </View>
      <ErrorPlaceholder onRetry={retry} />
      <View style={[styles.back, { top }]}>
        <BackButton />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { height: ARTIST_HEADER_IMAGE_HEIGHT, backgroundColor: Color.WHITE_10_SOLID },
  back: { position: 'absolute', left: 0, height: HEADER_HEIGHT, justifyContent: 'center' },
});
