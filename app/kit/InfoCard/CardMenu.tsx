import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { permitted } from '@/stores/permitted';
import { px2dp } from '@/VyComponent/base/metrics';
import type { MenuOption } from '@/VyComponent/base/OptionMenu';
import { PopoverMenu } from '../display/PopoverMenu';

export interface CardOption extends MenuOption {
  /** The permission that the user needs. */
  code?: string;
}

/** The three dots of a card, which open a menu of the actions that the user has permission for. */
export const CardMenu = observer(function CardMenu({ options }: { options: readonly CardOption[] }) {
  const allowed = permitted(options);
  if (allowed.length === 0) return null;
  return (
    <View style={styles.menu}>
      <PopoverMenu options={allowed} />
    </View>
  );
});

const styles = StyleSheet.create({ menu: { marginLeft: px2dp(8) } });
