/** The page keeps its body phone-wide on a large window (see public/index.html); the app fills that body. */
export const screenW = document.body.clientWidth || window.innerWidth;
export const screenH = window.innerHeight;
export const screenRight = () => document.body.getBoundingClientRect().right;

/** A browser's bars stand outside the page. Where they don't, as on a phone's home screen, it says so a moment later. */
export const startMetrics = {
  frame: { x: 0, y: 0, width: screenW, height: screenH },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

export const modalsLinger = false;
