import { BlockProfileDocument, UnblockProfileDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';

interface Blocking {
  /** Who blocks. */
  profileId: number;
  blockedProfileId: number;
}

export const blockProfile = (input: Blocking) => obluneFetch(BlockProfileDocument, { input })();
export const unblockProfile = (input: Blocking) => obluneFetch(UnblockProfileDocument, { input })();
