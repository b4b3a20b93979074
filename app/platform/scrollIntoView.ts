import type { ScrollView, View } from 'react-native';

/** The scroll view that a view stands in, with its content. */
export interface Scroller {
  scroll: ScrollView | null;
  content: View | null;
  /** The view is to stand at the top. */
  atTop?: boolean;
}

/** Room kept above and below. */
const CLEARANCE = 80;

/** Scrolls no further than it takes to see all of a view; of a tall one, its top. */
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
    // The view stands elsewhere.
    () => undefined,
  );
}

/** Where a view stands in the window. */
function place(
  view: Pick<View, 'measure'> | null | undefined,
  then: (top: number, height: number) => void,
): void {
  view?.measure((x, y, width, height, left, top) => then(top, height));
}
