import { Fragment, useState } from 'react';
import { StyleSheet } from 'react-native';
import { memoizeResponse } from '@/services/memoizeResponse';
import { ConfirmModal } from '@/VyComponent/base/ConfirmModal';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { windows } from '@/VyComponent/base/windows';
import { LoadState } from '../screen/LoadState';
import { useRequest } from '../screen/useRequest';

/** Tells the user where to find the details of an approval. */
export const APPROVAL_TIP = '审批详情信息，可使用企业微信查看';

/** A row about an approval: a name and its value. */
export interface ApprovalRow {
  /** If there are several approvals: the title of the one that begins here. */
  heading?: string;
  name: string;
  value?: string | null;
  /** Highlights the outcome; a refusal is red. */
  outcome?: 'passed' | 'refused' | 'other';
}

interface Approval {
  /** A function gets the loaded rows, and undefined until they are there. */
  title: string | ((rows?: readonly ApprovalRow[]) => string);
  load: () => Promise<readonly ApprovalRow[]>;
  tips?: string;
}

/** Shows the state of an approval. Resolves once the dialog has closed. */
export function showApproval({ load, ...approval }: Approval): Promise<void> {
  // A dialog opened from a menu remounts when the menu closes. It must not load twice.
  const loadOnce = memoizeResponse(load);
  return windows.present<void>(close => <ApprovalDialog {...approval} load={loadOnce} onClose={close} />);
}

function ApprovalDialog({ title, load, tips = APPROVAL_TIP, onClose }: Approval & { onClose: () => void }) {
  const [isOpen, setIsOpen] = useState(true);
  const request = useRequest(load);
  const close = () => setIsOpen(false);
  return (
    <ConfirmModal
      noCancel
      visible={isOpen}
      title={typeof title === 'function' ? title(request.data) : title}
      footerTips={tips}
      onCancel={close}
      onConfirm={close}
      onDismiss={onClose}
    >
      {request.data?.map(({ heading, name, value, outcome }, index) => (
        <Fragment key={index}>
          {heading && <VyText style={[styles.heading, index > 0 && styles.next]}>{heading}</VyText>}
          <VyText style={styles.row}>
            {name}：<VyText style={[styles.value, outcome && styles[outcome]]}>{value || '-'}</VyText>
          </VyText>
        </Fragment>
      )) ?? <LoadState request={request} style={styles.waiting} />}
    </ConfirmModal>
  );
}

const styles = StyleSheet.create({
  heading: { fontWeight: 'bold', lineHeight: px2dp(28) },
  next: { marginTop: px2dp(8), borderTopWidth: 1, borderTopColor: color.line_tertiary },
  row: { color: color.text_tertiary, lineHeight: px2dp(24) },
  value: { fontWeight: '500' },
  passed: { color: color.label_green_p },
  refused: { color: color.label_red_p },
  other: { color: color.message_normal },
  waiting: { minHeight: px2dp(96), backgroundColor: color.white },
});
