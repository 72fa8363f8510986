import type {
  ArtistSupporterFragment,
  ItemSupporterFragment,
  PaginatedItemSupportersFragment,
  SupportedArtistFragment,
} from '#/api/oblune/graphql/generated';
import { formatDate } from '#/transformers/formatting/moments';
import { transformPaginatedData, type Page } from '#/transformers/paging/paging';
import { readEach } from '#/transformers/readEach';

/** A profile that gave credits for a release or to an artist, or an artist who got them. */
export interface Supporter {
  collectorId: number;
  supportId: number;
  name: string;
  profileId: number;
  picture: string | null;
  supportingSince: Date;
  handle: string;
  avatarColourMix: number;
  /** In credits, all together. */
  amountSpent: number;
  tier: number | null;
  /** The place in the order of collecting, counted from 1. */
  supporterNumber: number;
}

export interface SupportersPage extends Page<Supporter> {
  /** The earliest one. */
  first: Supporter | null;
  /** The one who spent most. */
  top: Supporter | null;
}

/** The month, or nothing when it isn't known. */
export const formatSupportingSince = (date: Date) => formatDate(date, 'MMM yyyy');

type SupportRecord = ItemSupporterFragment | ArtistSupporterFragment | SupportedArtistFragment;

export const transformItemSupporter = ({ profile, ...support }: SupportRecord): Supporter => ({
  collectorId: support.supportId,
  supportId: support.supportId,
  name: profile.name,
  profileId: profile.id,
  picture: profile.picture ?? null,
  supportingSince: new Date(support.supportingSince),
  handle: profile.handle,
  avatarColourMix: profile.avatarColourMix,
  amountSpent: support.amountSpent,
  tier: support.tier ?? null,
  supporterNumber: support.supporterNumber,
});

/** Also for the artists that a profile supports: their records hold the artist's profile. */
export const transformArtistSupporters = (
  supporters: readonly (ArtistSupporterFragment | SupportedArtistFragment)[],
) => readEach(supporters, transformItemSupporter);

export const transformPaginatedItemSupporter = (page: PaginatedItemSupportersFragment): SupportersPage => ({
  ...transformPaginatedData(page, transformItemSupporter),
  first: page.first ? transformItemSupporter(page.first) : null,
  top: page.top ? transformItemSupporter(page.top) : null,
});
