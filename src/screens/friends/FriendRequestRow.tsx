import { StyleSheet, View } from 'react-native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { IconFontButton } from '#/components/icons/IconFontButton';
import { PressableListItem } from '#/components/lists/PressableListItem';
import { PressableListItemSkeletonWithAvatar } from '#/components/lists/PressableListItemSkeletonWithAvatar';
import { ObluneButtonSkeleton } from '#/components/skeletons/ObluneButtonSkeleton';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { DetailedFriend } from '#/transformers/friend/types';
import { FriendDetails } from './FriendDetails';

interface Props {
  request: DetailedFriend;
  onPressAccept(): void;
  onPressReject(): void;
}

export function FriendRequestRow({ request, onPressAccept, onPressReject }: Props) {
  const { t } = useLocalization();
  const { displayName } = request;
  return (
    <PressableListItem.Row>
      <FriendDetails friend={request} />
      <View style={styles.actions}>
        <ObluneMonoButton
          size="small"
          haptic="notificationSuccess"
          hitSlop={{ top: 10, bottom: 10, left: 20, right: 5 }}
          label={t('friends.accept')}
          accessibilityLabel={`${t('friends.accept')} ${displayName}`}
          onPress={onPressAccept}
        />
        <IconFontButton
          icon="x"
          size={15}
          hitSlop={{ top: 15, bottom: 15, left: 8, right: 16 }}
          accessibilityLabel={t('labels.dismiss', { name: displayName })}
          onPress={onPressReject}
        />
      </View>
    </PressableListItem.Row>
  );
}

export const FriendRequestRowSkeleton = () => (
  <PressableListItemSkeletonWithAvatar
    rightElement={
      <View style={styles.actions}>
        <ObluneButtonSkeleton width={59} height={26} />
        <Skeleton width={15} height={15} radius="round" />
      </View>
    }
  />
);

const styles = StyleSheet.create({ actions: { flexDirection: 'row', alignItems: 'center', gap: 16 } });
