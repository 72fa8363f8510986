import { ScrollView, StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useGenerateAndShareLink } from '#/hooks/sharing/useGenerateAndShareLink';
import type { ShareContent } from '#/navigation/routes';
import { Color } from '#/theme/Color';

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

/** The ways out of the app. */
export function ShareOptionsList({ params, onSuccess }: Props) {
  const links = useGenerateAndShareLink(params);
  const options = [
    { label: 'Copy Link', icon: 'link', onPress: () => links.copyLink(), onSuccess },
    { label: 'Messages', icon: 'messageBubble', onPress: links.shareOnMessages, onSuccess },
    { label: 'WhatsApp', icon: 'whatsapp', onPress: links.shareOnWhatsapp },
    { label: 'Instagram', icon: 'instagram', onPress: links.shareOnInstagram, onSuccess },
    { label: 'X', icon: 'twitter', onPress: links.shareOnX },
    { label: 'More', icon: 'threeDots', onPress: () => links.shareLinkUsingNativeSheet() },
  ] as const;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {options.map((option) => (
        <ShareOption key={option.label} {...option} disabled={links.generatingLink} />
      ))}
    </ScrollView>
  );
}

function ShareOption({ label, icon, onPress, onSuccess, disabled }: ShareOptionProps) {
  const share = async () => {
    // A failure has already been reported.
    if (await onPress().catch(() => false)) onSuccess?.();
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
  row: { gap: 12, paddingHorizontal: 16 },
  option: { alignItems: 'center', gap: 8 },
  disc: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: Color.WHITE_10,
  },
});
