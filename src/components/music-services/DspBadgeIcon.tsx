import type { StreamingProvider } from '#/api/oblune/graphql/generated';
import { IconButton, type IconButtonProps } from '#/components/icons/IconButton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { confirm } from '#/services/dialogs/confirm';
import { openTrackByProvider } from '#/services/music-services/openTrack';
import { STREAMING_PROVIDER_UI } from './dspProviderUi';

interface Props extends Pick<IconButtonProps, 'size' | 'disabled' | 'style'> {
  provider: StreamingProvider;
  providerItemId?: string | null;
}

/** Small, since the row around it does something else when it is pressed. */
const TOUCH_SLOP = { top: 8, bottom: 8, left: 4, right: 12 };

export function DspBadgeIcon({ provider, providerItemId, ...props }: Props) {
  const { t } = useLocalization();
  const { icon, name } = STREAMING_PROVIDER_UI[provider] ?? { name: provider };
  if (!icon || !providerItemId) return null;

  const ask = async () => {
    const words = { provider: name };
    const isSure = await confirm({
      title: t('dsp.openExternal.title', words),
      message: t('dsp.openExternal.message', words),
      cancelLabel: t('dsp.openExternal.cancel'),
      action: { text: t('dsp.openExternal.confirm') },
    });
    if (isSure) await openTrackByProvider(provider, providerItemId);
  };
  return (
    <IconButton
      icon={icon}
      accessibilityLabel={t('dsp.openExternal.title', { provider: name })}
      hitSlop={TOUCH_SLOP}
      {...props}
      onPress={() => void ask()}
    />
  );
}
