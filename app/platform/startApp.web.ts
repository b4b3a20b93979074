import { AppRegistry, type ComponentProvider } from 'react-native';
import { DOUBLE_TAP } from './doubleTap';

let pressed: Element | null = null;
let pressedAt = 0;

/** Screens change at once here: without this, a double click would press what has just appeared under it as well. */
function ignoreSecondHalf(click: MouseEvent): void {
  const isSecond = click.detail > 1 && click.timeStamp - pressedAt < DOUBLE_TAP;
  pressedAt = click.timeStamp;
  if (isSecond && pressed?.checkVisibility() === false) click.stopPropagation();
  else pressed = click.target as Element;
}

/** A covered screen keeps its size, as on a phone. Without one, tabs would drop their pages and what was typed there. */
class VisibleResizeObserver extends ResizeObserver {
  constructor(callback: ResizeObserverCallback) {
    super((entries, observer) => {
      const visible = entries.filter(({ target }) => target.checkVisibility());
      if (visible.length > 0) callback(visible, observer);
    });
  }
}

/** What screens share comes when the first one stands, and doesn't delay its code. importLater.js runs it. */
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
