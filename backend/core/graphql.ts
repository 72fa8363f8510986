import {
  defaultFieldResolver,
  execute,
  getNamedType,
  GraphQLError,
  isListType,
  isNonNullType,
  isObjectType,
  parse,
  validate,
  type DocumentNode,
  type GraphQLOutputType,
  type GraphQLSchema,
  type OperationDefinitionNode,
} from 'graphql';

import { loadSchema } from '../schema/loadSchema';
import { checkActor } from './acting';
import { CutConnection, takeAnswer } from './control';
import type { Context, Domain } from './domain';
import { badRequest, notBuilt, unauthorized } from './errors';
import { answerOnce } from './repeats';
import type { Resolver } from './resolver';

/** What may be asked without a token. */
const PUBLIC_FIELDS = ['requestEmailVerification', 'verifyEmail'];

/** What somebody who is kept out gets of a list or a record. */
const emptyAnswer = (type: GraphQLOutputType) => {
  if (!isNonNullType(type)) return null;
  return isListType(type.ofType) ? [] : { data: [], total: 0 };
};

export function createSchema(domains: readonly Domain[]): GraphQLSchema {
  const schema = loadSchema();

  for (const { name: domain, resolvers = {} } of domains) {
    for (const [typeName, fields] of Object.entries(resolvers)) {
      const type = schema.getType(typeName);
      if (!isObjectType(type)) throw new Error(`No type ${typeName} in the schema (${domain})`);
      for (const [name, resolve] of Object.entries(fields as Record<string, Resolver<any, any>>)) {
        const field = type.getFields()[name];
        if (!field) throw new Error(`No field ${typeName}.${name} in the schema (${domain})`);
        if (field.resolve) throw new Error(`Two domains answer ${typeName}.${name}, one of them ${domain}`);
        field.resolve = (parent, args, context) =>
          parent?.isClosed ? emptyAnswer(field.type) : resolve(parent, args, context);
      }
    }
  }

  for (const root of [schema.getQueryType(), schema.getMutationType()]) {
    for (const field of Object.values(root?.getFields() ?? {})) {
      const { name, resolve } = field;
      field.resolve = (parent, args, context: Context, info) => {
        checkActor(name, args, context);
        domains.forEach(({ guard }) => guard?.(name, args, context));
        if (!resolve) throw notBuilt(name);
        return resolve(parent, args, context, info);
      };
    }
  }
  return schema;
}

/** Plain fields. Null is an answer; a field that nobody answers fails and says so. */
const resolveField: typeof defaultFieldResolver = (source, args, context, info) => {
  const value = defaultFieldResolver(source, args, context, info);
  if (value === undefined && source) {
    throw notBuilt(`${info.parentType.name}.${info.fieldName}`);
  }
  return value;
};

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

/** A refused change isn't made; only its answer is sent. */
function refuse(schema: GraphQLSchema, operation: OperationDefinitionNode, errorCode?: string) {
  const data: Record<string, object> = {};
  for (const selection of operation.selectionSet.selections) {
    if (selection.kind !== 'Field') continue;
    const { name, alias = name } = selection;
    const answer = schema.getMutationType()?.getFields()[name.value]?.type;
    const type = answer && getNamedType(answer);
    if (!isObjectType(type) || !type.getFields().success) {
      return { data: null, errors: [badRequest(`${name.value} can fail, but has no way to refuse`)] };
    }
    data[alias.value] = { success: false, errorCode: errorCode ?? null };
  }
  return { data };
}

/** Marks a fault of the backend itself, and shows it to whoever has to mend it. */
function describe(error: GraphQLError) {
  const { originalError: cause, message, nodes, path } = error;
  if (!cause || cause instanceof GraphQLError) return error;
  console.error(path?.join('.'), cause);
  return new GraphQLError(message, { nodes, path, extensions: { code: 'INTERNAL_SERVER_ERROR' } });
}

interface Request {
  query?: string;
  variables?: Record<string, unknown>;
}

export async function answerGraphql(schema: GraphQLSchema, body: Request | undefined, context: Context) {
  if (typeof body?.query !== 'string') return { errors: [badRequest('The request has no query')] };
  let read: ReturnType<typeof readDocument>;
  try {
    read = readDocument(schema, body.query);
  } catch (error) {
    return { errors: [error] };
  }
  if (read.errors.length > 0) return { errors: read.errors };

  const operation = operationOf(read.document);
  // An expired token is no transport failure: the answer arrives, and its body says so.
  if (!context.account && !isPublic(operation)) return { data: null, errors: [unauthorized()] };

  const planned = await takeAnswer(context.world, operation.name?.value ?? '');
  if (planned?.answer === 'fail') return { data: null, errors: [planned.error] };
  if (planned?.answer === 'refuse') return refuse(schema, operation, planned.errorCode);

  const answer = await answerOnce(context, async () =>
    execute({
      schema,
      document: read.document,
      variableValues: body.variables,
      contextValue: context,
      fieldResolver: resolveField,
    }),
  );
  if (planned?.answer === 'lose') throw new CutConnection();
  const errors = answer.errors?.map(describe) ?? [];
  if (planned?.answer === 'partial') {
    return { data: { ...answer.data, [planned.field ?? '']: null }, errors: [...errors, planned.error] };
  }
  return { ...answer, errors: errors.length > 0 ? errors : undefined };
}
