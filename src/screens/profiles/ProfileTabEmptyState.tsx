import { Placeholder } from '#/components/placeholders/Placeholder';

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
  <Placeholder
    size="list"
    emoji={emoji}
    title={title}
    subtitle={isPrivateProfile ? description : undefined}
    action={
      isPrivateProfile && buttonLabel && onButtonPress
        ? { label: buttonLabel, onPress: onButtonPress }
        : undefined
    }
  />
);
