import { AppRegistry, type ComponentProvider } from 'react-native';

let pressed: Element | null = null;

/** Screens change at once here: without this, a double click would press what has just appeared under it as well. */
function ignoreSecondHalf(click: MouseEvent): void {
  if (click.detail > 1 && pressed?.checkVisibility() === false) click.stopPropagation();
  else pressed = click.target as Element;
}

export function startApp(name: string, _root: ComponentProvider): void {
  window.addEventListener('click', ignoreSecondHalf, { capture: true });
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
}
