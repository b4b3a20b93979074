import type { ScrollView, View } from 'react-native';

/** The scroll view that a view stands in, with its content. */
export interface Scroller {
  scroll: ScrollView | null;
  content: View | null;
}

/** Room above the view, so that its heading stays in sight. */
const ABOVE = 80;

export function scrollIntoView(view: View, { scroll, content }: Scroller): void {
  if (!content) return;
  view.measureLayout(content, (_left, top) => scroll?.scrollTo({ y: Math.max(0, top - ABOVE) }));
}
