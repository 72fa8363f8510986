import { existsSync, readFileSync, writeFileSync } from 'node:fs';

import { codegen } from '@graphql-codegen/core';
import * as typescript from '@graphql-codegen/typescript';
import * as operations from '@graphql-codegen/typescript-operations';
import * as accessors from '@graphql-codegen/typescript-react-query';
import {
  buildASTSchema,
  concatAST,
  GraphQLError,
  Kind,
  NoUnusedFragmentsRule,
  print,
  specifiedRules,
  validate,
  validateSchema,
  type DefinitionNode,
  type FragmentDefinitionNode,
} from 'graphql';
import { validateSDL } from 'graphql/validation/validate';

import { readDefinitions } from '../backend/schema/loadSchema';
import { describeResolvers } from './describeResolvers';
import { fragmentOrder } from './fragmentOrder';

const FOLDER = 'src/api/oblune/graphql';

/** Fragments that the set for callers without a token does not offer. */
const MAIN_SET_ONLY = ['ProfileTask'];

const CONFIG = {
  documentMode: 'string',
  reactQueryVersion: 5,
  exposeDocument: true,
  exposeQueryKeys: true,
  exposeMutationKeys: true,
  enumsAsConst: true,
  dedupeFragments: true,
  dedupeOperationSuffix: true,
  errorType: 'Error',
  inlineFragmentTypes: 'combine',
  namingConvention: { enumValues: 'keep' },
  scalars: { DateTime: 'string', JSON: 'Record<string, any>' },
};

// The accessors are plain calls: memoising them would only make the bundle bigger.
const HEADER = `'use no memo';\n// Written by scripts/codegen.ts: change the .graphql files instead.\n`;

async function generate() {
  const { schemaDefinitions, schema, main, open } = readSources();
  const fragments = main.definitions
    .filter((node) => node.kind === Kind.FRAGMENT_DEFINITION)
    .toSorted(byFragmentOrder);
  const queriesAndMutations = main.definitions.filter((node) => node.kind === Kind.OPERATION_DEFINITION);

  const run = (definitions: readonly DefinitionNode[], plugins: object, config: object) =>
    codegen({
      filename: 'generated.ts',
      schema: schemaDefinitions,
      schemaAst: schema,
      documents: [{ document: { kind: Kind.DOCUMENT, definitions } }],
      skipDocumentsValidation: true,
      plugins: Object.keys(plugins).map((name) => ({ [name]: {} })),
      pluginMap: plugins as never,
      config: { ...CONFIG, ...config },
    });

  const mainSet = await run(
    [...fragments, ...queriesAndMutations],
    { typescript, operations, accessors },
    { fetcher: '../oblune-client/obluneFetch#obluneFetch' },
  );
  const publicSet = await run(
    open.definitions,
    { operations, accessors },
    { fetcher: '../oblune-client/publicFetch#publicFetch', namespacedImportName: 'Types' },
  );

  const schemaTypes = await run([], { typescript }, { enumsAsConst: false, enumsAsTypes: true });

  const shared = [
    ...schemaDefinitions.definitions.filter((node) => node.kind === Kind.ENUM_TYPE_DEFINITION).map(nameOf),
    ...fragments
      .map(nameOf)
      .filter((name) => !MAIN_SET_ONLY.includes(name))
      .map((name) => `${name.replace(/Fragment$/, '')}FragmentDoc`),
  ];

  return {
    [`${FOLDER}/generated.ts`]: HEADER + shareFragmentTexts(polish(mainSet), fragments),
    [`${FOLDER}/generatedPublic.ts`]: `${HEADER}import type * as Types from './generated';
${polish(publicSet)}
export {
  ${shared.join(',\n  ')},
} from './generated';
`,
    'backend/core/schemaTypes.ts': `// Written by scripts/codegen.ts: change the schema instead.
${schemaTypes}
${describeResolvers(schema)}`,
  };
}

/** The schema and the documents, checked against each other. */
function readSources() {
  const schemaDefinitions = readDefinitions('backend/schema');
  stopOn(validateSDL(schemaDefinitions));
  const schema = buildASTSchema(schemaDefinitions);
  stopOn(validateSchema(schema));

  const main = readDefinitions(`${FOLDER}/operations`);
  const open = readDefinitions(`${FOLDER}/public`);
  const rules = specifiedRules.filter((rule) => rule !== NoUnusedFragmentsRule);
  stopOn(validate(schema, concatAST([main, open]), rules, { maxErrors: Infinity }));

  return { schemaDefinitions, schema, main, open };
}

const nameOf = (node: { name: { value: string } }) => node.name.value;

function byFragmentOrder(one: FragmentDefinitionNode, other: FragmentDefinitionNode) {
  return placeOf(one) - placeOf(other) || nameOf(one).localeCompare(nameOf(other));
}

function placeOf(fragment: FragmentDefinitionNode) {
  const index = fragmentOrder.indexOf(nameOf(fragment));
  return index < 0 ? fragmentOrder.length : index;
}

/** Gives each document the types of its operation, and takes out intersections that add nothing. */
function polish(code: string) {
  return code
    .replace(/\(\s*\{ __typename\?: '\w+' \}\s*& (\w+Fragment)\s*\)/g, '$1')
    .replace(
      /(export const (\w+)Document = new TypedDocumentString)(\(`\s*(query|mutation))/g,
      (_, start, stem, rest, kind) => {
        const type = `${stem}${kind === 'query' ? 'Query' : 'Mutation'}`;
        return `${start}<${type}, ${type}Variables>${rest}`;
      },
    );
}

/** Keeps the text of a fragment once, instead of in each document that uses it. */
function shareFragmentTexts(code: string, fragments: FragmentDefinitionNode[]) {
  const texts = fragments.map((node) => ({ name: `${nameOf(node)}Text`, text: print(node) }));
  const shortened = texts.reduce((all, { name, text }) => all.replaceAll(text, `\${${name}}`), code);
  const constants = texts.map(({ name, text }) => `const ${name} = \`${text}\`;\n`).join('');
  return shortened.replace(
    'export class TypedDocumentString',
    () => `${constants}\nexport class TypedDocumentString`,
  );
}

function stopOn(errors: readonly unknown[]) {
  if (errors.length === 0) return;

  for (const error of errors) {
    const place =
      error instanceof GraphQLError && error.source
        ? `${error.source.name}:${error.locations?.[0]?.line}: `
        : '';
    console.error(place + (error instanceof Error ? error.message : error));
  }
  process.exit(1);
}

generate().then(
  (files) => {
    const stale = Object.entries(files).filter(
      ([path, text]) => !existsSync(path) || readFileSync(path, 'utf8') !== text,
    );
    if (!process.argv.includes('--check')) stale.forEach(([path, text]) => writeFileSync(path, text));
    else if (stale.length > 0) stopOn(['The generated operations are stale: run "npm run codegen".']);
  },
  (error) => stopOn([error]),
);
