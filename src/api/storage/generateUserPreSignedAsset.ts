import {
  GenerateUserPreSignedAssetDocument,
  type GenerateUserPreSignedAssetMutationVariables,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';

const TIMEOUT_MS = 30_000;

/** Asks the backend for the right to upload one file. */
export const generateUserPreSignedAsset = (variables: GenerateUserPreSignedAssetMutationVariables) =>
  obluneFetch(GenerateUserPreSignedAssetDocument, variables, { timeout: TIMEOUT_MS })();
