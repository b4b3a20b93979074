const load = require('expo/internal/async-require-module');

/** What screens share is a bundle of its own, which a page built by scripts/buildWeb.ts names without loading it. */
function sharedCode() {
  const link = globalThis.document?.querySelector('link[data-shared-code]');
  return link ? globalThis.__loadBundleAsync(link.getAttribute('href')) : Promise.resolve();
}

/** Does the work of every `import()`: the shared bundle comes with the first of them, not before the login. */
module.exports = (id, paths, name) => {
  load.prefetch(id, paths);
  return sharedCode().then(() => load(id, paths, name));
};
