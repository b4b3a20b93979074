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

/** How long nothing may happen before a user goes on. */
const PAUSE = 400;

/** The server's "no", which the user is told. */
const REFUSAL = /fetch response error: 200/;

/** An error with the place in the bundle where it came up. */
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

/** The globals that the app gives itself. */
type AppGlobals = Pick<typeof globalThis, '$navigate' | '$push' | '$goBack' | '$reset' | '$alert'>;

const nothing = () => undefined;

/**
 * A phone without a phone: the production bundle of Android or iOS, in Node. All code in JavaScript is real, React
 * Native's own half included, and so are the requests. Native code is played.
 *
 * Its time passes only while a journey waits for it, and stands still while a reply is under way.
 */
export class Phone {
  readonly files = new Files();
  readonly screen = new Screen();
  readonly network: Network;
  readonly windows: Windows;
  /** The app's own globals. */
  readonly app: AppGlobals;
  /** What the app complained about. A journey fails by it. */
  readonly errors: string[] = [];
  /** Hears of each picture. */
  onFrame = (): void => undefined;
  private readonly clock: Clock;
  private readonly appModules = {} as AppModules;

  /** Turns on a phone on which the app was just installed. `ownAnswers` are those that a journey needs. */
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

  /** Tells the app what native code reports by itself. */
  emit(event: string, value?: unknown): void {
    this.appModules.RCTDeviceEventEmitter().emit(event, value);
  }

  /** Lets time go by. */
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

  /** Touches what has this text or label. */
  async press(name: string): Promise<void> {
    this.touch(await this.find(name));
  }

  touch(view: View): void {
    const touch = { identifier: 0, target: view.tag, pageX: 100, pageY: 100, timestamp: this.clock.now };
    this.screen.sendEvent(view, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
    this.screen.sendEvent(view, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
  }

  /** Presses Android's back button, which a window keeps from everybody else. */
  back(): void {
    const window = this.windows.foremost;
    if (window) this.screen.sendEvent(window, 'topRequestClose');
    else this.emit('hardwareBackPress');
  }

  /** Fills in the field with this placeholder or label. The cursor stays in it, whatever is pressed next. */
  async fill(name: string, text: string): Promise<View> {
    const field = await this.find(name);
    this.screen.sendEvent(field, 'topFocus');
    this.screen.sendEvent(field, 'topChange', { text, eventCount: 1 });
    return field;
  }

  /** Fills in the field, and leaves it. */
  async type(name: string, text: string): Promise<void> {
    this.screen.sendEvent(await this.fill(name, text), 'topBlur');
  }

  /** Signs in from the login screen, as on a first start. Then comes the home, unless there is something else to see. */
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

  /** Waits for what has this text or label, as a user would, though not for ever. */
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
