import { StyleSheet } from 'react-native';
import type { SideName } from '@/modules/component/party/PARTIES';
import { DetailScreen } from '@/kit/screen/DetailScreen';
import { recordGone } from '@/kit/screen/recordChanges';
import { RecordSections } from '@/kit/screen/RecordSections';
import { useInFront } from '@/kit/screen/useInFront';
import { useParams } from '@/kit/screen/useParams';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { SHEET_SIDES, statusOnSide } from './sheetSides';
import { type OpenedSheet, workOrderActions } from './workOrderActions';
import { workOrderProfile } from './workOrderProfile';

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

/** A shift sheet for the customer or for the merchant, which can be reviewed and corrected. */
export function WorkOrderDetails() {
  const { type = 'customer' } = useParams<'WorkOrderDetails'>({ type: SHEET_SIDES });
  const { load } = SHEET_SIDES[type];
  const whenInFront = useInFront();

  const open = async (workOrderId: string): Promise<OpenedSheet> => {
    const sheet = await load({ workOrderId });
    if (sheet.status === 'WAIT_UPLOAD') {
      recordGone(workOrderId);
      setTimeout(() => void whenInFront(() => $goBack()), READING_TIME);
      throw new Error(WITHDRAWN);
    }
    return { ...sheet, id: workOrderId };
  };
  return (
    <DetailScreen title="详情" idKey="workOrderId" load={open} actions={workOrderActions(type)}>
      {sheet => {
        const { status } = statusOnSide(sheet, type);
        const stamp = status && STAMPS[status];
        return (
          <RecordSections sections={workOrderProfile(sheet, type)}>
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
