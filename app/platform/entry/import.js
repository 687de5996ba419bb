/* global document, module, require */
const load = require('expo/internal/async-require-module');

/**
 * What `import()` does. `scripts/build-web` takes the code that several screens share out of the start: here it
 * comes before the first screen that needs it.
 */
function loadLater(...module) {
  const shared =
    typeof document === 'undefined' ? null : document.querySelector('link[rel=prefetch][as=script]');
  if (!shared) return load(...module);
  return globalThis.__loadBundleAsync(shared.href).then(() => {
    shared.remove();
    return load(...module);
  });
}

module.exports = Object.assign(loadLater, load);
