import type { Context } from './domain';

type Lazy<Value> = Value | Promise<Value>;

/**
 * What a resolver may answer for a type of the schema: any of its fields, each as a value or as a function that
 * works it out when it is asked for. Fields that are left out belong to another domain.
 */
export type Answer<Type> = Type extends readonly (infer Item)[]
  ? readonly Answer<Item>[]
  : Type extends { __typename?: string }
    ? {
        [Field in keyof Type]?:
          Answer<Type[Field]> | ((args: any, context: Context) => Lazy<Answer<Type[Field]>>);
      }
    : Type extends string
      ? // Enum values are checked when the answer is sent.
        string
      : Type;

export type Resolver<Arguments, Type> = (
  parent: any,
  args: Arguments,
  context: Context,
) => Lazy<Answer<Type>>;
