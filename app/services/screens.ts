/**
 * Every screen with what it is opened with. A screen declares itself beside its component:
 *
 *   declare module '@/services/screens' {
 *     interface Screens { ClueDetails: { id: string } }
 *   }
 *
 * One that needs nothing says `undefined`. `$navigate` and the other functions that open screens go by this, and
 * `useParams` reads it.
 */
export interface Screens {
  InitScreen: undefined;
  Login: undefined;
  /** The home tabs. */
  Tab: undefined;
  /** Stands in for every screen that this version does not have. */
  Unavailable: undefined;
}

export type ScreenName = keyof Screens;

/** The screens that the features bring by their route tables. */
export type FeatureScreen = Exclude<ScreenName, 'InitScreen' | 'Login' | 'Tab' | 'Unavailable'>;

/**
 * What follows the screen's name when it is opened. Of a name that no screen has, the compiler makes all names: then
 * nothing is asked for, so that it is the name that it complains of.
 */
type ScreenParams<Name extends ScreenName> = ScreenName extends Name
  ? [params?: object]
  : Partial<Screens[Name]> extends Screens[Name]
    ? [params?: Screens[Name]]
    : [params: Screens[Name]];

export type OpenScreen = <Name extends ScreenName>(name: Name, ...params: ScreenParams<Name>) => void;
