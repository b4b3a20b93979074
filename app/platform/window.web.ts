import { useWindowDimensions } from 'react-native';

/** On a large window, the body of the page is only as wide as a phone (see public/index.html). The app fills it. */
export const windowSize = () => ({
  width: document.body.clientWidth || window.innerWidth,
  height: window.innerHeight,
});

export function useWindowSize() {
  useWindowDimensions();
  return windowSize();
}

export const screenRight = () => document.body.getBoundingClientRect().right;

/**
 * Browser bars are outside the page, so there are no insets at first. If the page was added to a phone's home screen,
 * the browser reports them a bit later.
 */
export const startMetrics = {
  frame: { x: 0, y: 0, ...windowSize() },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

export const modalsCloseLate = false;
