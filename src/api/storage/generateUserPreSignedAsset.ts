import {
  GenerateUserPreSignedAssetDocument,
  type GenerateUserPreSignedAssetMutation,
  type GenerateUserPreSignedAssetMutationVariables,
} from '#/api/oblune/graphql/generated';
import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';

const TIMEOUT_MS = 30_000;

/** Asks the backend for the right to upload one file. */
export const generateUserPreSignedAsset = (variables: GenerateUserPreSignedAssetMutationVariables) =>
  ObluneClient.graphqlPrivate<GenerateUserPreSignedAssetMutation>(
    GenerateUserPreSignedAssetDocument,
    variables,
    {
      timeout: TIMEOUT_MS,
    },
  )();
