import type { Clock } from '@sinonjs/fake-timers';
import type { System } from './buildBundles';
import type { Screen, View } from './Screen';

/** How long a window takes to close, in milliseconds. */
const CLOSING_TIME = 50;
/** How long the user takes to answer something that native code shows, in milliseconds. */
const ANSWERING_TIME = 1000;

const isOpenWindow = ({ type, props }: View) => type === 'RCTModalHostView' && props.visible !== false;

/** The open windows: each `Modal` of React Native has one of its own, above the app's. */
export class Windows {
  /** The windows by tag, from the lowest to the foremost. */
  private readonly open = new Map<number, View>();
  private readonly closing = new Set<number>();

  constructor(
    private readonly system: System,
    private readonly screen: Screen,
    private readonly clock: Clock,
  ) {}

  get count(): number {
    return this.open.size;
  }

  get foremost(): View | undefined {
    return [...this.open.values()].at(-1);
  }

  /** Opens and closes windows to match what React Native has rendered. */
  update(): void {
    const drawn = this.screen.all.filter(isOpenWindow);
    for (const view of drawn) this.open.set(view.tag, view);
    for (const { tag } of this.open.values()) {
      if (this.closing.has(tag) || drawn.some(view => view.tag === tag)) continue;
      this.closing.add(tag);
      this.clock.setTimeout(() => this.close(tag), CLOSING_TIME);
    }
  }

  /**
   * Shows something of the system's, such as the photo album, and resolves with the user's answer. It opens above the
   * foremost window. If that window closes first, an iPhone closes this one as well, and the promise never resolves.
   */
  show<Answer>(answer: Answer): Promise<Answer> {
    const below = this.foremost;
    return new Promise(resolve =>
      this.clock.setTimeout(() => {
        const isGone = this.system === 'ios' && below && !this.open.has(below.tag);
        if (!isGone) resolve(answer);
      }, ANSWERING_TIME),
    );
  }

  private close(tag: number): void {
    const tags = [...this.open.keys()];
    const inFront = tags.slice(tags.indexOf(tag) + 1);
    // An iPhone closes the windows in front instead of this one, which then stays open for good.
    if (this.system === 'ios' && inFront.length > 0) return inFront.forEach(other => this.open.delete(other));
    this.open.delete(tag);
    this.closing.delete(tag);
    // React Native can receive the event only while the view is still mounted.
    const view = this.screen.all.find(one => one.tag === tag);
    if (view && this.system === 'ios') this.screen.sendEvent(view, 'topDismiss');
  }
}
