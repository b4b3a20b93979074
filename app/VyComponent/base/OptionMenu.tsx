import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useWindowSize } from '@/platform/window';
import type { PictureName } from '../common/images/images';
import { ARROW, MENU_RIGHT, MENU_WIDTH, menuPlace, ROW_HEIGHT } from './menuPlace';
import { px2dp } from './metrics';
import { StyleTransformDp, type VyImageStyle } from './styleTransform';
import { VyImageView } from './VyImageView';
import { type AnchorPlace, VyTackLayout } from './VyTackLayout';
import { VyText } from './VyText';
import { VyTouch } from './VyTouch';

export interface MenuOption {
  name: string;
  icon?: PictureName;
  onPress?: () => void;
}

interface OptionMenuProps {
  options: MenuOption[];
  /** Added to the style of the icons, which are 13 × 13 by default. */
  iconStyle?: VyImageStyle;
  /** Called with the entry's position before the entry's own `onPress`. */
  onSelect?: (index: number) => void;
  /** What the user presses to open the menu. */
  children: ReactNode;
}

/** A button that opens a small dark menu of actions. */
export function OptionMenu({ children, ...menu }: OptionMenuProps) {
  return (
    <VyTackLayout
      accessibilityLabel="更多操作"
      content={({ onClose, ...anchor }) => <Menu {...menu} anchor={anchor} onClose={onClose} />}
    >
      {children}
    </VyTackLayout>
  );
}

interface MenuProps extends Omit<OptionMenuProps, 'children'> {
  anchor: AnchorPlace;
  onClose: () => void;
}

function Menu({ options, iconStyle, onSelect, anchor, onClose }: MenuProps) {
  const { width, height } = useWindowSize();
  const names = options.map(({ name }) => name).join();
  const [opened] = useState({ width, names });
  // Folding a phone moves the rows, so the menu could end up beside another record. If the record has changed, other
  // entries would move under the finger.
  useEffect(() => {
    if (width !== opened.width || names !== opened.names) onClose();
  });

  const { above, top, arrowRight } = menuPlace(anchor, options.length, height);
  const arrow = <View style={[styles.arrow, above ? styles.down : styles.up, { marginRight: arrowRight }]} />;
  const choose = (option: MenuOption, index: number) => {
    onClose();
    onSelect?.(index);
    option.onPress?.();
  };

  return (
    <View style={[styles.menu, { top }]}>
      {!above && arrow}
      <View style={styles.box} accessibilityRole="menu">
        {options.map((option, index) => (
          <VyTouch
            key={index}
            accessibilityRole="menuitem"
            hitArea={false}
            style={[styles.row, index < options.length - 1 && styles.line]}
            onPress={() => choose(option, index)}
          >
            {option.icon && (
              <VyImageView name={option.icon} style={[styles.icon, StyleTransformDp(iconStyle)]} />
            )}
            <VyText style={styles.name} numberOfLines={1} selectable={false}>
              {option.name}
            </VyText>
          </VyTouch>
        ))}
      </View>
      {above && arrow}
    </View>
  );
}

const DARK = 'rgba(0,0,0,0.7)';

const styles = StyleSheet.create({
  menu: { position: 'absolute', right: MENU_RIGHT, width: MENU_WIDTH },
  arrow: {
    alignSelf: 'flex-end',
    width: 0,
    height: 0,
    borderLeftWidth: ARROW.width / 2,
    borderRightWidth: ARROW.width / 2,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  up: { borderBottomWidth: ARROW.height, borderBottomColor: DARK },
  down: { borderTopWidth: ARROW.height, borderTopColor: DARK },
  box: { borderRadius: px2dp(4), backgroundColor: DARK },
  row: { height: ROW_HEIGHT, paddingLeft: px2dp(16), flexDirection: 'row', alignItems: 'center' },
  line: { borderBottomWidth: 0.5, borderBottomColor: '#646566' },
  icon: { width: px2dp(13), height: px2dp(13), marginRight: px2dp(6), tintColor: '#ffffff' },
  name: { flex: 1, color: '#ffffff' },
});
