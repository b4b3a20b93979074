import { type ComponentRef, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyHomeIndicatorPlaceholder } from '@/VyComponent/base/VyHomeIndicatorPlaceholder';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { sections } from './sections';

declare module '@/services/screens' {
  interface Screens {
    Gallery: undefined;
  }
}

/** Shows every component of the app in its various states, for developers. */
export function Gallery() {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const tops = useRef<Record<string, number>>({});
  const show = (name: string) => scroll.current?.scrollTo({ y: tops.current[name], animated: true });

  return (
    <View style={styles.screen}>
      <VyTitleBar title="组件" />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.index}>
        <View style={styles.names}>
          {Object.keys(sections).map(name => (
            <VyTouch key={name} style={styles.chip} onPress={() => show(name)}>
              <VyText selectable={false} style={styles.chipText}>
                {name}
              </VyText>
            </VyTouch>
          ))}
        </View>
      </ScrollView>
      <ScrollView ref={scroll} style={styles.page}>
        {Object.entries(sections).map(([name, Section]) => (
          <View
            key={name}
            style={styles.section}
            onLayout={({ nativeEvent }) => (tops.current[name] = nativeEvent.layout.y - px2dp(10))}
          >
            <VyText style={styles.title} accessibilityRole="header">
              {name}
            </VyText>
            <Section />
          </View>
        ))}
        <VyHomeIndicatorPlaceholder height={px2dp(20)} style={styles.end} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.bg_secondary },
  index: { flexGrow: 0, backgroundColor: 'white' },
  names: { flexDirection: 'row', gap: px2dp(8), paddingHorizontal: px2dp(12), paddingBottom: px2dp(10) },
  chip: {
    paddingHorizontal: px2dp(10),
    paddingVertical: px2dp(4),
    borderRadius: px2dp(12),
    backgroundColor: color.bg_secondary,
  },
  chipText: { fontSize: FontSize.fs_12, color: color.text_secondary },
  page: { flex: 1 },
  section: {
    marginTop: px2dp(10),
    padding: px2dp(14),
    paddingHorizontal: px2dp(24),
    backgroundColor: 'white',
  },
  title: { fontSize: FontSize.fs_16, fontWeight: '600' },
  end: { backgroundColor: 'transparent' },
});
