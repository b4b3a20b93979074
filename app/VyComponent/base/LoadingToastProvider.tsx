import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Notices } from './Notices';
import { secondTap } from './secondTap';

/** Fills the app's root and each modal window: toasts and the loading overlay lie above everything inside. */
export function LoadingToastProvider({ children }: { children: ReactNode }) {
  return (
    <View style={styles.window} onStartShouldSetResponderCapture={secondTap.note}>
      {children}
      <Notices />
    </View>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
