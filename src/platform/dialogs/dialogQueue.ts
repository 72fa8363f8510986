import { createSubject } from '#/platform/observable';
import type { ActionSheetOptions, AlertOptions, DateOptions, PromptOptions } from './types';

interface Request<Kind extends string, Options, Answer> {
  kind: Kind;
  id: number;
  options: Options;
  /** To be called once, when the dialog is gone. */
  close(answer: Answer): void;
}

export type AlertRequest = Request<'alert', AlertOptions, number | null>;
export type PromptRequest = Request<'prompt', PromptOptions, string | null>;
export type ActionSheetRequest = Request<'actionSheet', ActionSheetOptions, number | null>;
export type DateRequest = Request<'date', DateOptions, Date | null>;
export type DialogRequest = AlertRequest | PromptRequest | ActionSheetRequest | DateRequest;

const first = createSubject<DialogRequest | null>(null);
let waiting: DialogRequest[] = [];
let lastId = 0;

function ask<Answer>(toRequest: (id: number, close: (answer: Answer) => void) => DialogRequest) {
  return new Promise<Answer>((resolve) => {
    const id = ++lastId;
    const close = (answer: Answer) => {
      waiting = waiting.filter((request) => request.id !== id);
      first.set(waiting[0] ?? null);
      // The host removes the dialog first, since what follows may open a screen or a system sheet.
      setTimeout(() => resolve(answer), 0);
    };
    waiting = [...waiting, toRequest(id, close)];
    first.set(waiting[0] ?? null);
  });
}

/** The dialog on the screen; the others wait for their turn. */
export const currentDialog = { current: first.current, subscribe: first.subscribe };

/** Closes every dialog as the system's back would. Resolves when whoever had asked has heard of it. */
export function dismissDialogs() {
  for (const request of waiting) {
    if (request.kind === 'actionSheet') request.close(request.options.cancelIndex ?? null);
    else request.close(null);
  }
  return new Promise<void>((resolve) => setTimeout(resolve, 0));
}

/** Settles with the index of the pressed button, or with `null` when the system's back closed the dialog. */
export const alert = (options: AlertOptions) =>
  ask<number | null>((id, close) => ({ kind: 'alert', id, options, close }));

/** Settles with the text, or with `null` when it was cancelled. */
export const prompt = (options: PromptOptions) =>
  ask<string | null>((id, close) => ({ kind: 'prompt', id, options, close }));

/** Settles with the index of the pressed option. A tap beside the sheet or the system's back counts as `cancelIndex`. */
export const actionSheet = (options: ActionSheetOptions) =>
  ask<number | null>((id, close) => ({ kind: 'actionSheet', id, options, close }));

/** Settles with the chosen calendar day, or with `null` when it was cancelled. */
export const pickDate = (options: DateOptions) =>
  ask<Date | null>((id, close) => ({ kind: 'date', id, options, close }));
