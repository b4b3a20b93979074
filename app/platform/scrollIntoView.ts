import type { ScrollView, View } from 'react-native';

/** The scroll view that contains a view, and its content. */
export interface Scroller {
  scroll: ScrollView | null;
  content: View | null;
  /** Scrolls the view to the top. */
  atTop?: boolean;
}

/** The space kept above and below the view. */
const CLEARANCE = 80;

/** Scrolls just far enough to show the whole view, or the top of one that is too tall. */
export function scrollIntoView(
  view: Pick<View, 'measureLayout'>,
  { scroll, content, atTop }: Scroller,
): void {
  if (!scroll || !content) return;
  view.measureLayout(
    content,
    (_left, top, _width, height) =>
      place(scroll.getNativeScrollRef(), (scrollTop, room) =>
        place(content, contentTop => {
          const offset = scrollTop - contentTop;
          const least = top + height + CLEARANCE - room;
          const most = Math.max(0, top - CLEARANCE);
          const y = atTop ? most : Math.min(Math.max(offset, least), most);
          if (y !== offset) scroll.scrollTo({ y });
        }),
      ),
    // The view isn't inside this scroll view.
    () => undefined,
  );
}

/** Measures the position of a view in the window. */
function place(
  view: Pick<View, 'measure'> | null | undefined,
  then: (top: number, height: number) => void,
): void {
  view?.measure((x, y, width, height, left, top) => then(top, height));
}
