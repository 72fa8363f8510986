import type { Channel, Member } from './state';

export const cidOf = (id: string) => `${id.includes('community-channel') ? 'community' : 'messaging'}:${id}`;

export function newChannel(fields: Pick<Channel, 'id' | 'number' | 'data'> & Partial<Channel>): Channel {
  const cid = cidOf(fields.id);
  return {
    cid,
    type: cid.slice(0, cid.indexOf(':')),
    members: new Map(),
    bans: new Map(),
    entering: new Set(),
    moreMembers: 0,
    messages: [],
    room: null,
    ...fields,
  };
}

export const newMember = (
  fields: Pick<Member, 'user_id' | 'created_at' | 'readUntil'> & Partial<Member>,
): Member => ({ status: 'member', channel_role: 'channel_member', pinned_at: null, ...fields });
