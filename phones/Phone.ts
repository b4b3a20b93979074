import { readFileSync } from 'node:fs';
import * as timers from 'node:timers';
import vm from 'node:vm';
import { type Clock, withGlobal } from '@sinonjs/fake-timers';
import { memoize } from 'es-toolkit';
import { bundleOf, type System } from './buildBundles';
import { Files } from './Files';
import { type Answers, nativeModules } from './nativeModules';
import { Network } from './Network';
import { Screen, type View } from './Screen';
import { FRAME, animationAnswers, storageAnswers, systemAnswers } from './systemAnswers';
import { Windows } from './Windows';

/** How long the simulated user waits before each step, in milliseconds. */
const PAUSE = 400;

/** How the app logs that the server refused a request. The user sees the reason, so this isn't a fault of the app. */
const REFUSAL = /fetch response error: 200/;

/** The text of a logged value. Errors include the position in the bundle where they were thrown. */
const textOf = (value: unknown) =>
  value instanceof Object && 'stack' in value
    ? String(value.stack).split('\n').slice(0, 3).join('\n')
    : String(value);

const scriptOf = memoize((system: System) => {
  const bundle = bundleOf(system);
  return new vm.Script(readFileSync(bundle, 'utf8'), { filename: bundle });
});

interface Emitter {
  emit: (event: string, value: unknown) => void;
}

interface AppModules {
  RCTDeviceEventEmitter: () => Emitter;
  AppRegistry: () => { runApplication: (name: string, parameters: object) => void };
}

/** The global functions that the app defines. */
type AppGlobals = Pick<typeof globalThis, '$navigate' | '$push' | '$goBack' | '$reset' | '$alert'>;

const nothing = () => undefined;

/**
 * A simulated phone, which runs the production bundle of Android or iOS in Node. All JavaScript is real, including that
 * of React Native, and so are the requests. Native code is simulated.
 *
 * The phone's clock advances only while a journey waits for something, and stops while a response is pending.
 */
export class Phone {
  readonly files = new Files();
  readonly screen = new Screen();
  readonly network: Network;
  readonly windows: Windows;
  /** The app's global functions, which journeys can call. */
  readonly app: AppGlobals;
  /** The errors that the app has logged. Any of them makes the journey fail. */
  readonly errors: string[] = [];
  /** Called after each frame. */
  onFrame = (): void => undefined;
  private readonly clock: Clock;
  private readonly appModules = {} as AppModules;

  /** Turns on a phone with a freshly installed app. `ownAnswers` replace default answers of its native code. */
  constructor(
    readonly system: System,
    gateway: string,
    ownAnswers: Answers = {},
  ) {
    const context = vm.createContext({
      ...timers,
      performance: { now: nothing },
      requestAnimationFrame: nothing,
      cancelAnimationFrame: nothing,
      console: {
        log: nothing,
        info: nothing,
        debug: nothing,
        warn: nothing,
        assert: nothing,
        error: this.recordError,
      },
      TextEncoder,
    });
    const app = vm.runInContext('globalThis.global = globalThis', context) as typeof globalThis;
    this.app = app;
    this.clock = withGlobal(app).install({ now: Date.now() });
    this.network = new Network(gateway, this.files, (event, value) => this.emit(event, value));
    this.windows = new Windows(system, this.screen, this.clock);
    this.screen.onRendered = () => this.windows.update();

    const answers: Answers = {
      ...systemAnswers,
      ...storageAnswers(),
      ...this.network.answers,
      ...this.files.answers(system, this.network),
      ...animationAnswers(this.clock),
      ...ownAnswers,
    };
    const modules = nativeModules(answers);
    answers['expo.modules'] = modules;
    Object.assign(app, {
      HermesInternal: { hasPromise: () => true },
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: keyof AppModules, get: () => never) => (this.appModules[name] = get),
      __turboModuleProxy: (name: string) => modules[name],
      nativeModuleProxy: modules,
      nativeFabricUIManager: new Proxy(this.screen.manager, {
        get: (own, name) => own[name as keyof typeof own] ?? nothing,
      }),
      expo: modules.expo,
    });
    scriptOf(system).runInContext(context);
    this.appModules.AppRegistry().runApplication('main', { rootTag: 1, initialProps: {} });
  }

  /** Sends the app an event, as native code does. */
  emit(event: string, value?: unknown): void {
    this.appModules.RCTDeviceEventEmitter().emit(event, value);
  }

  /** Lets time pass, and waits for pending responses. */
  async advanceTime(millis: number): Promise<void> {
    for (let end = this.clock.now + millis; this.clock.now < end || !this.network.isIdle;) {
      await this.network.waitForResponses();
      await this.clock.tickAsync(FRAME);
      this.onFrame();
    }
  }

  async texts(): Promise<string[]> {
    await this.advanceTime(PAUSE);
    return this.screen.texts();
  }

  /** Touches the view with this text or label, once it is there. */
  async press(name: string): Promise<void> {
    this.touch(await this.find(name));
  }

  touch(view: View): void {
    const touch = { identifier: 0, target: view.tag, pageX: 100, pageY: 100, timestamp: this.clock.now };
    this.screen.sendEvent(view, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
    this.screen.sendEvent(view, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
  }

  /** Presses Android's back button. If a modal is open, only the modal gets the press. */
  back(): void {
    const window = this.windows.foremost;
    if (window) this.screen.sendEvent(window, 'topRequestClose');
    else this.emit('hardwareBackPress');
  }

  /** Fills in the field with this placeholder or label. It keeps the focus, even when something else is pressed. */
  async fill(name: string, text: string): Promise<View> {
    const field = await this.find(name);
    this.screen.sendEvent(field, 'topFocus');
    this.screen.sendEvent(field, 'topChange', { text, eventCount: 1 });
    return field;
  }

  /** Fills in the field, then takes the focus away from it. */
  async type(name: string, text: string): Promise<void> {
    this.screen.sendEvent(await this.fill(name, text), 'topBlur');
  }

  /** Signs in from the login screen, as on a first start, then waits for the text `first`, by default the home tabs. */
  async signIn({ mobile = '13800000001', first = '我的' } = {}): Promise<void> {
    await this.press('同意');
    await this.press('同意注册协议及隐私政策');
    await this.type('请输入手机号', mobile);
    await this.type('请输入图形验证码', '2468');
    await this.press('获取验证码');
    await this.type('请输入验证码', '123456');
    await this.press('登录');
    await this.find(first);
  }

  /** Waits for the view with this text or label, and fails if it doesn't appear for several seconds. */
  async find(name: string) {
    for (let tries = 0; tries < 20; tries++) {
      await this.advanceTime(PAUSE);
      const view = this.screen.find(name);
      if (view) return view;
    }
    throw new Error(`"${name}" is not on the screen: ${this.screen.texts().join(' | ')}`);
  }

  private readonly recordError = (...values: unknown[]): void => {
    const text = values.map(textOf).join(' ');
    if (!REFUSAL.test(text)) this.errors.push(text);
  };
}
