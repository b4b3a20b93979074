import { constantCase, upperFirst } from 'es-toolkit';
import type { Config, Node, Yoga } from 'yoga-layout/load';
import type { Answers } from './nativeModules';
import type { Phone } from './Phone';
import { visibleChildren, type View } from './Screen';
import { windowAnswers } from './systemAnswers';
import { lettersIn, textSize } from './textSize';

/** A view's position and size in the window. */
export interface Place {
  view: View;
  parent?: Place;
  x: number;
  y: number;
  width: number;
  height: number;
}

type StyleSetter = (node: Node, value: never) => void;

/** In the order of Yoga's edge numbers. */
const SIDES = ['Left', 'Top', 'Right', 'Bottom', 'Start', 'End', 'Horizontal', 'Vertical', ''];
const LENGTHS = ['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight'];
const NUMBERS = [...LENGTHS, 'aspectRatio', 'flex', 'flexGrow', 'flexShrink', 'flexBasis'];
const WORDS = {
  alignContent: 'ALIGN',
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  display: 'DISPLAY',
  flexDirection: 'FLEX_DIRECTION',
  flexWrap: 'WRAP',
  justifyContent: 'JUSTIFY',
  overflow: 'OVERFLOW',
  position: 'POSITION_TYPE',
};

/** Translates React Native's styles for Yoga, the layout engine that phones use, too. */
function stylesOf(yoga: Yoga): Record<string, StyleSetter> {
  const styles: Record<string, StyleSetter> = {
    gap: (node, value) => node.setGap(yoga.GUTTER_ALL, value),
    rowGap: (node, value) => node.setGap(yoga.GUTTER_ROW, value),
    columnGap: (node, value) => node.setGap(yoga.GUTTER_COLUMN, value),
  };
  SIDES.forEach((side, edge) => {
    styles[`margin${side}`] = (node, value) => node.setMargin(edge, value);
    styles[`padding${side}`] = (node, value) => node.setPadding(edge, value);
    styles[`border${side}Width`] = (node, value) => node.setBorder(edge, value);
    if (edge < 4) styles[side.toLowerCase()] = (node, value) => node.setPosition(edge, value);
  });
  const setter = (name: string) => (node: Node, value: unknown) =>
    (node as unknown as Record<string, (value: unknown) => void>)[`set${upperFirst(name)}`]!(value);
  for (const name of NUMBERS) styles[name] = setter(name);
  for (const [name, kind] of Object.entries(WORDS)) {
    const set = setter(name === 'position' ? 'positionType' : name);
    styles[name] = (node, value) => set(node, yoga[`${kind}_${constantCase(value)}` as keyof Yoga]);
  }
  return styles;
}

/** The visible children: of a pager only the current page, of a stack only the top screen. */
function childrenOf(view: View): View[] {
  const page = Number(view.props.initialPage ?? 0);
  return view.type === 'RNCViewPager' ? view.children.slice(page, page + 1) : visibleChildren(view);
}

const relativePlace = ({ parent, x, y, width, height }: Place, other = parent) =>
  [x - (other?.x ?? 0), y - (other?.y ?? 0), width, height] as const;

const isWindow = ({ type }: View) => type === 'RCTModalHostView';
export const isText = ({ type }: View) => type === 'RCTText';
export const isInput = ({ type }: View) => type.includes('TextInput');

/** Lays out a phone's views as native code does, and reports their places to the app. */
export class Layout {
  /** All visible views, from back to front. */
  places: Place[] = [];
  /** The latest place of each view, including those that are covered by now. */
  private readonly latestPlaces = new Map<number, Place>();
  private readonly reportedLayouts = new Map<number, string>();
  private readonly config: Config;
  private readonly styles: Record<string, StyleSetter>;
  private laidOutViews: View[] = [];
  private phone: Phone | undefined;

  constructor(
    private readonly yoga: Yoga,
    private readonly width: number,
    private readonly height: number,
  ) {
    this.styles = stylesOf(yoga);
    this.config = yoga.Config.create();
    this.config.setErrata(yoga.ERRATA_ALL);
    this.config.setPointScaleFactor(3);
  }

  get answers(): Answers {
    type Done = (...place: number[]) => void;
    return {
      ...windowAnswers(this.width, this.height),
      'NativeDOMCxx.measure': (view: View, done: Done) => {
        const place = this.placeOf(view);
        done(...relativePlace(place), place.x, place.y);
      },
      'NativeDOMCxx.measureLayout': (view: View, other: View, _failed: unknown, done: Done) =>
        done(...relativePlace(this.placeOf(view), this.placeOf(other))),
    };
  }

  /** Lays out each frame of the phone, which has to be turned on with this layout's `answers`. */
  attachTo(phone: Phone): void {
    this.phone = phone;
    phone.onFrame = () => this.sendLayoutEvents();
  }

  private placeOf(view: View): Place {
    this.update();
    return this.latestPlaces.get(view.tag) ?? { view, x: 0, y: 0, width: 0, height: 0 };
  }

  private update(): void {
    const { views = [] } = this.phone?.screen ?? {};
    if (views === this.laidOutViews) return;
    this.laidOutViews = views;
    const { width, height } = this;
    const window: View = { tag: 0, type: 'Window', props: { width, height }, handle: null, children: views };
    const root = this.nodeOf(window);
    root.calculateLayout(width, height);
    this.places = [];
    this.addPlaces(window, root);
    root.freeRecursive();
  }

  private nodeOf(view: View): Node {
    const { yoga } = this;
    const node = yoga.Node.create(this.config);
    for (const [name, value] of Object.entries(view.props))
      if (value != null) this.styles[name]?.(node, value as never);
    // The system makes these fill whatever contains them.
    if (isWindow(view) || view.type === 'RNSScreen') {
      node.setPositionType(yoga.POSITION_TYPE_ABSOLUTE);
      node.setWidth(isWindow(view) ? this.width : '100%');
      node.setHeight(isWindow(view) ? this.height : '100%');
    }
    if (isText(view) || isInput(view)) this.setTextMeasure(node, view);
    else childrenOf(view).forEach((child, index) => node.insertChild(this.nodeOf(child), index));
    return node;
  }

  private setTextMeasure(node: Node, view: View): void {
    const letters = lettersIn(view);
    const isOneLine = isInput(view) && !view.props.multiline;
    const most = Number(view.props.numberOfLines) || undefined;
    node.setMeasureFunc((width, mode) => {
      const room = mode === this.yoga.MEASURE_MODE_UNDEFINED ? Infinity : width;
      const size = textSize(letters, isOneLine ? Infinity : room, most);
      return { width: Math.min(size.width, room), height: size.height };
    });
  }

  private addPlaces(view: View, node: Node, parent?: Place): void {
    const { left, top, width, height } = node.getComputedLayout();
    const place: Place = { view, x: 0, y: 0, width, height };
    if (parent && !isWindow(view)) Object.assign(place, { parent, x: parent.x + left, y: parent.y + top });
    this.places.push(place);
    this.latestPlaces.set(view.tag, place);
    if (node.getChildCount() > 0)
      childrenOf(view).forEach((child, index) => this.addPlaces(child, node.getChild(index), place));
  }

  /** Sends `onLayout` to each view whose place has changed. */
  private sendLayoutEvents(): void {
    this.update();
    for (const place of this.places) {
      const { view } = place;
      const [x, y, width, height] = relativePlace(place);
      const now = [x, y, width, height].join();
      if (!view.props.onLayout || this.reportedLayouts.get(view.tag) === now) continue;
      this.reportedLayouts.set(view.tag, now);
      this.phone?.screen.sendEvent(view, 'topLayout', { layout: { x, y, width, height } });
    }
  }
}
