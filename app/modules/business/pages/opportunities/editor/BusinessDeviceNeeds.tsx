import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import type { CustomWidgetProps } from '@/form/fields';
import { IconTextButton } from '@/form/IconTextButton';
import { MarkedPart } from '@/form/custom/MarkedPart';
import { DeviceCard } from '@/modules/component/device/DeviceCard';
import { totalOf } from '@/modules/component/device/deviceLine';
import { EmptyView } from '@/kit/display/EmptyView';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { upsertLine } from './deviceLines';
import type { DeviceLine, OpportunityValues } from './OpportunityValues';
import { ratesOf } from './taxRates';

/** Shows a card for each device that the customer wants. Devices can be added, edited and deleted. */
export function BusinessDeviceNeeds({ field, value, onChange, form }: CustomWidgetProps<DeviceLine[]>) {
  const lines = value ?? [];

  const valuesNow = () => form.getData() as OpportunityValues;

  const loadTaxRates = async () => {
    if (valuesNow().taxRateTable?.length) return;
    form.setData({ taxRateTable: await api.business.getTaxRateList({}) });
  };

  const edit = (line?: DeviceLine) =>
    $navigate('BusinessDeviceAdd', {
      dataSource: line,
      otherDevices: lines.filter(other => other !== line),
      getTaxRateOptionsForLeasingModel: model => ratesOf(valuesNow())(model),
      loadTaxRates,
      onSuccess: device => onChange?.(upsertLine(valuesNow().devices ?? [], device, line?.key)),
    });

  const add = () => {
    const { subject, invoiceType } = valuesNow();
    if (!subject) return $toast('请先选择平台主体');
    if (!invoiceType) return $toast('请先选择开票类型');
    return edit();
  };

  const total = totalOf(lines);
  return (
    <View style={styles.list}>
      {total > 0 && (
        <VyText style={styles.total}>
          总计<VyText style={[styles.total, styles.sum]}>{total}</VyText>台
        </VyText>
      )}
      {lines.map(line => (
        <MarkedPart key={line.key} form={form} field={field} part={line}>
          <DeviceCard
            dataSource={line}
            options={[
              { name: '编辑', icon: 'edit_icon', onPress: () => edit(line) },
              {
                name: '删除',
                icon: 'icon_other_delete',
                onPress: () => onChange?.(lines.filter(other => other !== line)),
              },
            ]}
          />
        </MarkedPart>
      ))}
      {!lines.length && <EmptyView showIcon={false} tip="尚未添加租赁设备~" />}
      <IconTextButton text="添加租赁设备" style={styles.add} onPress={add} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: px2dp(8) },
  total: { fontSize: FontSize.fs_12 },
  sum: { color: color.red },
  add: { borderRadius: px2dp(8) },
});
