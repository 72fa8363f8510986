import type { Collaborator } from '#/transformers/item/itemTrackPage';

interface Release {
  itemId: number;
  itemReleaseId: number;
}

export type PlayerSheetParamList = {
  Preview: undefined;
  PlayerCredits: {
    itemReleaseId: number;
    trackName: string;
    artistName: string;
    collaborators: Collaborator[];
  };
  PlayerCollectors: Release & { collectorsCount: number };
  PlayerFeaturedIn: (Release & { featuredInCount: number }) | undefined;
  PlayerReviews: Release;
};

export type PlayerSheetRouteName = keyof PlayerSheetParamList;
