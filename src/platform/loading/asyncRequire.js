const loadPart = require('metro-runtime/src/modules/asyncRequire');

/** In the browser, code that several lazy parts share is in a script of its own, which the page names. */
const sharedCode = () => globalThis.document?.querySelector('link[data-shared-code]')?.getAttribute('href');

/** Implements `import()`. The shared script is loaded with the first lazy part, for all of them. */
module.exports = async function asyncRequire(module, paths, name) {
  const shared = sharedCode();
  if (shared) {
    const { __loadBundleAsync: loadScript } = globalThis;
    loadPart.prefetch(module, paths, name);
    await loadScript(shared);
  }
  return loadPart(module, paths, name);
};
