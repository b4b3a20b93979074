const { app } = document.currentScript.dataset;
/** What every page has. The app calls only what this one adds, and no `eval`. */
const builtIn = new Set(Object.getOwnPropertyNames(window));

/**
 * On a phone the app shows this page in a web view, which brings the object `ReactNativeWebView`, fills the local
 * storage before the page starts, and calls the page's global functions. In a browser the app can do none of it from
 * outside: the page stands in a frame and does the same when it is told to.
 */
if (window.ReactNativeWebView) {
  window.seeded = Promise.resolve();
} else {
  window.ReactNativeWebView = { postMessage: text => window.parent.postMessage(text, app) };
  window.seeded = new Promise(resolve => {
    window.addEventListener('message', ({ source, origin, data }) => {
      if (source !== window.parent || origin !== app) return;
      const { seed, call, value } = JSON.parse(data);
      if (seed) {
        for (const [key, text] of Object.entries(seed)) {
          if (text === null) localStorage.removeItem(key);
          else localStorage.setItem(key, text);
        }
        resolve();
      }
      if (call && Object.hasOwn(window, call) && !builtIn.has(call)) window[call](value);
    });
  });
}
