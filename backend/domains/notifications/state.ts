import { asTexts } from '../../core/rest';
import { worldState, type World } from '../../core/world';
import { accountOfProfile, accounts } from '../accounts/state';
import { demoHandleOf } from '../people/seeds';
import { demoPerson, type Person } from '../people/state';
import type { News } from './kinds';
import { OLD_SEEDS, SEEDS, type MessageSeed } from './seeds';

const DAY_MS = 24 * 60 * 60 * 1000;
/** Reads this close together belong to one visit, of which none may miss a message: phones wait long for a slow one. */
const VISIT_MS = 60_000;

export type Age = 'New' | 'SevenDays' | 'ThirtyDays' | 'Old';

export interface Message {
  id: number;
  mainImage: string | null;
  secondaryImage: string | null;
  message: string;
  sentAt: string;
  icon: string | null;
  navigationScreen: string | null;
  navigationData: Record<string, unknown>;
  messageType: string;
}

interface Inbox {
  /** The newest first. */
  messages: Message[];
  visitedAt: number;
  /** The previous visit; what came after it is new during this one. */
  seenUntil: number;
}

interface NotificationsState {
  inboxes: Map<number, Inbox>;
  lastId: number;
  /** Open connections of the push service, by device token. */
  devices: Map<string, (message: object) => void>;
  /** What people have heard already, so that a like that is taken back and given again is told once. */
  told: Set<string>;
  /** What waits for a device that isn't connected. */
  undelivered: Map<string, object[]>;
}

export const notifications = worldState((): NotificationsState => ({
  inboxes: new Map(),
  lastId: 9000,
  devices: new Map(),
  told: new Set(),
  undelivered: new Map(),
}));

/** Whoever isn't to be known is left out. People rename themselves, so each reader gets their name as it is then. */
const messageOf = (
  by: Person | null,
  { text, type, icon, screen, data, about }: News,
  id: number,
  sentAt: string,
): Message => ({
  id,
  get mainImage() {
    return by?.picture ?? null;
  },
  secondaryImage: about ?? null,
  get message() {
    return text.replace('{name}', by ? `=${by.handle}` : 'Somebody');
  },
  sentAt,
  icon: icon ?? null,
  navigationScreen: screen ?? null,
  navigationData: { profileId: by?.id, ...data },
  messageType: type,
});

const seedMessage = (world: World, { by, about, daysAgo, ...news }: MessageSeed, id: number) =>
  messageOf(
    demoPerson(world, by),
    { ...news, about: about && `${world.origin}/files/${about}` },
    id,
    world.clock.ago({ days: daysAgo }),
  );

/** The messages of a profile. Profiles from the demo data start with some. */
export function inboxOf(world: World, profileId: number): Inbox {
  const state = notifications(world);
  const known = state.inboxes.get(profileId);
  if (known) return known;

  const handle = demoHandleOf(profileId);
  // The posts are Ravi's.
  const isFor = ({ by, data }: MessageSeed) => by !== handle && (!data?.feedPostId || handle === 'ravi.wav');
  const seeds = handle ? [...SEEDS, ...OLD_SEEDS].filter(isFor) : [];
  const yesterday = world.clock.now().getTime() - DAY_MS;
  const inbox: Inbox = {
    messages: seeds.map((seed, index) => seedMessage(world, seed, state.lastId - index)),
    visitedAt: yesterday,
    seenUntil: yesterday,
  };
  state.lastId += 1000;
  state.inboxes.set(profileId, inbox);
  return inbox;
}

export function visit(world: World, inbox: Inbox) {
  const now = world.clock.now().getTime();
  if (now - inbox.visitedAt >= VISIT_MS) inbox.seenUntil = inbox.visitedAt;
  inbox.visitedAt = now;
}

export function ageOf(world: World, { sentAt }: Message, seenUntil: number): Age {
  const sent = Date.parse(sentAt);
  const days = (world.clock.now().getTime() - sent) / DAY_MS;
  if (sent > seenUntil) return 'New';
  if (days <= 7) return 'SevenDays';
  return days <= 30 ? 'ThirtyDays' : 'Old';
}

/** A device that connects gets first what was sent to it in the meantime. */
export function connectDevice(world: World, token: string, receive: (message: object) => void) {
  const { devices, undelivered } = notifications(world);
  devices.set(token, receive);
  undelivered.get(token)?.forEach(receive);
  undelivered.delete(token);
  return () => {
    if (devices.get(token) === receive) devices.delete(token);
  };
}

function deliver(world: World, token: string, message: object) {
  const { devices, undelivered } = notifications(world);
  const device = devices.get(token);
  if (device) device(message);
  else undelivered.set(token, [...(undelivered.get(token) ?? []), message]);
}

export interface Push {
  title?: string;
  body?: string;
  data?: Record<string, unknown>;
}

/** Sends to the devices on which the profile's account is signed in; each value reaches them as a text. */
export function sendPush(world: World, profileId: number, { title, body, data = {} }: Push) {
  const account = accountOfProfile(world, profileId);
  const { devices, endedSessions } = accounts(world);
  if (!account || account.isSuspended) return;
  const id = `push-${++notifications(world).lastId}`;
  const message = { id, title, body, data: asTexts({ ...data, recipientProfileId: profileId }) };
  for (const [token, { accountId, sid }] of devices)
    if (accountId === account.id && !endedSessions.has(sid)) deliver(world, token, message);
}

export const newMessage = (world: World, by: Person | null, news: News) =>
  messageOf(by, news, ++notifications(world).lastId, world.clock.ago({}));

/** Adds a message to a notification centre. */
export function addMessage(world: World, profileId: number, by: Person | null, news: News) {
  const { messages } = inboxOf(world, profileId);
  const message = newMessage(world, by, news);
  messages.unshift(message);
  return message;
}

/** Sends a message with what it takes to open its screen. */
export const pushMessage = (world: World, profileId: number, message: Message) =>
  sendPush(world, profileId, {
    title: 'Oblune',
    body: message.message,
    data: {
      notificationId: message.id,
      notificationType: message.messageType,
      screen: message.navigationScreen ?? undefined,
      image: message.mainImage ?? undefined,
      ...message.navigationData,
    },
  });
