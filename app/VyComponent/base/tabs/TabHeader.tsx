import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { px2dp } from '../metrics';
import { color } from '../theme';
import { VyGradients } from '../VyGradients';
import { VyImageView } from '../VyImageView';
import { VyText } from '../VyText';
import { RED_GRADIENT } from '../VyTitleBar';
import { VyTouch } from '../VyTouch';

interface TabHeaderProps extends Pick<MaterialTopTabBarProps, 'state' | 'navigation'> {
  isGradients: boolean;
  footer?: ReactNode;
}

/** A header with a back arrow, and the tabs' names as titles. */
export function TabHeader({ state, navigation, isGradients, footer }: TabHeaderProps) {
  const tint = isGradients ? 'white' : color.text_primary;
  return (
    <VyGradients colors={isGradients ? RED_GRADIENT : ['white', 'white']}>
      <View style={styles.row}>
        <VyImageView
          name="nav_bar_back"
          accessibilityLabel="返回"
          onPress={$goBack}
          style={{ ...styles.back, tintColor: tint }}
        />
        <View style={styles.titles} accessibilityRole="tablist">
          {state.routes.map(({ key, name }, index) => {
            const current = index === state.index;
            return (
              <VyTouch
                key={key}
                accessibilityRole="tab"
                accessibilityState={{ selected: current }}
                onPress={() => navigation.navigate(name)}
              >
                <VyText selectable={false} style={[{ color: tint }, current ? styles.current : styles.other]}>
                  {name}
                </VyText>
              </VyTouch>
            );
          })}
        </View>
      </View>
      {footer}
    </VyGradients>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: px2dp(15) },
  back: { width: px2dp(24), height: px2dp(24) },
  titles: {
    flex: 1,
    height: px2dp(46),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    // As wide as the arrow on the other side, which centres the titles.
    paddingRight: px2dp(24),
  },
  current: { fontSize: px2dp(17), fontWeight: '500' },
  other: { fontSize: px2dp(15), opacity: 0.8 },
});
