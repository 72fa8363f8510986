import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { buildASTSchema, concatAST, parse, Source, type DocumentNode, type GraphQLSchema } from 'graphql';

/** Every definition in a folder of GraphQL files; an error about one names its file and line. */
export function readDefinitions(folder: string): DocumentNode {
  const files = readdirSync(folder).filter((name) => name.endsWith('.graphql'));
  return concatAST(
    files.map((name) => parse(new Source(readFileSync(join(folder, name), 'utf8'), join(folder, name)))),
  );
}

export function loadSchema(): GraphQLSchema {
  return buildASTSchema(readDefinitions(__dirname));
}
