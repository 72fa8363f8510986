import { pathToFileURL } from 'node:url';

import type { Bridge, Phone, PushMessage } from './Phone';

/** How the phone stands when the app starts. */
export interface Start {
  /** Whose session is already on the phone: the quick way in, for walks that are about something else. */
  as?: string;
  /** The link that opens the app. */
  link?: string;
  /** The notification that opens the app. */
  push?: PushMessage;
  isOffline?: boolean;
  /** There is no room left for what the app wants to keep. */
  isFull?: boolean;
  /** Android needed room, and has emptied the app's cache. */
  isCleared?: boolean;
  /** The system's settings have animations switched off. */
  isStill?: boolean;
  /** One with 360 by 640 points. */
  isSmall?: boolean;
  /** An update has been downloaded, which starts when the app is left. */
  hasUpdate?: boolean;
  /** With a release's settings: the outside services are reached by their own libraries, or are off without keys. */
  release?: 'with keys' | 'without keys';
}

export interface Walker {
  phone: Phone;
  /** Calls what the app offers to walks, as in the browser: `bridge('navigate', 'Settings')`. */
  bridge: Bridge;
  /** Calls one of the backend's control actions: `control('next', { … })`. */
  control(action: string, body?: object): Promise<any>;
  /** What the backend remembers: `records('mails')`. */
  records(kind: string): Promise<any>;
  /** Signs in by hand, from the landing screen to the tabs. */
  signIn(email?: string): Promise<void>;
  /** Names a part of the walk; it fails when the app reports an error meanwhile. */
  step(name: string, action: () => Promise<void>): Promise<void>;
}

type Action = (walker: Walker) => Promise<void>;

/** What happens from one start of the app until it is ended. */
export interface Run {
  start: Start;
  action: Action;
}

export interface Walk {
  title: string;
  runs: Run[];
}

const walks: Walk[] = [];

const toRun = (rest: [Action] | [Start, Action]): Run =>
  rest.length === 1 ? { start: {}, action: rest[0] } : { start: rest[0], action: rest[1] };

/**
 * A walk through the app. Each has a phone and a backend of its own, freshly started. `again` ends the app,
 * and continues with what the phone has kept.
 */
export function walk(title: string, ...rest: [Action] | [Start, Action]) {
  const runs = [toRun(rest)];
  walks.push({ title, runs });
  const more = {
    again(...next: [Action] | [Start, Action]) {
      runs.push(toRun(next));
      return more;
    },
  };
  return more;
}

/** The walks of a file, which registers them while it is imported. */
export async function readWalks(file: string) {
  walks.length = 0;
  await import(`${pathToFileURL(file)}`);
  return [...walks];
}
