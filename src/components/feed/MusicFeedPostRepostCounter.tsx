import { useLocalization } from '#/hooks/localization/useLocalization';
import { Reaction } from './Reaction';

interface Props {
  numberOfReposts: number;
  reposted: boolean;
  formattedRepostCount: string;
  onPress(): void;
}

export function MusicFeedPostRepostCounter({
  numberOfReposts,
  reposted,
  formattedRepostCount,
  onPress,
}: Props) {
  const { t } = useLocalization();
  return (
    <Reaction
      icon={reposted ? 'reposted' : 'repost'}
      count={numberOfReposts === 0 ? undefined : formattedRepostCount}
      accessibilityLabel={t('labels.repost', { count: numberOfReposts })}
      aria-pressed={reposted}
      onPress={onPress}
    />
  );
}
