import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackHandler } from '@/modules/component/screen/useBackHandler';
import { start } from '@/services/start/startup';

/** Stands behind the splash screen while the app finds out where to go. */
export function InitScreen() {
  useBackHandler();
  useEffect(() => void start(), []);
  return <View style={styles.screen} />;
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: 'white' } });
