import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { SupporterInfoRow } from '#/components/chats/SupporterInfoRow';
import { PlayerInfoLoading } from '#/components/player/PlayerInfoLoading';
import {
  useGetPublicProfileArtistSupportersSummary,
  type MainCollectors,
} from '#/hooks/collectables/useGetPublicProfileArtistSupportersSummary';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToProfile } from '#/navigation/navigateTo';
import { Color } from '#/theme/Color';

interface Props {
  isLoading: boolean;
  mainCollectors?: MainCollectors;
  style?: StyleProp<ViewStyle>;
}

/** Who collected an artist first, and who gave most. */
function ChannelCollectorsInfo({ isLoading, mainCollectors, style }: Props) {
  const { t } = useLocalization();
  if (isLoading) return <PlayerInfoLoading style={[styles.block, styles.loading, style]} />;
  const { firstSupporter, topSupporter } = mainCollectors ?? {};
  if (!firstSupporter) return null;
  return (
    <View style={[styles.block, style]}>
      <SupporterInfoRow
        supporter={firstSupporter}
        label={t('supporters.preview.first')}
        onPress={() => navigateToProfile({ profileId: firstSupporter.profileId })}
      />
      {topSupporter && (
        <SupporterInfoRow
          showBadge
          supporter={topSupporter}
          label={t('supporters.preview.top')}
          onPress={() => navigateToProfile({ profileId: topSupporter.profileId })}
        />
      )}
    </View>
  );
}

export function ChannelArtistCollectorsInfo({ profileId }: { profileId?: number }) {
  const { isLoading, mainCollectors } = useGetPublicProfileArtistSupportersSummary({ profileId });
  if (!profileId) return null;
  return <ChannelCollectorsInfo isLoading={isLoading} mainCollectors={mainCollectors} style={styles.edge} />;
}

const styles = StyleSheet.create({
  block: { gap: 4, padding: 16 },
  loading: { paddingTop: 0 },
  edge: { borderBottomWidth: 1, borderBottomColor: Color.WHITE_5 },
});
