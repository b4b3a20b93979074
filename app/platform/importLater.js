const load = require('expo/internal/async-require-module');

/** The code that screens share is a separate bundle. Pages built by scripts/buildWeb.ts name it without loading it. */
function sharedCode() {
  const link = globalThis.document?.querySelector('link[data-shared-code]');
  return link ? globalThis.__loadBundleAsync(link.getAttribute('href')) : Promise.resolve();
}

/** Implements every `import()`. The first one also loads the shared bundle, which the login doesn't need yet. */
module.exports = (id, paths, name) => {
  load.prefetch(id, paths);
  return sharedCode().then(() => load(id, paths, name));
};
