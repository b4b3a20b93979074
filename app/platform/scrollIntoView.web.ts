import type { Scroller } from './scrollIntoView';

/** Browsers find the scroll view around an element by themselves. */
export function scrollIntoView(view: object, { atTop }: Scroller): void {
  if (typeof HTMLElement === 'undefined' || !(view instanceof HTMLElement)) return;
  view.style.scrollMarginBlock = '80px';
  view.scrollIntoView({ behavior: 'smooth', block: atTop ? 'start' : 'nearest' });
}
