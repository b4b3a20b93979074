import { AppRegistry, type ComponentProvider } from 'react-native';
import { DOUBLE_TAP } from './doubleTap';

let pressed: Element | null = null;
let pressedAt = 0;

/** Browsers change screens without a transition, so the second half of a double click would press the new screen. */
function ignoreSecondHalf(click: MouseEvent): void {
  const isSecond = click.detail > 1 && click.timeStamp - pressedAt < DOUBLE_TAP;
  pressedAt = click.timeStamp;
  if (isSecond && pressed?.checkVisibility() === false) click.stopPropagation();
  else pressed = click.target as Element;
}

/** Ignores covered screens: browsers report them as empty, so tabs would unmount their pages and lose the input. */
class VisibleResizeObserver extends ResizeObserver {
  constructor(callback: ResizeObserverCallback) {
    super((entries, observer) => {
      const visible = entries.filter(({ target }) => target.checkVisibility());
      if (visible.length > 0) callback(visible, observer);
    });
  }
}

/** Prefetches the code that screens share, once the first screen has loaded. importLater.js runs that code. */
function fetchSharedCode(): void {
  const link = document.querySelector<HTMLLinkElement>('link[data-shared-code]');
  if (link) link.rel = 'prefetch';
}

export function startApp(name: string, _root: ComponentProvider): void {
  window.ResizeObserver = VisibleResizeObserver;
  window.addEventListener('click', ignoreSecondHalf, { capture: true });
  window.addEventListener('load', () => setTimeout(fetchSharedCode, 500));
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
}
