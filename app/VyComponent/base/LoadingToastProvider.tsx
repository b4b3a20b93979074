import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { noClickThrough } from '@/platform/noClickThrough';
import { Notices, type NoticesProps } from './Notices';
import { doubleTapGuard } from './doubleTapGuard';

/** Fills the app's root and each modal window: toasts and the loading overlay lie above everything inside. */
export function LoadingToastProvider({ children, ...window }: NoticesProps & { children: ReactNode }) {
  return (
    <View
      style={styles.window}
      onStartShouldSetResponderCapture={doubleTapGuard.recordTouch}
      {...noClickThrough}
    >
      {children}
      <Notices {...window} />
    </View>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
