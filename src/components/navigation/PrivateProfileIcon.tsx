import { Avatar } from '#/components/avatars/Avatar';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfile } from '#/hooks/user/useUser';
import { navigateToProfile } from '#/navigation/navigateTo';

export function PrivateProfileIcon() {
  const { t } = useLocalization();
  const profile = useActiveProfile();
  if (!profile) return null;

  const { id, handle, picture, name, avatarColourMix } = profile;
  return (
    <PressableOpacity
      accessibilityLabel={t('components.buttons.profile.label')}
      haptic="selection"
      hitSlop={6}
      onPress={() => navigateToProfile({ profileId: id, handle })}
    >
      <Avatar
        size={32}
        imageAvatarProps={{ src: picture }}
        letterAvatarProps={{ text: name, avatarColourMix }}
      />
    </PressableOpacity>
  );
}
