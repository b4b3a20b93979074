import { observer } from 'mobx-react-lite';
import { useId, useLayoutEffect } from 'react';
import { ActivityIndicator, StyleSheet, View, type ViewStyle } from 'react-native';
import { loadingState } from '@/services/notices/loading';
import { toastState } from '@/services/notices/toast';
import { ErrorBoundary } from './ErrorBoundary';
import { px2dp } from './metrics';
import { doubleTapGuard, useDoubleTapGuard } from './doubleTapGuard';
import { VyText } from './VyText';
import { windows } from './windows';

export interface NoticesProps {
  /** The id in `windows` of the window that contains these notices. */
  id?: string;
  /** See `windows.open`. */
  ignoresLoading?: boolean;
}

/**
 * Draws the toast, the loading overlay and the elements passed to `windows.addPortal`, all above its siblings. The app's
 * root and each modal window have one, because a modal window covers the rest of the app. The toast shows in the
 * topmost window.
 */
export const Notices = observer(function Notices({ id: given, ignoresLoading }: NoticesProps) {
  const own = useId();
  const id = given ?? own;
  useLayoutEffect(() => {
    windows.open(id, ignoresLoading);
    return () => windows.close(id);
  }, [id, ignoresLoading]);
  useDoubleTapGuard();
  return (
    <>
      {windows.portals
        .filter(portal => portal.window === id)
        .map(portal => (
          <ErrorBoundary key={portal.id} onFailed={() => $toast('页面出错了')}>
            {portal.element}
          </ErrorBoundary>
        ))}
      {windows.loadingWindow === id && <Loading isCovered={windows.top !== id} />}
      {windows.top === id && <Shown />}
    </>
  );
});

/** Blocks presses even while another window covers this one, as that window may be about to close. */
const Loading = observer(function Loading({ isCovered }: { isCovered: boolean }) {
  const { active, visible, title } = loadingState;
  if (!active && !visible) return null;
  if (!visible || isCovered) return <View style={styles.layer} testID="busy" />;
  return <Spinner title={title} />;
});

const Spinner = ({ title, style }: { title: string; style?: ViewStyle }) => (
  <View style={[styles.layer, style]} accessible accessibilityRole="progressbar">
    <View style={styles.loading}>
      <ActivityIndicator size="large" color="white" />
      <VyText style={styles.loadingText}>{title}...</VyText>
    </View>
  </View>
);

const Shown = observer(function Shown() {
  const { shown } = toastState;
  const { visible, isFetching } = loadingState;
  const { blockedSpot } = doubleTapGuard;
  return (
    <>
      {blockedSpot && (
        <View
          style={[
            styles.finger,
            { right: blockedSpot.fromRight - FINGER / 2, top: blockedSpot.y - FINGER / 2 },
          ]}
          testID="finger"
        />
      )}
      {isFetching && !visible && <Spinner title="loading" style={styles.through} />}
      {shown && (
        <View style={[styles.layer, styles.through, shown.position === 'top' && styles.top]}>
          <View style={styles.toast} accessible accessibilityRole="alert">
            <VyText style={styles.toastText}>{shown.text}</VyText>
          </View>
        </View>
      )}
    </>
  );
});

const FINGER = px2dp(48);

const styles = StyleSheet.create({
  finger: { position: 'absolute', zIndex: 100, width: FINGER, height: FINGER },
  layer: { ...StyleSheet.absoluteFill, zIndex: 100, alignItems: 'center', justifyContent: 'center' },
  through: { pointerEvents: 'none' },
  top: { justifyContent: 'flex-start', paddingTop: px2dp(100) },
  loading: {
    height: px2dp(120),
    minWidth: px2dp(120),
    paddingHorizontal: px2dp(16),
    borderRadius: px2dp(8),
    backgroundColor: 'rgba(0,0,0,0.4)',
    alignItems: 'center',
    justifyContent: 'center',
  },
  loadingText: {
    marginTop: px2dp(12),
    color: '#fff',
    fontWeight: 'bold',
    fontSize: px2dp(16),
    textAlign: 'center',
  },
  toast: {
    maxWidth: px2dp(300),
    paddingHorizontal: px2dp(16),
    paddingVertical: px2dp(10),
    borderRadius: px2dp(8),
    backgroundColor: 'rgba(0,0,0,0.75)',
  },
  toastText: { color: '#fff', lineHeight: px2dp(20), textAlign: 'center' },
});
