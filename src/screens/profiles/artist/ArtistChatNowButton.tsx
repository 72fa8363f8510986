import { useState } from 'react';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';

const RESTING = ['joinChatRoom.chatNow.labelIcon', 'joinChatRoom.chatNow.label'] as const;

/** A random label while the room opens. */
const LOADING = [
  ['joinChatRoom.chatNow.loading1Icon', 'joinChatRoom.chatNow.loading1Label'],
  ['joinChatRoom.chatNow.loading2Icon', 'joinChatRoom.chatNow.loading2Label'],
  ['joinChatRoom.chatNow.loading3Icon', 'joinChatRoom.chatNow.loading3Label'],
  ['joinChatRoom.chatNow.loading4Icon', 'joinChatRoom.chatNow.loading4Label'],
] as const;

export function ArtistChatNowButton({ onPress }: { onPress(): Promise<unknown> }) {
  const { t } = useLocalization();
  const [loadingWords, setLoadingWords] = useState<(typeof LOADING)[number] | null>(null);
  const [icon, label] = loadingWords ?? RESTING;

  const press = async () => {
    setLoadingWords(LOADING[Math.floor(Math.random() * LOADING.length)]!);
    await onPress();
    setLoadingWords(null);
  };
  return (
    <ObluneMonoButton
      colorVariant="secondary"
      haptic="selection"
      accessibilityLabel={t(label)}
      disabled={loadingWords !== null}
      disabledVisual={false}
      onPress={() => void press()}
    >
      <OBText variant="12MonoButton">{t(icon)}</OBText>
      <OBText variant="12MonoButton" transform="uppercase" numberOfLines={1}>
        {t(label)}
      </OBText>
    </ObluneMonoButton>
  );
}
