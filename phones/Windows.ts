import type { Clock } from '@sinonjs/fake-timers';
import type { System } from './buildBundles';
import type { Screen, View } from './Screen';

/** How long a window takes to go, in milliseconds. */
const LEAVING = 50;
/** How long a user looks at what native code shows. */
const LOOKING = 1000;

const isOpenWindow = ({ type, props }: View) => type === 'RCTModalHostView' && props.visible !== false;

/** An iPhone puts each `Modal` of React Native into a window of its own, above the app's. Other systems don't mind. */
export class Windows {
  private readonly open = new Map<number, View>();

  constructor(
    private readonly system: System,
    private readonly screen: Screen,
    private readonly clock: Clock,
  ) {}

  /** Follows what React Native has drawn. */
  update(): void {
    const drawn = this.screen.all.filter(isOpenWindow);
    for (const view of drawn) this.open.set(view.tag, view);
    for (const view of this.open.values()) {
      if (drawn.every(({ tag }) => tag !== view.tag)) this.clock.setTimeout(() => this.close(view), LEAVING);
    }
  }

  /**
   * Native code shows something, a list of pictures for one, and answers once the user is through with it. It lies above
   * the foremost window: where that goes meanwhile, it goes too, and nobody gets an answer.
   */
  show<Answer>(answer: Answer): Promise<Answer> {
    const below = [...this.open.keys()].at(-1);
    return new Promise(resolve =>
      this.clock.setTimeout(() => {
        const isGone = this.system === 'ios' && below !== undefined && !this.open.has(below);
        if (!isGone) resolve(answer);
      }, LOOKING),
    );
  }

  private close(view: View): void {
    this.open.delete(view.tag);
    // Only a window that React Native still knows is told.
    const own = this.screen.all.find(({ tag }) => tag === view.tag);
    if (own && this.system === 'ios') this.screen.send(own, 'topDismiss');
  }
}
