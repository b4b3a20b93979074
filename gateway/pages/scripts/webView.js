const { app } = document.currentScript.dataset;
/** The global names that every page has. The app may call only functions that this page adds, so no `eval`. */
const builtIn = new Set(Object.getOwnPropertyNames(window));

/**
 * On phones, the app shows this page in a web view, which adds the object `ReactNativeWebView`, fills the local storage
 * before the page starts, and calls the page's global functions. The browser app shows the page in a frame, where it
 * can do none of this from outside. Instead it sends messages, and this script does the same.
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
