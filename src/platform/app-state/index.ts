import { AppState, type AppStateStatus as NativeStatus } from 'react-native';

import { createSubject, type Observable } from '#/platform/observable';
import type { AppStateStatus } from './types';

export type { AppStateStatus };

// Before the first report the status is unknown; an app that runs code then is in front.
const toStatus = (status: NativeStatus | null): AppStateStatus =>
  status === 'background' || status === 'inactive' ? status : 'active';

const status = createSubject(toStatus(AppState.currentState));

AppState.addEventListener('change', (next) => status.set(toStatus(next)));

export const appState: Observable<AppStateStatus> = { current: status.current, subscribe: status.subscribe };
