import { randomUUID } from 'expo-crypto';
import { useRef } from 'react';

/** Whoever sends the same again, because the answer never came, sends it under the same id. */
export function useRequestId() {
  const last = useRef({ sent: '', id: '' });
  return (input: object) => {
    const sent = JSON.stringify(input);
    if (sent !== last.current.sent) last.current = { sent, id: randomUUID() };
    return last.current.id;
  };
}
