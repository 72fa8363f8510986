import { ObluneClient, type GraphqlDocument } from './ObluneClient';

/** The request of an operation as the signed-in user. Nothing is sent before it is called. */
export const obluneFetch =
  <Data, Variables = unknown>(document: GraphqlDocument<Data, Variables>, variables?: Variables) =>
  async () =>
    ObluneClient.graphqlPrivate<Data, Variables>(document, variables)();
