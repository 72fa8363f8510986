import type {
  PictureAnalysisResultFragment,
  ProfileMediaFailureReason,
  ProfileMediaStatus,
  ProfileMediaWarningReason,
} from '#/api/oblune/graphql/generated';

export interface ProfilePictureWithResult {
  url: string;
  status: ProfileMediaStatus;
  failureReason?: ProfileMediaFailureReason;
  warningReason?: ProfileMediaWarningReason;
  /** Set while the user edits the pictures. */
  markedAsDeleted: boolean;
}

type MediaResultRecord = NonNullable<PictureAnalysisResultFragment['results']>[number];

export const transformProfileMediaResult = (result: MediaResultRecord): ProfilePictureWithResult => ({
  url: result.url,
  status: result.status,
  failureReason: result.failureReason ?? undefined,
  warningReason: result.warningReason ?? undefined,
  markedAsDeleted: false,
});

export const urlsOf = (pictures: readonly Pick<ProfilePictureWithResult, 'url'>[]) =>
  pictures.map(({ url }) => url);
