import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import type { InfoCardButton } from '@/kit/InfoCard/CardFooter';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { hasTimesheets, type OperatedDevice, operatedDeviceRows, workStatusColor } from './operators';

interface OperatorEquipManageCardProps {
  dataSource?: OperatedDevice;
  operatorId?: string;
  onPress?: () => void;
}

/** A device that an operator works on, with a button that opens the timesheets. */
export function OperatorEquipManageCard({
  dataSource: device = {},
  operatorId,
  onPress,
}: OperatorEquipManageCardProps) {
  const { workBaseInfoId, entryTime, leaseBeginTime } = device;
  const timesheets: InfoCardButton = {
    title: '查看明细',
    theme: 'tertiary',
    onPress: () =>
      $navigate('DeskScheduleDetails', { operatorId, workBaseInfoId, entryTime, leaseBeginTime }),
  };
  return (
    <InfoCard
      horizontalLayout
      showSolidLine
      onPress={onPress}
      header={{
        image: 'operater_list_icon',
        title: device.projectName,
        titleNumberOfLines: 2,
        subTitle: device.deliveryPlace,
        subTitleStyle: styles.place,
        status: {
          name: device.workOrderDeviceStatusDesc,
          color: workStatusColor(device.workOrderDeviceStatus),
        },
      }}
      showSolidLineStyle={styles.line}
      content={operatedDeviceRows(device)}
      contentLabelStyle={styles.text}
      contentValueStyle={styles.text}
      contentStyle={styles.rows}
      footer={hasTimesheets(device) ? [timesheets] : undefined}
      footerStyle={styles.footer}
    />
  );
}

const styles = StyleSheet.create({
  place: { color: '#333333' },
  line: { height: 1, marginLeft: px2dp(64), marginRight: px2dp(12) },
  rows: { paddingLeft: px2dp(64), gap: px2dp(4) },
  text: { color: color.text_secondary, fontSize: FontSize.fs_13 },
  footer: { marginTop: px2dp(8), paddingTop: 0 },
});
