import { useWindowDimensions } from 'react-native';

/** The page keeps its body phone-wide on a large window (see public/index.html); the app fills that body. */
export const windowSize = () => ({
  width: document.body.clientWidth || window.innerWidth,
  height: window.innerHeight,
});

export function useWindowSize() {
  useWindowDimensions();
  return windowSize();
}

export const screenRight = () => document.body.getBoundingClientRect().right;

/** A browser's bars stand outside the page. Where they don't, as on a phone's home screen, it says so a moment later. */
export const startMetrics = {
  frame: { x: 0, y: 0, ...windowSize() },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

export const modalsCloseLate = false;
