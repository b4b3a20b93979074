/** A view as React Native describes it to native code. */
export interface View {
  tag: number;
  type: string;
  props: Record<string, unknown>;
  /** React's internal object for the view, which receives its events. */
  handle: unknown;
  children: View[];
}

export type Dispatch = (handle: unknown, event: string, data: object) => void;

const withProps = (view: View, props?: object): View => ({ ...view, props: { ...view.props, ...props } });

/** The visible children of a view: all of them, or only the top screen of a stack. */
export const visibleChildren = ({ type, children }: View): View[] =>
  children.slice(type === 'RNSScreenStack' ? -1 : 0);

/** These views and everything visible inside them, from back to front. */
const withVisibleDescendants = (some: View[]): View[] =>
  some.flatMap(view => [view, ...withVisibleDescendants(visibleChildren(view))]);

const withDescendants = (view: View): View[] => [view, ...view.children.flatMap(withDescendants)];

const textOf = ({ props, children }: View): string =>
  typeof props.text === 'string' ? props.text : children.map(textOf).join('');

const isNamed = (name: string) => (view: View) =>
  [view.props.accessibilityLabel, view.props.placeholder].includes(name) ||
  (/^RCT(Virtual)?Text$/.test(view.type) && textOf(view) === name);

/** The views that React Native has rendered. Without a layout, covered views can be read and pressed as well. */
export class Screen {
  /** The outermost views. */
  views: View[] = [];
  private dispatch: Dispatch | undefined;
  /** The input that the app itself focused last, to open the keyboard. */
  focused: View | undefined;
  /** Called after each render. */
  onRendered = (): void => undefined;

  /** Simulates the native side of React Native's renderer. */
  readonly manager = {
    registerEventHandler: (dispatch: Dispatch) => (this.dispatch = dispatch),
    createNode: (tag: number, type: string, _root: number, props: object | null, handle: unknown): View => ({
      tag,
      type,
      props: { ...props },
      handle,
      children: [],
    }),
    cloneNodeWithNewProps: withProps,
    cloneNodeWithNewChildren: (view: View): View => ({ ...view, children: [] }),
    cloneNodeWithNewChildrenAndProps: (view: View, props?: object): View => ({
      ...withProps(view, props),
      children: [],
    }),
    appendChild: (parent: View, child: View) => parent.children.push(child),
    dispatchCommand: (view: View, command: string) => {
      if (command === 'focus') this.focused = view;
    },
    createChildSet: (): View[] => [],
    appendChildToSet: (set: View[], child: View) => set.push(child),
    completeRoot: (_root: number, set: View[]) => {
      this.views = set;
      this.onRendered();
    },
  };

  sendEvent({ handle, tag }: View, event: string, data: object = {}): void {
    this.dispatch?.(handle, event, { target: tag, ...data });
  }

  get all(): View[] {
    return this.views.flatMap(withDescendants);
  }

  /** The foremost view with this text, label or placeholder. */
  find(name: string): View | undefined {
    return withVisibleDescendants(this.views).findLast(isNamed(name));
  }

  /** The first row of the list in front that opens something. */
  get firstRow(): View | undefined {
    return withVisibleDescendants(this.views).find(({ props }) => props.accessibilityRole === 'link');
  }

  /** The names of all screens, read from the navigator that contains the home tabs. */
  get names(): string[] {
    interface Part {
      return: Part;
      memoizedProps?: { state?: { routeNames?: string[] } };
    }
    for (let part = this.find('我的')?.handle as Part | undefined; part; part = part.return) {
      const { routeNames } = part.memoizedProps?.state ?? {};
      if (routeNames?.includes('Tab')) return routeNames;
    }
    return [];
  }

  /** All texts on the screen in front, entered ones included. Repeated lines, as in a watermark, appear only once. */
  texts(): string[] {
    const all = withVisibleDescendants(this.views).filter(({ type }) => /^RCTText$|TextInput/.test(type));
    const lines = all.flatMap(view => textOf(view).split('\n'));
    return lines.filter((line, index) => line && line !== lines[index - 1]);
  }
}
