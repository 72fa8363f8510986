import { AvatarWithDetails } from '#/components/avatars/AvatarWithDetails';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { PressableListItem } from '#/components/lists/PressableListItem';
import { useUnderWay } from '#/hooks/query/useChange';
import { standingOf } from '#/services/profiles/blockProfile';
import { Color } from '#/theme/Color';
import { formatHandle } from '#/transformers/formatting/names';
import type { BlockedProfile } from './useBlockedState';

interface BlockedAccountRowProps {
  item: BlockedProfile;
  blocked: boolean;
  blockedLabel: string;
  blockLabel: string;
  onPress(): void;
}

export function BlockedAccountRow({
  item,
  blocked,
  blockedLabel,
  blockLabel,
  onPress,
}: BlockedAccountRowProps) {
  const label = blocked ? blockedLabel : blockLabel;
  const handle = formatHandle(item.handle);
  return (
    <PressableListItem.Row>
      <AvatarWithDetails {...item} topText={handle} bottomText={item.name} />
      <ObluneMonoButton
        size="small"
        haptic="selection"
        label={label}
        accessibilityLabel={`${label} ${handle}`}
        colorVariant={blocked ? 'tertiary' : 'primary'}
        style={blocked && { borderColor: Color.ERROR_RED }}
        labelStyle={blocked && { color: Color.ERROR_RED }}
        isLoading={useUnderWay(standingOf(item.id)) !== undefined}
        onPress={onPress}
      />
    </PressableListItem.Row>
  );
}
