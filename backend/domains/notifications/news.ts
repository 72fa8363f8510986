import type { World } from '../../core/world';
import { asRead } from '../feed/mentions';
import { areParted, people } from '../people/state';
import { wantsPush } from '../settings/preferences';
import { KINDS, type Kind } from './kinds';
import { addMessage, newMessage, notifications, pushMessage } from './state';

interface Deed {
  by: number;
  to: number;
  /** What was said, which follows the text. */
  said?: string;
  data?: Record<string, unknown>;
  /** The address of a picture of what it is about. */
  about?: string;
  /** Who it was stays unknown. */
  isAnonymous?: boolean;
}

const LONGEST_QUOTE = 80;

export const shorten = (text: string) =>
  text.length > LONGEST_QUOTE ? `${text.slice(0, LONGEST_QUOTE).trimEnd()}…` : text;

/** Tells somebody what another person did. */
export function bringNews(
  world: World,
  name: keyof typeof KINDS,
  { by, to, said, data, about, isAnonymous }: Deed,
) {
  const { preference, isOnlyPushed, isToggled, ...kind }: Kind = KINDS[name];
  const person = people(world).byId.get(by);
  if (!person || by === to || areParted(world, by, to)) return;
  const { told } = notifications(world);
  const key = JSON.stringify([name, by, to, data]);
  if (isToggled && told.has(key)) return;
  told.add(key);

  // An answer to a reply has a screen of its own.
  const screen = data?.feedPostReplyId ? 'Feed_Post_Reply' : kind.screen;
  const news = {
    ...kind,
    screen,
    data,
    about,
    text: kind.text + (said ? `: “${shorten(asRead(world, said))}”` : ''),
  };
  const author = isAnonymous ? null : person;
  const message = isOnlyPushed ? newMessage(world, author, news) : addMessage(world, to, author, news);
  if (!preference || wantsPush(world, to, preference)) pushMessage(world, to, message);
}
