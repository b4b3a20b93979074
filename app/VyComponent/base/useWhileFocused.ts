import { NavigationContext, useFocusEffect } from '@react-navigation/native';
import { type EffectCallback, useContext } from 'react';

const useNothing = () => undefined;

/** Runs an effect while the surrounding screen is in front. Outside of screens, as in some dialogs, it does nothing. */
export function useWhileFocused(run: EffectCallback): void {
  // A component never moves into or out of a screen, so this is the same hook at every render.
  const useEffectOfScreen = useContext(NavigationContext) ? useFocusEffect : useNothing;
  useEffectOfScreen(run);
}
