import { Skeleton } from '#/components/skeletons/Skeleton';
import type { EarnCard } from '#/transformers/credits/earnPage';
import { CollectedEarnCard } from './CollectedEarnCard';
import { CompletedEarnCard } from './CompletedEarnCard';
import { EARN_CREDITS_LARGE_IMAGE_SIZE } from './earnCard';
import { ProgressEarnCard } from './ProgressEarnCard';

interface Props {
  card?: EarnCard;
  isLoading: boolean;
}

/** Where the person stands on the way to the first collected release. */
export function EarnCreditsHeaderCard({ card, isLoading }: Props) {
  if (isLoading) return <Skeleton height={EARN_CREDITS_LARGE_IMAGE_SIZE} radius={20} />;
  switch (card?.type) {
    case 'collected':
      return <CollectedEarnCard />;
    case 'completed':
      return <CompletedEarnCard />;
    case 'in-progress':
      return (
        <ProgressEarnCard
          // Without a goal there is nothing left to earn.
          progress={card.goal > 0 ? (card.progress / card.goal) * 100 : 100}
          leftOver={Math.max(1, card.goal - card.progress)}
        />
      );
    default:
      return null;
  }
}
