/** One atom for each key, kept for good: asking again gives the same one. */
export function atomsByKey<Key, Member>(create: (key: Key) => Member) {
  const members = new Map<Key, Member>();
  return (key: Key): Member => {
    const member = members.get(key) ?? create(key);
    members.set(key, member);
    return member;
  };
}
