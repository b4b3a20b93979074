import { StyleSheet } from 'react-native';
import { colorBy } from '@/kit/display/colorBy';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { transferredTag } from '@/modules/component/order/transferred';
import type { SideName } from '@/modules/component/party/PARTIES';
import { changeTimeShowStr } from '@/services/dates';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { workerRow } from './workerRow';
import { statusOnSide } from './sheetSides';
import type { WorkOrder } from './WorkOrder';

const statusColor = colorBy({
  brown: ['WAIT_CHECK', 'WAIT_CONFIRM'],
  blush_o: ['REJECT'],
  green: ['CONFIRMED'],
});

/** A shift sheet in the list of the customers or of the merchants. */
export function WorkOrderCard({ sheet, type }: { sheet: WorkOrder; type: SideName }) {
  const { status, statusText } = statusOnSide(sheet, type);
  const { workOrderId, rejectReason } = sheet;
  return (
    <InfoCard
      horizontalLayout
      showSolidLine
      labelWidth="130px"
      onPress={() => $navigate('WorkOrderDetails', { workOrderId, type })}
      header={{
        image: 'workbench_work_order',
        title: sheet.projectName,
        titleNumberOfLines: 2,
        subTitle: `施工日期：${sheet.workDate || '-'}`,
        status: { name: statusText, color: statusColor(status) },
        label: [transferredTag(sheet)],
        labelColor: 'blue',
      }}
      content={[
        { ...workerRow('操作手：', sheet), wholeLine: true },
        { name: '操作设备：', value: sheet.deviceName },
        { name: '二维码ID：', value: sheet.qrCode },
        { name: '设备编号：', value: sheet.serialNumber },
        { name: '今日总工作时长：', value: changeTimeShowStr(sheet.workDurationInput) },
        { name: '其中夜间工作时长：', value: changeTimeShowStr(sheet.nightWorkDurationInput) },
        {
          name: '驳回原因：',
          value: rejectReason,
          visible: !!rejectReason,
          renderValue: (reason: string) => <VyText style={styles.reason}>{reason}</VyText>,
        },
      ]}
      contentStyle={styles.rows}
      onPressTextValueStyle={styles.link}
    />
  );
}

const styles = StyleSheet.create({
  rows: { gap: px2dp(4) },
  link: { color: color.pdf_blue },
  reason: { color: color.red },
});
