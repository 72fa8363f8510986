import { createListeners, createSubject } from '#/platform/observable';
import { answerWithin } from '#/utils/answerWithin';
import {
  addOlderMessages,
  applyEvent,
  changeMessage,
  EMPTY_CHANNEL,
  fillState,
  isReceived,
  keepNewest,
  putMessages,
  putSent,
  readRecord,
} from './channelState';
import { cleanMessage, cleanRecord } from './clean';
import type { ChatError, Session } from './createSession';
import type { ChannelRecord, ServiceEvent } from './protocol';
import { shield } from './shield';
import type {
  ChannelState,
  ChatAttachment,
  ChatChannel,
  ChatEvent,
  ChatFile,
  ChatMember,
  ChatMessage,
  ChatReaction,
  Filters,
  MessageDraft,
  Page,
  Sort,
  WaitingMessage,
} from './types';
import { waitingPictures } from './waitingPictures';

/** What a refused message rejects with: a string, not an error. */
export const REFUSED_MESSAGE = 'You are not allowed to send messages';

const PAGE = 25;
const KEPT_MESSAGES = 12;
/** Cut back in steps: if each new message took the place of an old one, two rows would change every time. */
const MOST_MESSAGES = 100;
const KEPT_WHILE_OTHERS_WRITE = 50;
/** Somebody who stops typing without saying so. */
const TYPING_MS = 7000;
const RELOAD_MS = 5000;
/** How long what was written after pictures waits for them. */
const PICTURE_PATIENCE_S = 10;

export class Channel implements ChatChannel {
  readonly id: string;
  readonly type: string;
  initialized = false;

  private readonly store = createSubject(EMPTY_CHANNEL);
  readonly subscribe = this.store.subscribe;
  private readonly set = this.store.set;

  private readonly path: string;
  private readonly handlers = createListeners<ChatEvent>();
  private readonly drafts = new Map<string, MessageDraft>();
  private readonly takenBack = new Set<string>();
  private readonly typists = new Map<string, ReturnType<typeof setTimeout>>();
  /**
   * The loaded state includes the service's log up to here, though the socket may still deliver these events.
   */
  private knownUntil = 0;
  private typingTold = 0;
  private loading: Promise<void> | null = null;
  private loadingOlder: Promise<void> | null = null;
  private sending: Promise<unknown> = Promise.resolve();
  /** How long late pictures have held up others since the last message was done, in seconds. */
  private heldUpFor = 0;
  private readersOfOlder = 0;
  private nextLoad?: ReturnType<typeof setTimeout>;
  private hasEnded = false;

  constructor(
    private readonly session: Session,
    readonly cid: string,
  ) {
    const separator = cid.indexOf(':');
    this.type = cid.slice(0, separator);
    this.id = cid.slice(separator + 1);
    this.path = `/channels/${encodeURIComponent(cid)}`;
  }

  get state() {
    return this.store.current();
  }

  get data() {
    return this.state.data;
  }

  countUnread = () => this.state.unread;

  on(type: string, handler: (event: ChatEvent) => void) {
    const hear = shield(handler);
    return { unsubscribe: this.handlers.add((event) => event.type === type && hear(event)) };
  }

  receive(event: ServiceEvent) {
    const wasMember = this.state.membership !== null;
    const isNews = this.initialized && !(event.seq! <= this.knownUntil);
    const arrived = (event.type === 'message.new' && event.message?.id) || '';
    const isTakenBack = this.takenBack.has(arrived);
    if (isNews && !isTakenBack) this.set(this.cutBack(applyEvent(this.state, event, this.session.userId)));
    this.forget(arrived);
    // A slow one may come later than its deletion. If that is refused, others may still read it.
    if (isTakenBack) void this.deleteArrived(arrived).then((isDeleted) => isDeleted || this.startOver());
    // Until now the service has sent no events for this channel.
    if (!wasMember && this.state.membership) this.startOver();
    // What still waits could be neither sent nor found any more.
    if (wasMember && !this.state.membership)
      this.state.messages.forEach((one) => isReceived(one) || void this.deleteMessage(one.id));

    const { user } = event;
    if (event.type === 'typing.start' && user) {
      clearTimeout(this.typists.get(user.id));
      // By then, they may have gone.
      const latest = () => this.state.members[user.id]?.user ?? user;
      const stop = () => this.receive({ ...event, type: 'typing.stop', user: latest() });
      this.typists.set(user.id, setTimeout(stop, TYPING_MS));
    }
    if (event.cid) this.handlers.tell(event);
  }

  /**
   * Takes the result of a request. Only members get events, so for others everything is replaced each time.
   */
  load(received: ChannelRecord) {
    const record = cleanRecord(received);
    const { userId } = this.session;
    record.messages.forEach(({ id }) => this.forget(id));
    if (this.initialized && this.state.membership) return this.set(fillState(this.state, record));
    this.initialized = true;
    this.knownUntil = record.seq;
    const later = this.session.eventsSince(this.cid, record.seq);
    const state = readRecord(record, this.state, userId);
    this.set(later.reduce((last, event) => applyEvent(last, event, userId), state));
    // Whoever has become a member meanwhile can read more than it holds.
    if (!state.membership && this.state.membership) this.startOver();
  }

  /** While a channel is being loaded in full or read, a list's record of it would only get in the way. */
  loadPreview(record: ChannelRecord) {
    if (!this.loading && this.readersOfOlder === 0) this.load(record);
  }

  /**
   * Until this succeeds no events arrive for the channel, so only the service's own refusal ends the attempts, and no
   * gateway's, which has no code.
   */
  private startOver() {
    this.initialized = false;
    this.watch().catch(({ status = 0, code }: Partial<ChatError>) => {
      if (this.hasEnded || (code && status < 500)) return;
      this.nextLoad = setTimeout(() => !this.initialized && this.startOver(), RELOAD_MS);
    });
  }

  /**
   * More was missed than can be caught up with. Channels with a single message belong to a list, which
   * reloads. Whoever reads older messages keeps their place until they come back to the newest.
   */
  missedTooMuch() {
    this.initialized = false;
    if (this.state.messages.length > 1 && this.readersOfOlder === 0) this.startOver();
  }

  end() {
    this.hasEnded = true;
    clearTimeout(this.nextLoad);
    this.typists.forEach(clearTimeout);
  }

  private find(query: object) {
    return this.session.call<ChannelRecord>('POST', `${this.path}/query`, query);
  }

  async watch(options: { messages?: { limit: number } } = {}) {
    // A list asks for the newest message alone, which would take the place of the older ones that somebody reads.
    if (options.messages?.limit === 1 && this.readersOfOlder > 0) return;
    this.loading ??= this.session
      .read<ChannelRecord>(`${this.path}/query`, { messages: { limit: PAGE }, ...options })
      .finally(() => (this.loading = null))
      .then((record) => this.load(record));
    return this.loading;
  }

  async stopWatching() {
    if (this.readersOfOlder === 0) this.set(keepNewest(this.state, KEPT_MESSAGES));
  }

  keepMessages() {
    this.readersOfOlder++;
    return () => {
      this.readersOfOlder--;
      if (this.initialized) this.set(this.cutBack(this.state));
      else this.startOver();
    };
  }

  private cutBack = (state: ChannelState) =>
    this.readersOfOlder === 0 && state.messages.length > MOST_MESSAGES
      ? keepNewest(state, KEPT_WHILE_OTHERS_WRITE)
      : state;

  loadOlderMessages() {
    const oldest = this.state.messages.find(isReceived);
    if (!oldest || !this.state.hasOlderMessages) return Promise.resolve();
    this.loadingOlder ??= this.find({
      messages: { limit: PAGE, before: oldest.created_at },
      members: { limit: 0 },
    })
      .then(cleanRecord)
      .then(({ messages, has_older }) => {
        // If those in between have gone, these would leave a gap.
        if (this.state.messages.find(isReceived)?.id === oldest.id)
          this.set(addOlderMessages(this.state, messages, has_older));
      })
      .finally(() => (this.loadingOlder = null));
    return this.loadingOlder;
  }

  query(options: { members: { limit: number } }) {
    return this.find({ messages: { limit: 0 }, ...options });
  }

  queryMembers(filters: Filters, sort?: Sort, page?: Page) {
    return this.session.call<ChatMember[]>('POST', `${this.path}/members`, { filters, sort, ...page });
  }

  async sendMessage(written: MessageDraft, quoted?: ChatMessage | null) {
    const draft = quoted ? { ...written, quoted_message_id: quoted.id } : written;
    const id = this.session.createId();
    const { membership, members } = this.state;
    const message: ChatMessage = {
      type: 'regular',
      text: '',
      attachments: [],
      ...draft,
      id,
      user: membership?.user ?? members[this.session.userId]?.user ?? { id: this.session.userId },
      created_at: this.getMoment(),
      status: 'sending',
      mentioned_users: [],
      quoted_message: quoted ?? undefined,
      reaction_groups: {},
      own_reactions: [],
    };
    this.typingTold = 0;
    this.put(message, draft);
    const keepFile = async (file: ChatFile) => ({
      file: { ...file, uri: await waitingPictures.keep(file.uri, this.session.userId) },
    });
    await this.passGate(id, draft, this.changePictures(id, draft, keepFile));
  }

  /** Now, but after all that has arrived: the phone's clock may be behind. */
  private getMoment() {
    const last = Date.parse(this.state.last_message_at ?? '') || 0;
    return new Date(Math.max(Date.now(), last + 1)).toISOString();
  }

  private put(message: ChatMessage, draft: MessageDraft) {
    this.drafts.set(message.id, draft);
    this.set({ ...this.state, messages: putMessages(this.state.messages, [message]) });
  }

  /** Takes a message that the service didn't have when the app was closed, and sends it unless it had failed. */
  async resume({ id, written }: WaitingMessage) {
    if (!written) return this.deleteArrived(id);
    const { message, draft } = written;
    this.put(message, draft);
    const showAgain = async ({ uri }: ChatFile) => ({ image_url: await waitingPictures.show(uri) });
    const shown = this.changePictures(id, draft, showAgain);
    await (message.status === 'sending' ? this.deliver(id, shown) : shown);
  }

  async retryMessage(messageId: string) {
    const draft = this.drafts.get(messageId);
    if (draft) await this.passGate(messageId, draft);
  }

  /** Every message goes through here. */
  private async passGate(
    id: string,
    draft: MessageDraft,
    kept: MessageDraft | Promise<MessageDraft> = draft,
  ) {
    this.mark(id, 'sending');
    // The gate may ask a question, and the app be closed over it.
    this.save(id, 'failed');
    const send = () => this.deliver(id, kept);
    if (await this.session.beforeSendMessage(this, draft, send)) return send();
    this.keep(id, 'failed');
    throw REFUSED_MESSAGE;
  }

  /** The id makes a retry count as the same message, in case only the first answer was lost. */
  private async deliver(id: string, written: MessageDraft | Promise<MessageDraft>) {
    if (!this.drafts.has(id)) return;
    this.keep(id, 'sending');
    // It may also have arrived, and only its answer be lost.
    const isWanted = () => this.drafts.has(id);
    const upload = async () => this.changePictures(id, await written, (file) => this.upload(file, isWanted));
    const uploaded = upload();
    // Its turn may come after it has failed.
    uploaded.catch(() => {});
    const send = async () => {
      const request = ['PUT', this.messagePath(id), await uploaded] as const;
      return this.session.callUntilAnswered<ChatMessage>(isWanted, ...request);
    };
    const sendInTime = async () => {
      do {
        if (await answerWithin(1000, uploaded)) return send();
        // Without a line, what was written after it couldn't go either.
        this.heldUpFor = this.session.isHealthy() ? this.heldUpFor + 1 : 0;
      } while (this.heldUpFor < PICTURE_PATIENCE_S);
      return undefined;
    };
    try {
      let message = await this.inTurn(sendInTime);
      if (message === undefined) {
        await uploaded;
        message = await this.inTurn(send);
      }
      this.forget(id);
      // Its event may have come first, or it was taken back.
      if (message && this.findUnsent(id)) this.set(putSent(this.state, cleanMessage(message)));
    } catch (error) {
      this.keep(id, 'failed');
      throw error;
    } finally {
      this.heldUpFor = 0;
    }
  }

  /** One message after the other, so that they arrive as they were written. */
  private inTurn<Result>(task: () => Promise<Result>) {
    const done = this.sending.then(task);
    this.sending = done.catch(() => undefined);
    return done;
  }

  private remove(id: string) {
    const removed = this.session.callUntilAnswered(() => true, 'DELETE', this.messagePath(id));
    return removed.finally(() => this.session.stopWaiting(id));
  }

  /**
   * One that was taken back on its way may have arrived all the same, and only its answer was lost. Mostly there is
   * nothing to delete.
   */
  private deleteArrived = (id: string) =>
    this.remove(id).then(
      () => true,
      () => false,
    );

  private async upload(file: ChatFile, isWanted: () => boolean) {
    const form = new FormData();
    await this.session.appendFile(form, 'file', file);
    const answer = await this.session.upload(form, isWanted);
    return { image_url: answer?.file, file: undefined };
  }

  /** Changes those pictures of a waiting message that the service doesn't have yet. */
  private async changePictures(
    id: string,
    draft: MessageDraft,
    change: (file: ChatFile) => Promise<Partial<ChatAttachment>>,
  ): Promise<MessageDraft> {
    if (!draft.attachments?.some(({ file }) => file)) return draft;
    let changed = draft;
    // One after the other, so that on a slow line the first ones have arrived when it breaks.
    for (const one of draft.attachments) {
      if (!one.file) continue;
      const next = { ...one, ...(await change(one.file)) };
      if (!this.drafts.has(id)) return draft;
      const attachments = changed.attachments!.map((other) => (other === one ? next : other));
      changed = { ...changed, attachments };
      this.drafts.set(id, changed);
      // Each picture goes out once, however often its message is tried, and also when the app is closed meanwhile.
      if (!next.file) this.save(id);
    }
    this.set(changeMessage(this.state, id, { attachments: changed.attachments }));
    this.save(id);
    return changed;
  }

  /** Once the service has a message, nothing of it waits any more. */
  private forget(id: string) {
    if (this.drafts.delete(id)) this.session.stopWaiting(id);
  }

  private findUnsent = (id: string) =>
    this.state.messages.find((message) => message.id === id && !isReceived(message));

  private mark(id: string, status: 'sending' | 'failed') {
    const last = this.findUnsent(id);
    if (!last || last.status === status) return;
    // One that failed stays where the conversation was by then.
    const created_at = status === 'failed' ? this.getMoment() : last.created_at;
    const message: ChatMessage = { ...last, status, created_at };
    this.set({ ...this.state, messages: putMessages(this.state.messages, [message]) });
  }

  /** Lets a message outlive the app, until the service has it. */
  private save(id: string, afterRestart?: 'failed') {
    const message = this.findUnsent(id);
    const draft = this.drafts.get(id);
    if (!message || !draft) return;
    const written = { message: { ...message, status: afterRestart ?? message.status }, draft };
    this.session.keepWaiting({ cid: this.cid, id, written });
  }

  private keep(id: string, status: 'sending' | 'failed') {
    this.mark(id, status);
    this.save(id);
  }

  private messagePath = (id: string) => `${this.path}/messages/${encodeURIComponent(id)}`;

  /** A waiting message is taken back here; if it is already on its way, it is deleted once it has arrived. */
  async deleteMessage(messageId: string) {
    const waiting = this.findUnsent(messageId);
    if (waiting) {
      this.takenBack.add(messageId);
      this.drafts.delete(messageId);
      this.session.keepWaiting({ cid: this.cid, id: messageId, written: null });
      const message = { ...waiting, deleted_at: this.getMoment() };
      const event = { type: 'message.deleted', message };
      const state = applyEvent(this.state, event, this.session.userId);
      this.set({ ...state, messages: state.messages.filter(({ id }) => id !== messageId) });
      this.handlers.tell(event);
      // Once its own last try has ended.
      void this.inTurn(async () => void this.deleteArrived(messageId));
      // Others may wait behind it.
      return this.session.retryNow();
    }
    // It stays marked until its deletion arrives, which may be later than the answer.
    const mark = (isLeaving: boolean) => this.set(changeMessage(this.state, messageId, { isLeaving }));
    mark(true);
    // Without a connection, the app may be closed before it has gone.
    this.session.keepWaiting({ cid: this.cid, id: messageId, written: null });
    try {
      await this.remove(messageId);
    } catch (error) {
      mark(false);
      throw error;
    }
  }

  getMessage(messageId: string) {
    return this.session.call<ChatMessage>('GET', this.messagePath(messageId));
  }

  async react(messageId: string, type: string, isOn: boolean) {
    const path = `${this.messagePath(messageId)}/reactions/${encodeURIComponent(type)}`;
    await this.session.call(isOn ? 'PUT' : 'DELETE', path);
  }

  getReactions(messageId: string, { limit = 300, offset = 0 }: Page = {}) {
    const path = `${this.messagePath(messageId)}/reactions?limit=${limit}&offset=${offset}`;
    return this.session.call<ChatReaction[]>('GET', path);
  }

  async markRead() {
    if (this.state.unread > 0) await this.session.call('POST', `${this.path}/read`);
  }

  setTyping(isTyping: boolean) {
    if (isTyping && Date.now() < this.typingTold + TYPING_MS / 2) return;
    this.typingTold = isTyping ? Date.now() : 0;
    this.session.say({ type: 'typing', cid: this.cid, is_typing: isTyping });
  }

  private async changeMembership(change: object) {
    await this.session.call('PUT', `${this.path}/membership`, change);
  }
  pin = () => this.changeMembership({ is_pinned: true });
  unpin = () => this.changeMembership({ is_pinned: false });
  acceptInvite = () => this.changeMembership({ is_accepted: true });
  refuseInvite = () => this.changeMembership({ is_accepted: false });

  async banUser(userId: string, minutes?: number) {
    await this.session.call('PUT', `${this.path}/bans/${encodeURIComponent(userId)}`, { minutes });
  }
}
