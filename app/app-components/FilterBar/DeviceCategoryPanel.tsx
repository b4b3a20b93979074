import { isEqual } from 'es-toolkit';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CascadeOptionList } from '@/form/choosers/CascadeOptionList';
import type { FilterNode } from '@/form/filterPanels/filterModel';
import { lineStyle } from '@/form/listStyles';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyButton } from '@/VyComponent/base/VyButton';
import { type CategoryPanelResult, categoryResult } from './categoryResult';

interface DeviceCategoryPanelProps {
  options?: readonly FilterNode[];
  childrenKey?: string;
  itemKey?: string;
  /** False hides the arrows on categories that have others below them. */
  multi?: boolean;
  /** The ids of the chosen category and those above it, the top one first. */
  defaultValue?: readonly unknown[];
  onSubmit: (result: CategoryPanelResult) => void;
}

/** The tree of device categories. The user chooses one, on any level. */
export function DeviceCategoryPanel({
  options = [],
  childrenKey,
  itemKey = 'name',
  multi,
  defaultValue = [],
  onSubmit,
}: DeviceCategoryPanelProps) {
  const [ids, setIds] = useState(defaultValue);
  return (
    <View style={styles.panel}>
      <View style={styles.tree}>
        <CascadeOptionList
          data={options}
          itemKey={itemKey}
          childrenKey={childrenKey}
          open={ids}
          arrows={multi}
          // Pressing the chosen category again deselects it.
          onOpen={next => setIds(isEqual(next, ids) ? ids.slice(0, -1) : next)}
        />
      </View>
      <View style={[styles.buttons, lineStyle.top]}>
        <VyButton size="card_option" theme="tertiary" title="重置" onPress={() => setIds([])} />
        <VyButton
          size="card_option"
          title="确定"
          onPress={() => onSubmit(categoryResult(options, ids, { itemKey, childrenKey }))}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { height: 400, flexShrink: 1 },
  tree: { flex: 1 },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: px2dp(8),
    paddingVertical: px2dp(10),
    paddingRight: px2dp(8),
  },
});
