interface Movement {
  x: number;
  y: number;
  z: number;
  timestamp: number;
}

/** In units of gravity; a phone at rest feels 1. */
const STRONG = 1.8;
const JOLTS = 3;
const WINDOW_MS = 1000;
const REST_MS = 1500;

/** Reports one shake for several strong jolts in a row, and then waits until the hand has come to rest. */
export function createShakeDetector(onShake: () => void) {
  let jolts: number[] = [];
  let silentUntil = 0;
  return ({ x, y, z, timestamp }: Movement) => {
    const now = timestamp * 1000;
    if (now < silentUntil || Math.hypot(x, y, z) < STRONG) return;
    jolts = [...jolts.filter((jolt) => now - jolt < WINDOW_MS), now];
    if (jolts.length < JOLTS) return;
    jolts = [];
    silentUntil = now + REST_MS;
    onShake();
  };
}
