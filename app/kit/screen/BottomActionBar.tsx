import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { userStore } from '@/stores/userStore';
import type { ButtonSize } from '@/VyComponent/base/ButtonStyle';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyButton, type VyButtonProps } from '@/VyComponent/base/VyButton';
import { VyHomeIndicatorPlaceholder } from '@/VyComponent/base/VyHomeIndicatorPlaceholder';

type Press = VyButtonProps['onPress'];
type LoadingPress = VyButtonProps['onPressLoading'];

export interface BottomActionBarProps {
  title?: string;
  onPress?: Press;
  onPressLoading?: LoadingPress;
  /** The button shows only to users who hold this permission code. */
  code?: string;
  disabled?: boolean;
  subTitle?: ReactNode;
  subOnPress?: Press;
  onSubPressLoading?: LoadingPress;
  subCode?: string;
  subDisabled?: boolean;
  /** Size of the buttons when there are two. */
  size?: ButtonSize;
  style?: StyleProp<ViewStyle>;
  /** Keeps an empty strip above the bar. */
  gradients?: boolean;
}

const isOffered = (code?: string, ...handlers: unknown[]) =>
  handlers.some(Boolean) && (code === undefined || userStore.checkAuthority(code));

/** The bar at the bottom of a screen. It leaves out buttons without a handler or permission. */
export const BottomActionBar = observer(function BottomActionBar({
  title = '保存',
  onPress,
  onPressLoading,
  code,
  disabled,
  subTitle = '取消',
  subOnPress,
  onSubPressLoading,
  subCode,
  subDisabled,
  size = 'small',
  style,
  gradients = true,
}: BottomActionBarProps) {
  const main = isOffered(code, onPress, onPressLoading);
  const sub = isOffered(subCode, subOnPress, onSubPressLoading);
  if (!main && !sub) return null;

  const both = main && sub;
  const buttonSize = both ? size : 'large';
  return (
    <>
      {gradients && <View style={styles.strip} />}
      <View style={[both ? styles.row : styles.single, style]}>
        {sub && (
          <VyButton
            theme={both ? 'secondary' : 'tertiary'}
            size={buttonSize}
            style={styles.button}
            onPress={subOnPress}
            onPressLoading={onSubPressLoading}
            disabled={subDisabled}
            {...(typeof subTitle === 'string' ? { title: subTitle } : { children: subTitle })}
          />
        )}
        {main && (
          <VyButton
            title={title}
            size={buttonSize}
            style={styles.button}
            onPress={onPress}
            onPressLoading={onPressLoading}
            disabled={disabled}
          />
        )}
      </View>
      <VyHomeIndicatorPlaceholder style={[styles.ground, style]} />
    </>
  );
});

const ground = { backgroundColor: 'white' };

const styles = StyleSheet.create({
  ground,
  strip: { height: 5 },
  row: {
    ...ground,
    height: px2dp(52),
    paddingHorizontal: px2dp(15),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: px2dp(8),
  },
  // Lets two buttons fit on a folded phone.
  button: { flexShrink: 1 },
  single: {
    ...ground,
    height: px2dp(60),
    // Fixed, like the width of a large button, which therefore only shrinks on the narrowest phones.
    paddingHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
