import { Placeholder } from '#/components/placeholders/Placeholder';
import { useNavigateToAddPost } from '#/hooks/feed/useNavigateToAddPost';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { ProfileSection } from './ProfileSection';

interface Props {
  emoji: string;
  title: string;
  /** This and the button are for the profile's owner alone. */
  description?: string;
  buttonLabel?: string;
  onButtonPress?(): void;
  isPrivateProfile: boolean;
}

export const ProfileTabEmptyState = ({
  emoji,
  title,
  description,
  buttonLabel,
  onButtonPress,
  isPrivateProfile,
}: Props) => (
  <ProfileSection>
    <Placeholder
      size="section"
      emoji={emoji}
      title={title}
      subtitle={isPrivateProfile ? description : undefined}
      action={
        isPrivateProfile && buttonLabel && onButtonPress
          ? { label: buttonLabel, onPress: onButtonPress }
          : undefined
      }
    />
  </ProfileSection>
);

export function NoPosts({ isPrivateProfile }: { isPrivateProfile: boolean }) {
  const { t } = useLocalization();
  return (
    <ProfileTabEmptyState
      emoji="💬"
      title={t('profile.postsTab.empty.title')}
      description={t('profile.postsTab.empty.description')}
      buttonLabel={t('profile.postsTab.empty.buttonLabel')}
      onButtonPress={useNavigateToAddPost()}
      isPrivateProfile={isPrivateProfile}
    />
  );
}
