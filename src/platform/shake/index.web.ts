import { createListeners } from '#/platform/observable';
import { testBridge } from '#/platform/test-bridge';

const shakes = createListeners<void>();

testBridge.expose('shake', () => shakes.tell());

/** Nobody shakes a browser window, so only walks do. */
export const onShake: (listener: () => void) => () => void = shakes.add;
