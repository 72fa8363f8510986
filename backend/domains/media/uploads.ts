import { worldState, type World } from '../../core/world';

/** Files that people have sent, by their path below /files. */
export const uploads = worldState(() => new Map<string, Buffer>());

export const findUpload = (world: World, path: string) => uploads(world).get(path) ?? null;
