import { useEffect, useRef } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { px2dp } from '../../base/metrics';
import { FontSize } from '../../base/theme';
import { VyText } from '../../base/VyText';

export interface RegionTabStyle {
  content?: StyleProp<ViewStyle>;
  text?: StyleProp<TextStyle>;
  /** The line under the active tab. */
  line?: StyleProp<ViewStyle>;
}

interface RegionTabBarProps {
  tabs: readonly string[];
  active: number;
  activeColor: string;
  tabStyle?: RegionTabStyle;
  onPress: (index: number) => void;
}

/** The tabs of the levels: those chosen so far, and the next one. */
export function RegionTabBar({ tabs, active, activeColor, tabStyle, onPress }: RegionTabBarProps) {
  const scroll = useRef<ScrollView>(null);
  useEffect(() => {
    if (active > 1) scroll.current?.scrollToEnd();
    else scroll.current?.scrollTo({ x: 0 });
  }, [active]);

  return (
    <ScrollView
      ref={scroll}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={[styles.bar, tabStyle?.content]}
    >
      {tabs.map((tab, index) => {
        const isActive = index === active;
        return (
          <TouchableOpacity
            key={index}
            accessibilityRole="tab"
            accessibilityState={{ selected: isActive }}
            activeOpacity={0.9}
            style={styles.tab}
            onPress={() => onPress(index)}
          >
            <VyText
              selectable={false}
              style={[styles.text, tabStyle?.text, isActive && { color: activeColor }]}
            >
              {tab}
            </VyText>
            {isActive && <View style={[styles.line, { backgroundColor: activeColor }, tabStyle?.line]} />}
          </TouchableOpacity>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  bar: { height: px2dp(40), flexGrow: 0, borderBottomWidth: 1, borderBottomColor: '#EEE' },
  tab: { height: '100%', marginHorizontal: px2dp(32), justifyContent: 'center' },
  text: { fontSize: FontSize.fs_16, color: '#252426' },
  line: { position: 'absolute', bottom: 0, width: '100%', height: 2 },
});
