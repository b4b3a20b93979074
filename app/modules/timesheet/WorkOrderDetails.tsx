import { StyleSheet } from 'react-native';
import type { SideName } from '@/modules/component/party/PARTIES';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import { recordGone } from '@/kit/screen/recordChanges';
import { RecordSections } from '@/kit/screen/RecordSections';
import { useInFront } from '@/kit/screen/useInFront';
import { useParams } from '@/kit/screen/useParams';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { TIMESHEET_SIDES, statusOnSide } from './timesheetSides';
import { type OpenedTimesheet, timesheetActions } from './timesheetActions';
import { timesheetProfile } from './timesheetProfile';

declare module '@/services/screens' {
  interface Screens {
    WorkOrderDetails: { workOrderId: string; type: SideName };
  }
}

const STAMPS = {
  WAIT_CHECK: 'status_wait_check',
  WAIT_CONFIRM: 'status_wait_confirm',
  CONFIRMED: 'status_confirmed',
  REJECT: 'status_reject',
} as const;

const WITHDRAWN = '该台班单已被取消！';

/** Milliseconds to read why the screen closes. */
const READING_TIME = 800;

/** A timesheet for the customer or for the merchant, which can be reviewed and corrected. */
export function WorkOrderDetails() {
  const { type = 'customer' } = useParams<'WorkOrderDetails'>({ type: TIMESHEET_SIDES });
  const { load } = TIMESHEET_SIDES[type];
  const whenInFront = useInFront();

  const open = async (workOrderId: string): Promise<OpenedTimesheet> => {
    const timesheet = await load({ workOrderId });
    if (timesheet.status === 'WAIT_UPLOAD') {
      recordGone(workOrderId);
      setTimeout(() => void whenInFront(() => $goBack()), READING_TIME);
      throw new Error(WITHDRAWN);
    }
    return { ...timesheet, id: workOrderId };
  };
  return (
    <DetailScreen title="详情" idKey="workOrderId" load={open} actions={timesheetActions(type)}>
      {timesheet => {
        const { status } = statusOnSide(timesheet, type);
        const stamp = status && STAMPS[status];
        return (
          <RecordSections sections={timesheetProfile(timesheet, type)}>
            {stamp && <VyImageView name={stamp} style={styles.stamp} />}
          </RecordSections>
        );
      }}
    </DetailScreen>
  );
}

const styles = StyleSheet.create({
  stamp: {
    position: 'absolute',
    top: 0,
    right: px2dp(18),
    width: px2dp(77.5),
    height: px2dp(68),
  },
});
