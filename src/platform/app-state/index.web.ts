import { createSubject, type Observable } from '#/platform/observable';
import { testBridge } from '#/platform/test-bridge';
import { away } from './awayStandIn';
import type { AppStateStatus } from './types';

const read = (): AppStateStatus =>
  away.current() || globalThis.document?.visibilityState === 'hidden' ? 'background' : 'active';

const status = createSubject(read());
const update = () => status.set(read());

globalThis.document?.addEventListener('visibilitychange', update);
away.subscribe(update);
testBridge.expose('setForeground', (isForeground: boolean) => away.set(!isForeground));

export const appState: Observable<AppStateStatus> = { current: status.current, subscribe: status.subscribe };
