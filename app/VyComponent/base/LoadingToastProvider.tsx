import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Notices } from './Notices';
import { secondTap } from './secondTap';

/** Fills the app's root and each modal window: toasts and the loading overlay lie above everything inside. */
export function LoadingToastProvider({ isApart, children }: { isApart?: boolean; children: ReactNode }) {
  return (
    <View style={styles.window} onStartShouldSetResponderCapture={secondTap.note}>
      {children}
      <Notices isApart={isApart} />
    </View>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
