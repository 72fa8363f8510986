import { readFileSync } from 'node:fs';
import { join } from 'node:path';

/** What a domain starts from, written down beside it: `readSeeds<Post[]>(__dirname, 'posts')`. */
export const readSeeds = <Shape>(folder: string, name: string): Shape =>
  JSON.parse(readFileSync(join(folder, `${name}.json`), 'utf8')) as Shape;
