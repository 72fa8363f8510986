import { useEffect, useState, type ComponentType } from 'react';

import { createLaterCode } from './laterCode';

const RETRY_MS = 1000;

/**
 * A component that the first screen does without, such as a dialog: `laterPart(() => import('./Toast'))`. Its file
 * exports nothing else. Renders nothing until its code has loaded, however many tries that takes.
 */
export function laterPart<Props extends object>(load: () => Promise<Record<string, ComponentType<Props>>>) {
  const code = createLaterCode(async () => Object.values(await load())[0]!);
  return function LaterPart(props: Props) {
    const [Part, setPart] = useState(() => code.current());
    useEffect(() => {
      if (Part) return;
      let timer: ReturnType<typeof setTimeout> | undefined;
      const ask = () => {
        const retry = () => {
          timer = setTimeout(ask, RETRY_MS);
        };
        code.load().then((Loaded) => setPart(() => Loaded), retry);
      };
      ask();
      return () => clearTimeout(timer);
    }, [Part]);
    return Part ? <Part {...props} /> : null;
  };
}
