import { ScrollView, StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useGenerateAndShareLink } from '#/hooks/sharing/useGenerateAndShareLink';
import type { ShareContent } from '#/navigation/routes';
import { Color } from '#/theme/Color';
import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';

interface Props {
  content: ShareContent;
  /** Called after shares that leave nothing more to do here. */
  onSuccess(): void;
}

interface Option {
  label: string;
  icon: IconName;
  share(): Promise<boolean>;
  isLast?: boolean;
}

/** The ways out of the app. */
export function ShareOptionsList({ content, onSuccess }: Props) {
  const links = useGenerateAndShareLink(content);
  const options: Option[] = [
    { label: 'Copy Link', icon: 'link', share: () => links.copyLink(), isLast: true },
    { label: 'Messages', icon: 'messageBubble', share: links.shareOnMessages, isLast: true },
    { label: 'WhatsApp', icon: 'whatsapp', share: links.shareOnWhatsapp },
    { label: 'Instagram', icon: 'instagram', share: links.shareOnInstagram, isLast: true },
    { label: 'X', icon: 'twitter', share: links.shareOnX },
    { label: 'More', icon: 'threeDots', share: () => links.shareLinkUsingNativeSheet() },
  ];
  const run = async ({ share, isLast }: Option) => {
    // A failure has already been reported.
    const isShared = await share().catch(() => false);
    if (isShared && isLast) onSuccess();
  };
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {options.map((option) => (
        <PressableOpacity
          key={option.label}
          haptic="selection"
          accessibilityLabel={option.label}
          disabled={links.generatingLink}
          disabledVisual
          onPress={() => void run(option)}
          style={styles.option}
        >
          <View style={styles.disc}>
            <Icon name={option.icon} size={22} />
          </View>
          <OBText variant="12RegularParagraph" color={Color.WHITE_80} align="center">
            {option.label}
          </OBText>
        </PressableOpacity>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { gap: SPACING_HORIZONTAL[12], paddingHorizontal: SPACING_HORIZONTAL[16] },
  option: { alignItems: 'center', gap: SPACING_VERTICAL[8] },
  disc: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: Color.WHITE_10,
  },
});
