import { ScrollView, StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { canMakeLinks } from '#/hooks/sharing/makeContentLink';
import { useGenerateAndShareLink } from '#/hooks/sharing/useGenerateAndShareLink';
import { useIsShown } from '#/hooks/state/useIsShown';
import type { ShareContent } from '#/navigation/routes';
import { useFrame } from '#/platform/frame';
import { Color } from '#/theme/Color';
import { disc } from '#/theme/layout';

interface Props {
  params: ShareContent;
  /** Called after shares that leave nothing more to do here. */
  onSuccess(): void;
}

interface ShareOptionProps {
  label: string;
  icon: IconName;
  /** Resolves to whether it was shared. */
  onPress(): Promise<boolean>;
  onSuccess?(): void;
  disabled: boolean;
}

const SIZE = 64;
const LEAST_GAP = 12;
const SIDE = 16;

/** Leaves half an option at the screen's edge, or nobody would look for the others. */
function getGap(width: number) {
  const room = width - SIDE;
  const inSight = Math.round(room / (SIZE + LEAST_GAP)) - 0.5;
  return room / inSight - SIZE;
}

/** The ways out of the app. */
export function ShareOptionsList({ params, onSuccess }: Props) {
  const { t } = useLocalization();
  const links = useGenerateAndShareLink(params);
  const { width } = useFrame();
  if (!canMakeLinks) {
    return (
      <OBText color={Color.WHITE_80} align="center">
        {t('share.noLinks')}
      </OBText>
    );
  }
  const options = [
    { label: 'Copy Link', icon: 'link', onPress: () => links.copyLink(), onSuccess },
    { label: 'Messages', icon: 'messageBubble', onPress: links.shareOnMessages, onSuccess },
    { label: 'WhatsApp', icon: 'whatsapp', onPress: links.shareOnWhatsapp },
    { label: 'Instagram', icon: 'instagram', onPress: links.shareOnInstagram, onSuccess },
    { label: 'X', icon: 'twitter', onPress: links.shareOnX },
    { label: 'More', icon: 'threeDots', onPress: () => links.shareLinkUsingNativeSheet() },
  ] as const;
  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ gap: getGap(width), paddingHorizontal: SIDE }}
    >
      {options.map((option) => (
        <ShareOption key={option.label} {...option} disabled={links.generatingLink} />
      ))}
    </ScrollView>
  );
}

function ShareOption({ label, icon, onPress, onSuccess, disabled }: ShareOptionProps) {
  const isShown = useIsShown();
  const share = async () => {
    // A failure has already been reported.
    const isShared = await onPress().catch(() => false);
    // Whoever has chosen a chat by now may be writing to it.
    if (isShared && isShown()) onSuccess?.();
  };
  return (
    <PressableOpacity
      haptic="selection"
      accessibilityLabel={label}
      disabled={disabled}
      disabledVisual
      onPress={() => void share()}
      style={styles.option}
    >
      <View style={styles.disc}>
        <Icon name={icon} size={22} />
      </View>
      <OBText variant="12RegularParagraph" color={Color.WHITE_80} align="center">
        {label}
      </OBText>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  option: { alignItems: 'center', gap: 8 },
  disc: { ...disc(SIZE), backgroundColor: Color.WHITE_10 },
});
