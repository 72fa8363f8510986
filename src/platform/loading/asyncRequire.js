const loadPart = require('metro-runtime/src/modules/asyncRequire');

/** In the browser, what several later parts need stands in a script of its own, which the page names. */
const sharedCode = () => globalThis.document?.querySelector('link[data-shared-code]')?.getAttribute('href');

/** What an `import()` becomes. The shared script comes with the first later part, and counts as loaded for them all. */
module.exports = async function asyncRequire(module, paths, name) {
  const shared = sharedCode();
  if (shared) {
    const { __loadBundleAsync: loadScript } = globalThis;
    loadPart.prefetch(module, paths, name);
    await loadScript(shared);
  }
  return loadPart(module, paths, name);
};
