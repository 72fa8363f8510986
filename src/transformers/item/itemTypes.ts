import { ResourceType } from '#/api/oblune/graphql/generated';
import type { AlbumItem, TrackItem } from './types';

const fieldsOf = (value: unknown) =>
  typeof value === 'object' && value !== null ? (value as Record<string, unknown>) : null;

const isRelease = (fields: Record<string, unknown>, resource: ResourceType) =>
  typeof fields.itemId === 'number' &&
  typeof fields.itemReleaseId === 'number' &&
  typeof fields.artwork === 'string' &&
  fields.resource === resource;

export function isPlayableItem(value: unknown): value is { url: string; duration: number } {
  const fields = fieldsOf(value);
  return typeof fields?.url === 'string' && typeof fields.duration === 'number';
}

export const isTrackItem = (value: unknown): value is TrackItem =>
  isPlayableItem(value) && isRelease(fieldsOf(value)!, ResourceType.Track);

export function isAlbumItem(value: unknown): value is AlbumItem {
  const fields = fieldsOf(value);
  return fields !== null && isRelease(fields, ResourceType.Album);
}

/** Whether a value is a track of the player's queue. */
export function isAudioPlayerTrack(
  value: unknown,
): value is { url: unknown; artwork: unknown; type: unknown; itemId: number; itemReleaseId: number } {
  const fields = fieldsOf(value);
  return (
    fields !== null &&
    ['url', 'artwork', 'type'].every((name) => name in fields) &&
    Number.isFinite(fields.itemId) &&
    Number.isFinite(fields.itemReleaseId)
  );
}

export const isProfileId = (value: unknown): value is { profileId: number } =>
  typeof fieldsOf(value)?.profileId === 'number';
