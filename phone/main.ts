import { parseArgs } from 'node:util';

import { drawScreen } from './machine/drawScreen';
import { runWalks } from './machine/runWalks';

const USAGE = `npm run phone                            all walks
npm run phone -- --walk quiz             those of phone/walks/quiz.ts
npm run phone -- Settings                draws a screen into a picture
npm run phone -- Profile '{"profileId":1003}' --as ines@oblune.test`;

async function main() {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: {
      walk: { type: 'string' },
      as: { type: 'string', default: 'ravi@oblune.test' },
      help: { type: 'boolean' },
    },
  });
  const [screen, parameters] = positionals;
  if (values.help) return console.log(USAGE);
  if (screen) await drawScreen(screen, parameters && JSON.parse(parameters), values.as);
  else process.exitCode = (await runWalks(values.walk)) ? 0 : 1;
}

main().catch((error) => {
  console.error(error.message);
  process.exitCode = 1;
});
