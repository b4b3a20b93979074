import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadState } from '@/kit/screen/LoadState';
import type { useRequest } from '@/kit/screen/useRequest';
import { Placeholder } from '@/VyComponent/base/list/Placeholder';
import { px2dp } from '@/VyComponent/base/metrics';
import { DelayedSpinner } from '@/VyComponent/base/DelayedSpinner';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyHomeIndicatorPlaceholder } from '@/VyComponent/base/VyHomeIndicatorPlaceholder';
import { VyScroll } from '@/VyComponent/base/VyScroll';
import { VyText } from '@/VyComponent/base/VyText';

export interface GroupedDevicesProps<Group> {
  request: ReturnType<typeof useRequest<Group[]>>;
  /** The totals above the groups, such as `[2, '辆物流车'], [3, '台设备']`. */
  count?: (groups: Group[]) => [number, string][];
  card: (group: Group) => ReactNode;
  /** A bar below the groups, with buttons for the ticked devices. */
  bar?: ReactNode;
}

/** The devices of an application or a notice in one state, grouped by vehicle or by model. */
export function GroupedDevices<Group>({ request, count, card, bar }: GroupedDevicesProps<Group>) {
  const { data: groups, loading } = request;
  if (!groups) return <LoadState request={request} />;
  return (
    <View style={styles.page}>
      {count && (
        <VyText selectable={false} style={styles.counts}>
          共
          {count(groups).map(([number, what], index) => (
            <Fragment key={what}>
              {index > 0 && '、'}
              <VyText style={styles.number}>{`\u00a0${number}\u00a0`}</VyText>
              {what}
            </Fragment>
          ))}
        </VyText>
      )}
      {groups.length > 0 ? (
        <VyScroll contentContainerStyle={styles.groups}>
          {groups.map((group, index) => (
            <Fragment key={index}>{card(group)}</Fragment>
          ))}
        </VyScroll>
      ) : (
        <Placeholder icon="empty" text="暂无数据" />
      )}
      {loading && <DelayedSpinner style={styles.reloading} />}
      {groups.length > 0 && (bar || <VyHomeIndicatorPlaceholder />)}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  counts: { paddingTop: px2dp(12), paddingLeft: px2dp(12), fontSize: FontSize.fs_12 },
  number: { color: color.red, fontSize: FontSize.fs_12 },
  groups: { gap: px2dp(8), paddingVertical: px2dp(8) },
  reloading: { position: 'absolute', top: px2dp(8), alignSelf: 'center' },
});
