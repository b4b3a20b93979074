import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useNativeDriver } from '@/platform/nativeDriver';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { Node } from './Node';

interface ToggleProps {
  value?: unknown;
  trueValue?: unknown;
  falseValue?: unknown;
  label?: string;
  onChange?: (change: { value: unknown; label: string }) => void;
}

export function Toggle({
  value,
  trueValue = true,
  falseValue = false,
  label = 'Label',
  onChange,
}: ToggleProps) {
  const on = value === trueValue;
  const [place] = useState(() => new Animated.Value(on ? 20 : 0));
  useEffect(() => {
    Animated.timing(place, { toValue: on ? 20 : 0, duration: 300, useNativeDriver }).start();
  }, [on, place]);

  return (
    <View style={styles.row}>
      <Node style={styles.label}>{label}</Node>
      <VyTouch
        accessibilityRole="switch"
        accessibilityLabel={label}
        aria-checked={on}
        activeOpacity={0.8}
        style={[styles.track, on && styles.on]}
        onPress={() => onChange?.({ value: on ? falseValue : trueValue, label })}
      >
        <Animated.View style={[styles.knob, { transform: [{ translateX: place }] }]} />
      </VyTouch>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  label: { marginRight: 16, fontSize: 16, lineHeight: 24, color: '#B3B3B3' },
  track: { width: 51, height: 31, borderRadius: 31, backgroundColor: '#E8E8E8' },
  on: { backgroundColor: '#34C759' },
  knob: { width: 29, height: 29, margin: 1, borderRadius: 29, backgroundColor: '#fff' },
});
