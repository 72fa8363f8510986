import type { ChatChannel } from '#/transformers/chat-channel/chatChannel';
import { HOME_CARD_WIDTH, MUSIC_MEET_CARD_AVATAR_SIZE } from '../deck/homeCardLayout';

const ORBIT_GAP = 8;
const ORBIT_SEPARATION_MARGIN = 4;
const ORBIT_AVATAR_SIZES = [0.15 * HOME_CARD_WIDTH, 0.2 * HOME_CARD_WIDTH] as const;
const MAX_ORBIT_AVATARS = 5;
const ORBIT_MAX_PLACEMENT_ATTEMPTS = 100;

const FULL_TURN = 2 * Math.PI;

interface Circling {
  image: string | null;
  name: string;
  avatarColourMix: number;
  size: number;
  artistProfileId?: number;
}

export interface PlacedOrbitAvatar extends Circling {
  /** Clockwise from the right, in radians. */
  angleOffset: number;
  orbitRadius: number;
}

export const getOrbitRadius = (size: number) => MUSIC_MEET_CARD_AVATAR_SIZE / 2 + size / 2 + ORBIT_GAP;

/** The most room that the group can take, with the largest pictures in orbit. */
export const ORBITS_SIZE = 2 * (getOrbitRadius(ORBIT_AVATAR_SIZES[1]) + ORBIT_AVATAR_SIZES[1] / 2);

/** The smallest angle between two that don't touch. */
export const getMinAngularSeparation = (sizeA: number, radiusA: number, sizeB: number, radiusB: number) =>
  (sizeA / 2 + sizeB / 2 + ORBIT_SEPARATION_MARGIN) / ((radiusA + radiusB) / 2);

function distance(a: number, b: number) {
  const direct = Math.abs(a - b);
  return direct > Math.PI ? FULL_TURN - direct : direct;
}

/** Picks a random free angle for each. In a crowd the last ones may overlap. */
export function generateNonOverlappingAngles(items: readonly Circling[]): PlacedOrbitAvatar[] {
  const placed: PlacedOrbitAvatar[] = [];
  for (const item of items) {
    const orbitRadius = getOrbitRadius(item.size);
    const isFree = (angle: number) =>
      placed.every(
        (other) =>
          distance(angle, other.angleOffset) >=
          getMinAngularSeparation(item.size, orbitRadius, other.size, other.orbitRadius),
      );
    let angleOffset = Math.random() * FULL_TURN;
    for (let drawn = 1; drawn < ORBIT_MAX_PLACEMENT_ATTEMPTS && !isFree(angleOffset); drawn++)
      angleOffset = Math.random() * FULL_TURN;
    placed.push({ ...item, angleOffset, orbitRadius });
  }
  return placed;
}

export const placeChannels = (channels: readonly ChatChannel[]) =>
  generateNonOverlappingAngles(
    channels.slice(0, MAX_ORBIT_AVATARS).map(({ picture, name, metadata }) => ({
      image: picture,
      name,
      avatarColourMix: metadata.avatarColourMix ?? 0,
      artistProfileId: metadata.artistProfileId,
      size: ORBIT_AVATAR_SIZES[Math.random() < 0.5 ? 0 : 1],
    })),
  );
