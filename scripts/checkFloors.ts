import { readdirSync, readFileSync } from 'node:fs';
import { sep } from 'node:path';
import { dirname, join } from 'node:path/posix';

/** From top to bottom: a file may import from its own floor and from those below. */
const FLOORS = [
  'app',
  'screens',
  'providers',
  'components',
  'hooks',
  'navigation',
  'services',
  'states',
  'transformers',
  'api',
  'core',
  'localization',
  'platform',
  'theme',
  'utils',
  'assets',
];

const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((file) => /\.tsx?$/.test(file))
  .map((file) => file.replaceAll(sep, '/'));
const faults: string[] = [];

for (const file of files) {
  const [floor = '', feature] = file.split('/');
  if (!FLOORS.includes(floor)) faults.push(`src/${file}: "${floor}" is no floor`);

  const text = readFileSync(`src/${file}`, 'utf8');
  if (/\buse\w*Mutation\(/.test(text) && !file.includes('/generated')) {
    faults.push(`src/${file}: a change goes through "change" or "useChange"`);
  }
  for (const [, path = ''] of text.matchAll(/(?:from|import|require)\s*\(?\s*'((?:#|\.\.?)\/[^']+)'/g)) {
    const target = path.startsWith('#/') ? path.slice(2) : join(dirname(file), path);
    const [targetFloor = '', targetFeature] = target.split('/');
    if (targetFloor === '..') continue;
    const climbs = FLOORS.indexOf(targetFloor) < FLOORS.indexOf(floor);
    const visits = floor === 'screens' && targetFloor === 'screens' && targetFeature !== feature;
    if (climbs) faults.push(`src/${file}: imports ${path} from above`);
    if (visits) faults.push(`src/${file}: imports ${path} from another feature`);
  }
}

if (faults.length > 0) {
  console.error(faults.join('\n'));
  process.exit(1);
}
