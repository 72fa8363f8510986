import {
  Apps,
  RequestEmailVerificationDocument,
  VerifyEmailDocument,
} from '#/api/oblune/graphql/generatedPublic';
import type { GraphqlDocument } from '#/api/oblune/oblune-client/ObluneClient';
import { publicFetch } from '#/api/oblune/oblune-client/publicFetch';
import { change } from '#/services/changes/change';

/** The form tells what went wrong. */
const send = <Answer, Variables extends object>(
  of: string,
  document: GraphqlDocument<Answer, Variables>,
  variables: Variables,
) =>
  change({
    of,
    input: variables,
    onlyByPress: true,
    send: publicFetch<Answer, Variables>(document, variables),
    failure: null,
  });

export const requestEmailCode = (email: string) =>
  send('request for a code', RequestEmailVerificationDocument, { input: { email, context: Apps.Mobile } });

export const verifyEmail = (email: string, code: string) =>
  send('code', VerifyEmailDocument, { input: { email, code } });
