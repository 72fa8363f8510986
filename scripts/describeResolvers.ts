import { isObjectType, type GraphQLField, type GraphQLSchema } from 'graphql';

const capital = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);

function describeField(typeName: string, { name, args }: GraphQLField<unknown, unknown>) {
  const argumentsType = args.length > 0 ? `${typeName}${capital(name)}Args` : 'object';
  return `    ${name}?: Resolver<${argumentsType}, ${typeName}['${name}']>;`;
}

/**
 * What may answer each field of the schema: a misspelt name, or an answer of another shape, is a type error.
 */
export function describeResolvers(schema: GraphQLSchema) {
  const types = Object.values(schema.getTypeMap())
    .filter(isObjectType)
    .filter(({ name }) => !name.startsWith('__'))
    .map((type) => {
      const fields = Object.values(type.getFields()).map((field) => describeField(type.name, field));
      return `  ${type.name}?: {\n${fields.join('\n')}\n  };`;
    });
  return `import type { Resolver } from './resolver';\n\nexport interface Resolvers {\n${types.join('\n')}\n}\n`;
}
