import { StyleSheet } from 'react-native';
import { toList } from '@/api/normalizeReply';
import { RecordSections, type RecordSection } from '@/kit/screen/RecordSections';
import { MachineLines } from '@/modules/component/siteRecord/MachineLines';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import type { Suspension, SuspensionDeviceGroup } from '../Suspension';
import { SuspensionHeaderCard } from '../SuspensionCard';
import type { SuspensionSide } from '../suspensionSides';
import { termRows } from './suspensionRows';

interface SuspensionPageProps<Own extends Suspension> {
  side: SuspensionSide<Own>;
  suspension: Own;
  /** Shown below the devices: the site and related records. */
  sections: readonly RecordSection[];
}

/** The details of a suspension, for customers and merchants alike. */
export function SuspensionPage<Own extends Suspension>({
  side,
  suspension,
  sections,
}: SuspensionPageProps<Own>) {
  const { id } = suspension;
  const devices = toList<SuspensionDeviceGroup>(suspension.devices);
  const { status } = side.headOf(suspension);
  return (
    <RecordSections
      header={<SuspensionHeaderCard side={side} suspension={suspension} />}
      sections={[
        {
          rows: [
            { name: '报停类型', value: suspension.typeDesc },
            {
              name: '已签署协议',
              value: suspension.protocolFiles,
              type: 'pdf',
              visible: status === side.agreed,
            },
            {
              name: side.refusal,
              value: suspension.rejectedReason,
              visible: status === 'REJECT',
              renderValue: (reason: string) => <VyText style={styles.reason}>{reason}</VyText>,
            },
          ],
        },
        { rows: termRows(suspension) },
        {
          rows: [],
          visible: devices.length > 0,
          customCard: (
            <MachineLines
              title="设备信息"
              lines={devices.map(({ deviceName, num, deviceLeasingTags }) => ({
                name: deviceName,
                amount: `${num ?? 0}台`,
                tags: deviceLeasingTags,
              }))}
              link="报停设备明细"
              onPress={() => $navigate('ApplySuspensionDeviceDetail', { id, type: side.name })}
            />
          ),
        },
        ...sections,
      ]}
    />
  );
}

const styles = StyleSheet.create({ reason: { color: color.red } });
