import { useEffect, useState, type ComponentType } from 'react';

import { createLaterCode } from './laterCode';

/**
 * A part that the first screen does without, such as a dialog: `laterPart(async () => (await import('./Toast')).Toast)`.
 * Nothing stands in its place until its code is there.
 */
export function laterPart<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  const code = createLaterCode(load);
  return function LaterPart(props: Props) {
    const [Part, setPart] = useState(() => code.current());
    useEffect(() => {
      if (!Part)
        code.load().then(
          (Loaded) => setPart(() => Loaded),
          () => undefined,
        );
    }, [Part]);
    return Part ? <Part {...props} /> : null;
  };
}
