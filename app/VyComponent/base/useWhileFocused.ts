import { NavigationContext, useFocusEffect } from '@react-navigation/native';
import { type EffectCallback, useContext } from 'react';

const useNothing = () => undefined;

/** Runs an effect while the screen around it is in front. Dialogs belong to no screen: there is nothing to run. */
export function useWhileFocused(run: EffectCallback): void {
  // What is drawn in a screen stays in it, so this never changes.
  const useEffectOfScreen = useContext(NavigationContext) ? useFocusEffect : useNothing;
  useEffectOfScreen(run);
}
