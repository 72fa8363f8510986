import { useFocusEffect } from '@react-navigation/native';
import { Fragment, useCallback, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { getDspProviderUi } from '#/components/music-services/dspProviderUi';
import { Loaded } from '#/components/placeholders/Loaded';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useDspConnect } from '#/hooks/music-services/useDspConnect';
import { useUserDspConnections } from '#/hooks/music-services/useUserDspConnections';
import { Color } from '#/theme/Color';
import { MusicProviderActionSheet, type MusicProviderActionSheetHandle } from './MusicProviderActionSheet';
import { MusicProviderConnectionRow } from './MusicProviderConnectionRow';

export function MusicProviderScreen() {
  const { t } = useLocalization();
  const paddingBottom = useContentBottomPadding();
  const sheetRef = useRef<MusicProviderActionSheetHandle>(null);
  const { connections, data: _, ...query } = useUserDspConnections();
  const offered = connections.filter(({ provider }) => getDspProviderUi(provider));
  const { connect, isPending, getIsPending } = useDspConnect();
  const { refetch } = query;
  useFocusEffect(useCallback(() => void refetch(), [refetch]));

  return (
    <ScrollView contentContainerStyle={[styles.content, { paddingBottom }]}>
      <Loaded
        of={{ ...query, data: offered }}
        empty={<Placeholder glyph="music" title={t('dsp.noProviders')} />}
      >
        {() => (
          <View style={styles.card}>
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
        )}
      </Loaded>
      <MusicProviderActionSheet sheetRef={sheetRef} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  card: {
    marginTop: 16,
    marginHorizontal: 16,
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  line: { height: 1, marginHorizontal: 16, backgroundColor: Color.WHITE_5 },
});
