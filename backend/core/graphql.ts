import {
  defaultFieldResolver,
  execute,
  isObjectType,
  parse,
  validate,
  type DocumentNode,
  type GraphQLSchema,
  type OperationDefinitionNode,
} from 'graphql';

import { loadSchema } from '../schema/loadSchema';
import { takeAnswer } from './control';
import type { Context, Domain } from './domain';
import { notBuilt, unauthorized } from './errors';

/** What may be asked without a token. */
const PUBLIC_FIELDS = ['requestEmailVerification', 'verifyEmail'];

export function createSchema(domains: readonly Domain[]): GraphQLSchema {
  const schema = loadSchema();
  const resolvers = domains.flatMap((domain) => Object.entries(domain.resolvers ?? {}));

  for (const [typeName, fields] of resolvers) {
    const type = schema.getType(typeName);
    if (!isObjectType(type)) throw new Error(`No type ${typeName} in the schema`);
    for (const [name, resolve] of Object.entries(fields)) {
      const field = type.getFields()[name];
      if (!field) throw new Error(`No field ${typeName}.${name} in the schema`);
      field.resolve = resolve;
    }
  }

  for (const root of [schema.getQueryType(), schema.getMutationType()]) {
    for (const field of Object.values(root?.getFields() ?? {})) {
      if (!field.resolve) field.resolve = () => Promise.reject(notBuilt(field.name));
    }
  }
  return schema;
}

const parsed = new Map<string, DocumentNode>();

function readDocument(schema: GraphQLSchema, query: string) {
  const known = parsed.get(query);
  if (known) return { document: known, errors: [] };
  const document = parse(query);
  const errors = validate(schema, document);
  if (errors.length === 0) parsed.set(query, document);
  return { document, errors };
}

const operationOf = (document: DocumentNode) =>
  document.definitions.find(
    (definition) => definition.kind === 'OperationDefinition',
  ) as OperationDefinitionNode;

const isPublic = (operation: OperationDefinitionNode) =>
  operation.selectionSet.selections.every(
    (selection) => selection.kind === 'Field' && PUBLIC_FIELDS.includes(selection.name.value),
  );

interface Request {
  query?: string;
  variables?: Record<string, unknown>;
}

export async function answerGraphql(
  schema: GraphQLSchema,
  { query = '', variables }: Request,
  context: Context,
) {
  let read: ReturnType<typeof readDocument>;
  try {
    read = readDocument(schema, query);
  } catch (error) {
    return { errors: [error] };
  }
  if (read.errors.length > 0) return { errors: read.errors };

  const operation = operationOf(read.document);
  // An expired token is no failure of the transport: the answer arrives, and says so inside.
  if (!context.account && !isPublic(operation)) return { data: null, errors: [unauthorized()] };

  const planned = await takeAnswer(context.world, operation.name?.value ?? '');
  if (planned?.answer === 'fail') return { data: null, errors: [planned.error] };

  return execute({
    schema,
    document: read.document,
    variableValues: variables,
    contextValue: context,
    fieldResolver: planned?.answer === 'refuse' ? refusing(planned) : defaultFieldResolver,
  });
}

/** The change is made, and yet the answer says that it was refused: what a caller has to cope with. */
const refusing =
  ({ errorCode }: { errorCode?: string }): typeof defaultFieldResolver =>
  (source, args, context, info) =>
    info.fieldName === 'success'
      ? false
      : info.fieldName === 'errorCode'
        ? (errorCode ?? null)
        : defaultFieldResolver(source, args, context, info);
