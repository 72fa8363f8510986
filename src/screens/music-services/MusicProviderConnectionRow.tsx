import { StyleSheet, View } from 'react-native';

import { DspConnectionStatus } from '#/api/oblune/graphql/generated';
import { ObluneSquareButton } from '#/components/buttons/ObluneSquareButton';
import { Icon } from '#/components/icons/Icon';
import { IconButton } from '#/components/icons/IconButton';
import { getDspProviderUi, type ProviderUi } from '#/components/music-services/dspProviderUi';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { canConnect } from '#/hooks/music-services/canConnect';
import { Color } from '#/theme/Color';
import type { DspConnection } from '#/transformers/music-services/dspConnection';
import { MusicProviderExplain } from './MusicProviderExplain';

interface ConnectProps {
  isConnecting: boolean;
  /** True while any service is being connected. */
  isDisabled: boolean;
  onConnect(): void;
}

interface MusicProviderConnectionRowProps extends ConnectProps {
  connection: DspConnection;
  onMore(): void;
}

export function MusicProviderConnectionRow({
  connection: { provider, status, explain },
  onMore,
  ...connect
}: MusicProviderConnectionRowProps) {
  const { t } = useLocalization();
  const ui = getDspProviderUi(provider);
  if (!ui) return null;

  const isConnected = status === DspConnectionStatus.CONNECTED;
  const wasConnected = status === DspConnectionStatus.DISCONNECTED;
  return (
    <View style={styles.row}>
      <View style={styles.main}>
        <Icon name={ui.icon} size={24} />
        <OBText variant="16BoldParagraph" numberOfLines={1} style={styles.name}>
          {ui.name}
        </OBText>
        {isConnected && (
          <OBText color={Color.WHITE_50}>{t('settings.musicProvider.status.synchronized')}</OBText>
        )}
        {!isConnected && canConnect(provider) && (
          <ConnectButton
            {...connect}
            ui={ui}
            label={t(wasConnected ? 'settings.musicProvider.reconnect' : 'settings.musicProvider.connect')}
          />
        )}
        {(isConnected || wasConnected) && <MoreActionsButton ui={ui} onPress={onMore} />}
      </View>
      <MusicProviderExplain explain={explain} />
    </View>
  );
}

interface ConnectButtonProps extends ConnectProps {
  ui: ProviderUi;
  label: string;
}

const ConnectButton = ({ ui, label, isConnecting, isDisabled, onConnect }: ConnectButtonProps) => (
  <ObluneSquareButton
    haptic="selection"
    label={label}
    accessibilityLabel={`${label} ${ui.name}`}
    isLoading={isConnecting}
    disabled={isDisabled}
    onPress={onConnect}
  />
);

function MoreActionsButton({ ui, onPress }: { ui: ProviderUi; onPress(): void }) {
  const { t } = useLocalization();
  return (
    <IconButton
      icon="threeDots"
      size={16}
      haptic="selection"
      hitSlop={12}
      accessibilityLabel={t('dsp.moreActions', { provider: ui.name })}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  row: { gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
  main: { minHeight: 32, flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
});
