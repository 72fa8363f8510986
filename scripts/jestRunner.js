const { Worker } = require('jest-worker');
const { setTimeout } = require('node:timers/promises');

const END = 2;
const PATIENCE_MS = 10_000;
const ignore = () => {};

// Jest takes every worker for a leaking one that isn't gone within half a second. On a busy machine, the system needs
// longer to free its memory. One that really leaks stays, and is still reported.
const { end } = Worker.prototype;
Worker.prototype.end = async function () {
  // oxlint-disable-next-line no-underscore-dangle -- there is no other way to them
  const workers = this._workerPool.getWorkers();
  for (const worker of workers) worker.send([END], ignore, ignore, ignore);
  const areGone = Promise.all(workers.map((worker) => worker.waitForExit()));
  await Promise.race([areGone, setTimeout(PATIENCE_MS, undefined, { ref: false })]);
  return end.call(this);
};

module.exports = require('jest-runner');
