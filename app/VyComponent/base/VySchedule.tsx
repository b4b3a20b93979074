import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { px2dp } from './metrics';
import { VyText } from './VyText';

export interface ScheduleStep {
  /** Shown instead of `title` if it isn't empty. */
  expressDesc?: string;
  title?: string;
  time?: string;
  content?: string | string[];
  complete?: boolean;
}

interface VyScheduleProps<Step extends ScheduleStep> {
  data?: Step[];
  onSelect?: (step: Step, index: number) => void;
  allComplete?: boolean;
  /** Highlights no step at all. */
  noColor?: boolean;
}

const RED = '#E60012';

/** A timeline, newest step first. */
export function VySchedule<Step extends ScheduleStep>({
  data = [],
  onSelect,
  allComplete = false,
  noColor = false,
}: VyScheduleProps<Step>) {
  return (
    <ScrollView style={styles.list}>
      {data.map((step, index) => {
        const lit = !noColor && (index === 0 || allComplete || step.complete === true);
        const text = [styles.text, lit && styles.lit];
        const line = { borderColor: lit ? RED : '#999' };
        const content = [step.content ?? []].flat().filter(Boolean);
        return (
          <TouchableOpacity
            key={index}
            disabled={!onSelect}
            onPress={() => onSelect?.(step, index)}
            style={[styles.step, index === 0 && styles.first]}
          >
            <View style={styles.rail}>
              <View style={[styles.dot, line]} />
              {index < data.length - 1 && <View style={[styles.line, line]} />}
            </View>
            <View style={styles.words}>
              <VyText style={[text, styles.title]}>{step.expressDesc || step.title}</VyText>
              <VyText style={[text, styles.below]}>{step.time}</VyText>
              {content.length > 0 && (
                <View style={styles.content}>
                  {content.map((words, line) => (
                    <VyText key={line} style={[styles.text, styles.below]}>
                      {words}
                    </VyText>
                  ))}
                </View>
              )}
            </View>
          </TouchableOpacity>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { marginTop: px2dp(10), marginBottom: px2dp(70) },
  step: { flexDirection: 'row', alignItems: 'flex-start' },
  first: { marginTop: 16 },
  rail: { width: 46, alignItems: 'center', alignSelf: 'stretch' },
  dot: { width: 16, height: 16, borderRadius: 16, borderWidth: 4, backgroundColor: '#fff' },
  line: { flex: 1, marginVertical: 3, borderLeftWidth: 2 },
  words: { flex: 1, paddingBottom: 32 },
  text: { fontSize: 12, color: '#666' },
  lit: { color: RED },
  title: { fontWeight: '700', marginTop: -6 },
  below: { marginTop: 4 },
  content: { marginTop: 4 },
});
