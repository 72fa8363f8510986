import type { PermissionName } from '../src/platform/permissions/types';
import type { View } from './machine/views/nodes';

export type { PermissionName, View };

/** A full name, or a regular expression for part of it. */
export type Name = string | RegExp;

export type Bridge = (name: string, ...args: unknown[]) => Promise<any>;

interface Player {
  source?: string;
  playing: boolean;
  /** As the system or the lock screen does it. */
  play(): void;
  pause(): void;
  emit(event: 'nextTrack' | 'previousTrack' | 'taskRemoved'): void;
}

/** Something from the gallery or the camera. */
export interface Picked {
  type?: 'image' | 'video';
  mimeType?: string;
  width?: number;
  height?: number;
  seconds?: number;
  /** It lies in a cloud, or is broken. */
  isUnreadable?: boolean;
}

export interface PushMessage {
  title?: string;
  body?: string;
  data?: Record<string, string>;
}

/** What can be seen. */
export interface Eyes {
  /** Waits until something with this role and name is on the screen. */
  find(role: string, name?: Name): Promise<View>;
  /** Waits until this text is on the screen. */
  see(text: Name): Promise<unknown>;
  /** What is on the screen now, from bottom to top. */
  all(role: string | null, name?: Name): View[];
  texts(): string[];
  /** Everything on the screen by role and name, for looking around. */
  describe(): string[];
  hasKeyboard(): boolean;
  /** Waits until `check` answers with something, and returns it. */
  until<T>(what: string, check: () => T, ms?: number): Promise<NonNullable<T>>;
  wait(ms: number): Promise<void>;
}

/** What can be done. */
export interface Hands {
  /** Waits for it, scrolls to it and touches it; fails when something else lies over it. */
  press(role: string | View, name?: Name, options?: { hold?: number }): Promise<unknown>;
  /** Writes into the field with this name. */
  type(field: Name, text: string): Promise<void>;
  /** Drags something by this much, after holding it for `hold` milliseconds where only that lifts it. */
  drag(view: View, dx: number, dy: number, options?: { hold?: number }): Promise<unknown>;
  /** The system's back. */
  back(): Promise<void>;
}

/** What the person does on the system's own screens. A walk sets it before the app opens them. */
interface Answers {
  /** Permissions that the person refuses; all others are granted when the app asks. */
  refused: Set<PermissionName>;
  /** Chosen in the gallery or taken with the camera; null cancels. */
  pictures: Picked[] | null;
  /** Another app holds the camera. */
  isCameraBusy: boolean;
  /** Schemes that no app on the phone opens (`mailto` on a phone without mail), and packages that it lacks. */
  unopened: Set<string>;
  /** The app that takes what is shared, or null for none. */
  shareApp: string | null;
  /** Where a page of the browser leads back to, such as a sign-in's. */
  page(url: string): Promise<string | null>;
  /** The Google account that the person chooses, or null. */
  googleAccount: string | null;
  place: { latitude: number; longitude: number; city: string; isoCountryCode: string } | null;
}

/** What the app did outside itself, and what happens to it from outside. */
export interface World {
  answers: Answers;
  setAppState(state: 'active' | 'background'): Promise<void>;
  /** Lies in a pocket for so long: only the date goes on, and no clock that counts since the phone was turned on. */
  sleep(ms: number): Promise<void>;
  setOnline(isOnline: boolean): void;
  openLink(url: string): void;
  /**
   * Android begins the app's screen anew while its script runs on: after it was closed while music played, or with
   * another text size.
   */
  openAnew(link: string): Promise<void>;
  /** Arrives while the app is in front. */
  receivePush(message: PushMessage): void;
  /** A notification that the person presses. */
  openPush(message: PushMessage): void;
  /** All web sockets end without a close frame, as when the network changes. */
  dropSockets(): void;
  /** Remote configuration announces that these flags have changed. */
  changeFlags(keys: string[]): void;
  /** What the attribution service knows of a link, also of one that led to the install. */
  findLink(found: { deepLinkStatus: string; isDeferred: boolean; data: object | string }): void;
  /** An event of a native view that nothing here offers: `tell(view, 'topMessage', { data: '…' })`. */
  tell(view: View, event: string, payload?: object): void;

  /** Permissions that the app asked for. */
  asked: PermissionName[];
  /** Links, mails and other screens of the system that the app opened. */
  opened: string[];
  toasts: string[];
  /** What was handed to other apps. */
  shared: any[];
  /** What was saved to the gallery. */
  gallery: string[];
  players: Player[];
  videos: Player[];
  /** Seconds that each track lasts. */
  trackLength: number;
  lockScreen?: { title: string } | null;
  /** Another app's, which this one silences for a while or for good. */
  otherMusic?: 'plays' | 'waits' | 'stopped';
  /** What the app told the outside services' own libraries. */
  reported: { to: string; call: string; args: any[] }[];
  hasSplash: boolean;
  /** The secure store. */
  secrets: Map<string, string>;
  /** Errors that the app logged, and crashes. A walk that expects one removes it. */
  errors: string[];
  crashes: string[];
  /** Everything that the app and the fake logged, for debugging. */
  log: string[];
}

export interface Phone extends Eyes, Hands, World {}
