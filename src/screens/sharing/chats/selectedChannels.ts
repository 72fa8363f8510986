import { atom } from 'jotai';

/** The ids of the chats that something is shared into, in the order in which they were chosen. */
export const SelectedChannelsAtom = atom<string[]>([]);

export const ToggleChannelAtom = atom(null, (get, set, id: string) => {
  const selected = get(SelectedChannelsAtom);
  const others = selected.filter((other) => other !== id);
  set(SelectedChannelsAtom, others.length < selected.length ? others : [...selected, id]);
});
