import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { noClickThrough } from '@/platform/noClickThrough';
import { Notices, type NoticesProps } from './Notices';
import { doubleTapGuard } from './doubleTapGuard';

/** Wraps the app's root and the content of each modal window. Shows toasts and the loading overlay above it. */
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
