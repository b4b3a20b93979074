import { NavigationContext, useFocusEffect } from '@react-navigation/native';
import { type EffectCallback, useContext } from 'react';

/** Runs an effect while the screen around it is in front; outside of any screen there is nothing to run. */
export function WhileFocused({ run }: { run: EffectCallback }) {
  return useContext(NavigationContext) ? <InScreen run={run} /> : null;
}

function InScreen({ run }: { run: EffectCallback }) {
  useFocusEffect(run);
  return null;
}
