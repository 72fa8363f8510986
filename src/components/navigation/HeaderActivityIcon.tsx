import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useNotificationContext } from '#/hooks/notifications/useNotificationContext';
import { openInTab } from '#/navigation/openInTab';
import { Color } from '#/theme/Color';

/** Leads to the notification centre and says whether something new is there. */
export function HeaderActivityIcon() {
  const { t } = useLocalization();
  const { hasUnseenNotification } = useNotificationContext();
  return (
    <PressableOpacity
      accessibilityLabel={t('notifications.label')}
      haptic="selection"
      hitSlop={6}
      onPress={() => openInTab('Notifications')}
    >
      <Icon name="activityHeart" size={32} />
      {hasUnseenNotification && <View testID="unseen-notification" style={styles.dot} />}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: -2,
    right: -2,
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 2,
    borderColor: Color.BLACK_90_SOLID,
    backgroundColor: Color.ERROR_RED,
  },
});
