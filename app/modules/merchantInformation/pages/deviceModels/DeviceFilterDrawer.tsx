import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { useServerList } from '@/form/choosers/useServerList';
import { useStateFrom } from '@/form/choosers/useStateFrom';
import { RadioTagGroup } from '@/form/choosers/RadioTagGroup';
import type { QueryFields } from '@/kit/filters/QueryFilter';
import { px2dp } from '@/VyComponent/base/metrics';
import { Overlay } from '@/VyComponent/base/Overlay';
import { color } from '@/VyComponent/base/theme';
import { endTyping } from '@/VyComponent/base/typing';
import { VyButton } from '@/VyComponent/base/VyButton';
import { VyHomeIndicatorPlaceholder } from '@/VyComponent/base/VyHomeIndicatorPlaceholder';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyScroll } from '@/VyComponent/base/VyScroll';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import {
  type ChosenDevices,
  type DeviceFilter,
  filterQuery,
  hasActiveFilters,
  LEASE_MODES,
  NO_FILTER,
  PRICE_TYPES,
} from './deviceFilter';
import { MinMaxInput } from './MinMaxInput';
import { NO_RANGE } from './range';

interface DeviceFilterDrawerProps {
  chosen: ChosenDevices;
  visible: boolean;
  onVisible: (visible: boolean) => void;
  onChange: (fields: QueryFields) => void;
}

interface DeviceParam {
  id: string;
  name: string;
  unit?: string;
}

/** The button 筛选 with its drawer, which filters devices by parameters, lease mode and price. */
export function DeviceFilterDrawer({ chosen, visible, onVisible, onChange }: DeviceFilterDrawerProps) {
  const categoryId = chosen.category?.at(-1);
  const [filter, setFilter] = useState(NO_FILTER);
  // Another category has other parameters.
  const [ranges, setRanges] = useStateFrom(categoryId, () => NO_FILTER.ranges);
  /** Counts resets. Used as a key, it remounts the tags, which keep their choice themselves. */
  const [resets, setResets] = useState(0);
  const entered = useRef(filter);
  entered.current = { ...filter, ranges };
  const { list: params = [] } = useServerList<DeviceParam>(categoryId ? api.devices.deviceModel : undefined, {
    categoryId,
  });

  const change = (fields: Partial<DeviceFilter>) => setFilter(former => ({ ...former, ...fields }));
  const priceType = PRICE_TYPES.find(({ value }) => value === filter.timeType);
  const close = async () => {
    // On phones, a press doesn't blur the input, and a range is only corrected on blur.
    await endTyping();
    onVisible(false);
  };
  const reset = () => {
    setFilter({ ...NO_FILTER, price: NO_RANGE });
    setRanges({});
    setResets(resets + 1);
  };
  const apply = async () => {
    await close();
    onChange(filterQuery(entered.current));
  };

  return (
    <>
      <VyTouch style={styles.opener} onPress={() => onVisible(true)}>
        <VyText selectable={false} style={hasActiveFilters(chosen) && styles.lit}>
          筛选
        </VyText>
        <VyImageView name="option_icon_filter" style={styles.icon} />
      </VyTouch>
      <Overlay
        visible={visible}
        animation="side"
        animatesOut
        label="筛选"
        style={styles.place}
        onPressMask={close}
        onRequestClose={close}
      >
        <View style={styles.drawer}>
          <VyTitleBar type="ONLY_SAFE_VIEW" />
          <VyScroll key={resets} style={styles.body} contentContainerStyle={styles.content}>
            {params.map(({ id, name, unit }) => (
              <MinMaxInput
                key={id}
                title={name}
                unit={unit}
                value={ranges[id] ?? NO_RANGE}
                onChange={range => setRanges(former => ({ ...former, [id]: range }))}
              />
            ))}
            <RadioTagGroup
              title="租赁模式"
              data={LEASE_MODES}
              defaultValue={LEASE_MODES.filter(({ value }) => value === filter.leaseMode)}
              disableCancel={false}
              style={styles.group}
              onChange={({ value }) => change({ leaseMode: value })}
            />
            <RadioTagGroup
              title="租赁单价"
              data={PRICE_TYPES}
              defaultValue={PRICE_TYPES.filter(({ value }) => value === filter.timeType)}
              disableCancel={false}
              style={styles.group}
              onChange={({ value }) => change({ timeType: value })}
            />
            {priceType && (
              <MinMaxInput
                unit={priceType.unit}
                value={{ ...NO_RANGE, ...filter.price }}
                leftPlaceholder="最低价"
                rightPlaceholder="最高价"
                onChange={price => change({ price })}
              />
            )}
          </VyScroll>
          <View style={styles.buttons}>
            <VyButton size="filter_bottom_button" theme="tertiary" title="重置" onPress={reset} />
            <VyButton size="filter_bottom_button" title="确定" onPress={apply} />
          </View>
          <VyHomeIndicatorPlaceholder />
        </View>
      </Overlay>
    </>
  );
}

const styles = StyleSheet.create({
  opener: { flexDirection: 'row', alignItems: 'center', gap: px2dp(4), paddingVertical: px2dp(5) },
  lit: { color: color.red },
  icon: { width: px2dp(14), height: px2dp(14) },
  place: { alignItems: 'flex-end' },
  drawer: {
    flex: 1,
    width: '90%',
    overflow: 'hidden',
    borderTopLeftRadius: px2dp(16),
    borderBottomLeftRadius: px2dp(16),
    backgroundColor: color.white,
  },
  body: { flex: 1 },
  content: { paddingHorizontal: px2dp(16), paddingBottom: px2dp(24) },
  group: { marginTop: px2dp(16) },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    paddingVertical: px2dp(12),
    borderTopWidth: 1,
    borderTopColor: color.line_tertiary,
  },
});
