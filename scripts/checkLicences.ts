import { readFileSync } from 'node:fs';

import { isOpenLicence } from './openLicences';

/** Packages that name their licence in an older form, which the lock file leaves out. */
const OLDER_FORM: Record<string, string> = { exit: 'MIT' };

const { packages } = JSON.parse(readFileSync('package-lock.json', 'utf8')) as {
  packages: Record<string, { license?: string }>;
};

const faults = Object.entries(packages).flatMap(([path, { license }]) => {
  const name = path.split('node_modules/').pop()!;
  const licence = license ?? OLDER_FORM[name] ?? 'none';
  // The first entry is this project itself.
  return path === '' || isOpenLicence(licence) ? [] : [`${name}: its licence isn't an open one (${licence})`];
});

if (faults.length > 0) {
  console.error(faults.join('\n'));
  process.exit(1);
}
