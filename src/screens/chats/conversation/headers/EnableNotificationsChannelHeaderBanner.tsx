import { StyleSheet, View } from 'react-native';

import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useIsNotificationsPermissionGranted } from '#/hooks/notifications/useIsNotificationsPermissionGranted';
import { links } from '#/platform/links';
import { Color } from '#/theme/Color';

/** Only for those who would miss an answer. */
export function EnableNotificationsChannelHeaderBanner({ channelName }: { channelName: string }) {
  const { t } = useLocalization();
  if (useIsNotificationsPermissionGranted()) return null;
  return (
    <View style={styles.banner}>
      <OBText variant="12RegularParagraph" color={Color.WHITE_50} numberOfLines={1}>
        {t('chat.enableNotifications.label', { name: channelName })}
      </OBText>
      <PressableOpacity hitSlop={14} onPress={() => void links.openSettings()}>
        <OBText variant="12BoldParagraph" color={Color.BLUE_LIGHT}>
          {t('chat.enableNotifications.link')}
        </OBText>
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 4,
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: Color.BLACK_05_SOLID,
  },
});
