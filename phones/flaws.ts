import { isInput, isText, type Layout, type Place } from './Layout';
import type { View } from './Screen';
import { lettersIn, textSize } from './textSize';

/** The number of letters that an input has to have room for. */
const MIN_INPUT_LETTERS = 5;

const isButton = ({ props }: View) => !!props.onClick;
const isPicture = ({ type }: View) => type.endsWith('ExpoImage');
const isScroller = ({ type }: View) => type.endsWith('ScrollView');

/** Whether a user needs to see this view: a text, an input, a button or a picture. */
const mustBeVisible = (view: View) =>
  isText(view) ? lettersIn(view).length > 0 : isInput(view) || isButton(view) || isPicture(view);

/** Whether the view hides what is behind it. */
const isSolid = (view: View) => !!view.props.backgroundColor || (mustBeVisible(view) && !isButton(view));

/** Whether the view hides what is behind it, or intercepts its touches. */
const isCover = (view: View) => isSolid(view) || isButton(view) || view.props.collapsable === false;

const parentsOf = ({ parent }: Place): Place[] => (parent ? [parent, ...parentsOf(parent)] : []);

function isCutOff({ view, width, height }: Place): boolean {
  const letters = lettersIn(view);
  if (isInput(view) && !view.props.multiline) {
    // An entered text can be scrolled, but the placeholder can't.
    const hint = view.props.text ? 0 : textSize(letters).width;
    return width < Math.max(hint, MIN_INPUT_LETTERS * Number(view.props.fontSize ?? 14));
  }
  const { lines, height: needed } = textSize(letters, width);
  return lines > (Number(view.props.numberOfLines) || Infinity) || needed > height + 2;
}

/** Whether the whole view can be seen, if necessary by scrolling. */
function isWithinReach(place: Place): boolean {
  const fits = (edge: Place, start: 'x' | 'y', size: 'width' | 'height') =>
    place[start] > edge[start] - 1 && place[start] + place[size] < edge[start] + edge[size] + 1;
  for (const edge of parentsOf(place)) {
    const { view, parent } = edge;
    const isAcross = view.children.some(({ props }) => props.flexDirection === 'row');
    if (isScroller(view)) return isAcross ? fits(edge, 'y', 'height') : fits(edge, 'x', 'width');
    const cutsOff = view.props.overflow === 'hidden' || !parent;
    if (cutsOff && !(fits(edge, 'x', 'width') && fits(edge, 'y', 'height'))) return false;
  }
  return true;
}

/** The part of a view that shows something: the letters of a text may take up less than its width. */
function shownOf(place: Place): Place {
  const { view, x, width } = place;
  if (!isText(view)) return place;
  const taken = textSize(lettersIn(view), width).width;
  const share = { center: 0.5, right: 1 }[String(view.props.textAlign)] ?? 0;
  return { ...place, x: x + (width - taken) * share, width: taken };
}

/** Whether `front` covers the other place. A note or a badge may cover up to a quarter of a button. */
function covers(front: Place, { view, x, y, width, height }: Place): boolean {
  const across = Math.min(x + width, front.x + front.width) - Math.max(x, front.x);
  const down = Math.min(y + height, front.y + front.height) - Math.max(y, front.y);
  return across > 3 && down > 5 && (!isButton(view) || across * down > (width * height) / 4);
}

function flawOf(place: Place, inFront: Place[]): string | undefined {
  const { view, width, height } = place;
  if (width < 1 || height < 1) return 'has no size';
  if (isPicture(view)) return undefined;
  if ((isText(view) || isInput(view)) && isCutOff(place)) return 'is cut';
  if (!isWithinReach(place)) return 'sticks out';
  // Content that scrolls can be moved out from under anything outside its scroll view.
  const scroller = parentsOf(place).find(one => isScroller(one.view));
  const shown = shownOf(place);
  const cover = inFront.find(one => {
    const parents = parentsOf(one);
    return (
      (isSolid(one.view) || !isText(view)) &&
      covers(one, shown) &&
      !parents.includes(place) &&
      (!scroller || parents.includes(scroller))
    );
  });
  return cover && `is covered by ${nameOf(cover.view)}`;
}

function nameOf(view: View): string {
  const { accessibilityLabel } = view.props as { accessibilityLabel?: string };
  const text = lettersIn(view).map(({ char }) => char);
  return accessibilityLabel || text.join('') || view.type;
}

/** All flaws in the foremost window: views that are cut off, covered or without a size. */
export function flawsOf({ places }: Layout): string[] {
  const window = places.findLast(({ parent }) => !parent);
  const shown = places.filter(place => {
    const all = [place, ...parentsOf(place)];
    return (
      all.at(-1) === window &&
      isCover(place.view) &&
      !all.some(({ view }) => view.props.pointerEvents === 'none')
    );
  });
  return shown.flatMap((place, index) => {
    const flaw = mustBeVisible(place.view) && flawOf(place, shown.slice(index + 1));
    const at = [place.x, place.y, place.width, place.height].map(Math.round).join(' ');
    return flaw ? `${nameOf(place.view)} ${flaw} (${at})` : [];
  });
}
