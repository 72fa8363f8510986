import type { World } from '../../Phone';
import type { Props } from '../views/nodes';
import type { Call, Part } from './kotlin';
import type { Types } from './kotlinTypes';
import type { SharedObject } from './objects';

type Run = (...args: any[]) => unknown;

const findProperty = (object: object, name: string) => {
  for (let at = object; at; at = Object.getPrototypeOf(at)) {
    const found = Object.getOwnPropertyDescriptor(at, name);
    if (found) return found;
  }
  return undefined;
};

/**
 * Refuses what Expo's Kotlin refuses. That is always the app's own mistake, so it fails the walk, even when the app
 * survives it.
 */
export function createGuard({ errors }: World) {
  function refuse(where: string, fault: string): never {
    const error = new Error(`Android refuses ${where}: ${fault}`);
    errors.push(error.message);
    throw error;
  }
  const demandAlive = (object: unknown, where: string) => {
    if ((object as SharedObject | undefined)?.isReleased) refuse(where, 'the object was already released');
  };

  return {
    call: (where: string, { isAsync, takes }: Call, types: Types, run: Run): Run =>
      function (this: unknown, ...args) {
        try {
          demandAlive(this, where);
          const fault = takes && types.judgeCall(takes, args);
          if (fault) refuse(where, fault);
        } catch (error) {
          if (isAsync) return Promise.reject(error);
          throw error;
        }
        return run.apply(this, args);
      },

    constructor({ name, constructorTakes, properties, setters }: Part, types: Types, Known: any): any {
      const made = class extends Known {
        constructor(...args: unknown[]) {
          const fault = constructorTakes && types.judgeCall(constructorTakes, args);
          if (fault) refuse(`new ${name}`, fault);
          super(...args);
          for (const key of properties) {
            const { get, set, value } = findProperty(this, key) ?? {};
            let kept = value;
            Object.defineProperty(this, key, {
              get: () => {
                demandAlive(this, `${name}.${key}`);
                return get ? get.call(this) : kept;
              },
              set: (next) => {
                demandAlive(this, `${name}.${key}`);
                const wrong = setters[key] && types.judgeAs(setters[key])(next);
                if (wrong) refuse(`${name}.${key}`, wrong);
                if (set) set.call(this, next);
                else kept = next;
              },
            });
          }
        }
      };
      Object.defineProperty(made, 'name', { value: name });
      return made;
    },

    /** A property that a view refuses is left as it was. */
    props: (views: Map<string, { view: Part; types: Types }>) => (viewName: string, props: Props) => {
      const known = views.get(viewName);
      for (const key of known ? Object.keys(props ?? {}) : []) {
        const type = known!.view.props.get(key);
        const fault = type && props[key] !== undefined && known!.types.judgeAs(type)(props[key]);
        if (fault) errors.push(`Android refuses ${viewName}.${key}: ${fault}`);
      }
    },
  };
}
