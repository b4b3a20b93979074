import type { View } from 'react-native';

/** Browsers know by themselves what scrolls around an element. */
export function scrollIntoView(view: View | HTMLElement): void {
  if ('scrollIntoView' in view) view.scrollIntoView({ behavior: 'smooth', block: 'center' });
}
