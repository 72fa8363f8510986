import { useFocusEffect } from '@react-navigation/native';
import { Fragment, useCallback, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { getDspProviderUi } from '#/components/music-services/dspProviderUi';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { SettingsStyles } from '#/components/settings/SettingsStyles';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useDspConnect } from '#/hooks/music-services/useDspConnect';
import { useUserDspConnections } from '#/hooks/music-services/useUserDspConnections';
import { Color } from '#/theme/Color';
import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';
import { MusicProviderActionSheet, type MusicProviderActionSheetHandle } from './MusicProviderActionSheet';
import { MusicProviderConnectionRow } from './MusicProviderConnectionRow';

/** The music services of the user: connect them, see how they synchronise, remove them. */
export function MusicProviderScreen() {
  const { t } = useLocalization();
  const paddingBottom = useContentBottomPadding();
  const sheetRef = useRef<MusicProviderActionSheetHandle>(null);
  const { connections, isSuccess, isError, isPaused, refetch } = useUserDspConnections();
  const { connect, isPending, getIsPending } = useDspConnect();
  useFocusEffect(useCallback(() => void refetch(), [refetch]));

  if (isError || (isPaused && !isSuccess)) return <ErrorPlaceholder onRetry={refetch} />;
  const offered = connections.filter(({ provider }) => getDspProviderUi(provider));
  if (isSuccess && offered.length === 0) return <Placeholder title={t('dsp.noProviders')} />;

  return (
    <ScrollView contentContainerStyle={{ paddingBottom }}>
      <View style={SettingsStyles.container}>
        <View style={styles.card}>
          {!isSuccess && (
            <View style={styles.loading}>
              <ObluneActivityIndicator size="small" />
            </View>
          )}
          {offered.map((connection, place) => (
            <Fragment key={connection.provider}>
              {place > 0 && <View style={styles.line} />}
              <MusicProviderConnectionRow
                connection={connection}
                isConnecting={getIsPending(connection.provider)}
                isDisabled={isPending}
                onConnect={() => void connect(connection.provider)}
                onMore={() => sheetRef.current?.present({ provider: connection.provider })}
              />
            </Fragment>
          ))}
        </View>
      </View>
      <MusicProviderActionSheet sheetRef={sheetRef} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: SPACING_VERTICAL[16],
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  loading: { height: 112, justifyContent: 'center' },
  line: { height: 1, marginHorizontal: SPACING_HORIZONTAL[16], backgroundColor: Color.WHITE_5 },
});
