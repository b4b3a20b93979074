/**
 * Every screen with its parameters. Declare a screen next to its component:
 *
 *   declare module '@/services/screens' {
 *     interface Screens { ClueDetails: { id: string } }
 *   }
 *
 * Screens without parameters declare `undefined`. `$navigate`, the other functions that open screens, and `useParams`
 * take their types from here.
 */
export interface Screens {
  InitScreen: undefined;
  Login: undefined;
  /** The home tabs. */
  Tab: undefined;
  /** Opens instead of any screen that this version doesn't have. */
  Unavailable: undefined;
}

export type ScreenName = keyof Screens;

/** The screens from the route tables of the features. */
export type FeatureScreen = Exclude<ScreenName, 'InitScreen' | 'Login' | 'Tab' | 'Unavailable'>;

/**
 * The arguments after the name of a screen that is opened. For an unknown name, TypeScript infers the union of all
 * names. The parameters are optional then, so that it reports the name as the error.
 */
type ScreenParams<Name extends ScreenName> = ScreenName extends Name
  ? [params?: object]
  : Partial<Screens[Name]> extends Screens[Name]
    ? [params?: Screens[Name]]
    : [params: Screens[Name]];

export type OpenScreen = <Name extends ScreenName>(name: Name, ...params: ScreenParams<Name>) => void;
