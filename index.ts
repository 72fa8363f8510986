import { inOwnTask } from '#/platform/loading/inOwnTask';

inOwnTask(() => require('#/app/start'));
