const { readFileSync } = require('node:fs');
const { availableParallelism } = require('node:os');

/** What a container may use. Node 20 counts all that its host has. */
function readLimit() {
  try {
    const [time, period] = readFileSync('/sys/fs/cgroup/cpu.max', 'utf8').split(' ');
    return Math.ceil(time / period) || Infinity;
  } catch {
    return Infinity;
  }
}

// Work for more of them at a time would need more memory than most machines have.
module.exports = Math.min(8, availableParallelism(), readLimit());
