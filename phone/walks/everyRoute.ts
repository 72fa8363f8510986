import { EVERY_ROUTE } from '../everyRoute';
import { walk } from '../walk';

EVERY_ROUTE.forEach((open, part) => {
  walk(`a listener opens every route, part ${part + 1}`, { as: 'ravi@oblune.test' }, open);
  walk(`an artist opens every route, part ${part + 1}`, { as: 'mira@oblune.test' }, open);
});
