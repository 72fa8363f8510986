import { useGetItemTrackPageQuery } from '#/api/oblune/graphql/generated';
import { transformItemTrackPage } from '#/transformers/item/itemTrackPage';

interface Release {
  itemId: number;
  itemReleaseId?: number | null;
}

export const useGetItemTrackPage = ({ itemId, itemReleaseId }: Release) =>
  useGetItemTrackPageQuery(
    { itemId, itemReleaseId },
    { enabled: itemId > 0, select: transformItemTrackPage },
  );
