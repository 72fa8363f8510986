import { ObluneClient, type GraphqlDocument } from './ObluneClient';

/** The request of an operation that runs before anybody has signed in. Nothing is sent before it is called. */
export const publicFetch = <Data, Variables = unknown>(
  document: GraphqlDocument<Data, Variables>,
  variables?: Variables,
) => ObluneClient.graphqlPublic<Data, Variables>(document, variables);
