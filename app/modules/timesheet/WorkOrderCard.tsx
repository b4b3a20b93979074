import { StyleSheet } from 'react-native';
import { colorBy } from '@/kit/display/colorBy';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { transferredTag } from '@/modules/component/order/transferred';
import type { SideName } from '@/modules/component/party/PARTIES';
import { changeTimeShowStr } from '@/services/dates';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { operatorContactRow } from './operatorContactRow';
import { statusOnSide } from './timesheetSides';
import type { WorkOrder } from './WorkOrder';

const statusColor = colorBy({
  brown: ['WAIT_CHECK', 'WAIT_CONFIRM'],
  blush_o: ['REJECT'],
  green: ['CONFIRMED'],
});

/** A timesheet in the list of the customers or of the merchants. */
export function WorkOrderCard({ timesheet, type }: { timesheet: WorkOrder; type: SideName }) {
  const { status, statusText } = statusOnSide(timesheet, type);
  const { workOrderId, rejectReason } = timesheet;
  return (
    <InfoCard
      horizontalLayout
      showSolidLine
      labelWidth="130px"
      onPress={() => $navigate('WorkOrderDetails', { workOrderId, type })}
      header={{
        image: 'workbench_work_order',
        title: timesheet.projectName,
        titleNumberOfLines: 2,
        subTitle: `施工日期：${timesheet.workDate || '-'}`,
        status: { name: statusText, color: statusColor(status) },
        label: [transferredTag(timesheet)],
        labelColor: 'blue',
      }}
      content={[
        { ...operatorContactRow('操作手：', timesheet), wholeLine: true },
        { name: '操作设备：', value: timesheet.deviceName },
        { name: '二维码ID：', value: timesheet.qrCode },
        { name: '设备编号：', value: timesheet.serialNumber },
        { name: '今日总工作时长：', value: changeTimeShowStr(timesheet.workDurationInput) },
        { name: '其中夜间工作时长：', value: changeTimeShowStr(timesheet.nightWorkDurationInput) },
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
