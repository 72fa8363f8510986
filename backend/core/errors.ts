import { GraphQLError } from 'graphql';

/** A refusal that belongs to the product, such as a full chat room. */
export const businessError = (family: string, code: string, message: string) =>
  new GraphQLError(message, { extensions: { obluneError: family, obluneCode: code } });

const requestError = (code: string, statusCode: number, message: string) =>
  new GraphQLError(message, { extensions: { code, originalError: { statusCode, message } } });

export const unauthorized = () => requestError('UNAUTHENTICATED', 401, 'Unauthorized');
export const forbidden = (message: string) => requestError('FORBIDDEN', 403, message);
export const badRequest = (message: string) => requestError('BAD_REQUEST', 400, message);
export const notFound = (message: string) => requestError('NOT_FOUND', 404, message);

export const notBuilt = (field: string) =>
  new GraphQLError(`${field} is not available in the local backend yet`, {
    extensions: { code: 'NOT_IMPLEMENTED' },
  });
