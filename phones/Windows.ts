import type { Clock } from '@sinonjs/fake-timers';
import type { System } from './buildBundles';
import type { Screen, View } from './Screen';

/** How long a window takes to go, in milliseconds. */
const CLOSING_TIME = 50;
/** How long a user looks at what native code shows. */
const ANSWERING_TIME = 1000;

const isOpenWindow = ({ type, props }: View) => type === 'RCTModalHostView' && props.visible !== false;

/** Each `Modal` of React Native is a window of its own, above the app's. An iPhone makes more of that than others do. */
export class Windows {
  /** From the lowest to the foremost. */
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

  /** Follows what React Native has drawn. */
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
   * Native code shows something, a list of pictures for one, and answers once the user is through with it. It lies above
   * the foremost window: where that goes meanwhile, it goes too, and nobody gets an answer.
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
    // An iPhone takes away what lies in front of a window instead of that one, which nobody gets rid of any more.
    if (this.system === 'ios' && inFront.length > 0) return inFront.forEach(other => this.open.delete(other));
    this.open.delete(tag);
    this.closing.delete(tag);
    // Only a window that React Native still knows is told.
    const view = this.screen.all.find(one => one.tag === tag);
    if (view && this.system === 'ios') this.screen.sendEvent(view, 'topDismiss');
  }
}
