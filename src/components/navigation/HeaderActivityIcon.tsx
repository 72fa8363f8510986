import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { UnseenDot } from '#/components/tags/UnseenDot';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useNotificationContext } from '#/hooks/notifications/useNotificationContext';
import { openInTab } from '#/navigation/openInTab';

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
      {hasUnseenNotification && <UnseenDot testID="unseen-notification" />}
    </PressableOpacity>
  );
}
