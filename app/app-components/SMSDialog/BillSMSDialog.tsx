import { type Ref, useImperativeHandle, useRef } from 'react';
import { hideLoading } from '@/services/notices/loading';
import type { DialogHandle } from '../Dialog';
import { SMSDialog } from './SMSDialog';

type GetStatus = () => Promise<{ status?: string }>;

interface BillSMSDialogProps {
  ref?: Ref<DialogHandle>;
  phone: string;
  onRequestCode: () => Promise<unknown>;
  /**
   * Sends the code, shows the loading overlay, and calls `startPolling`. That closes the dialog, and hides the overlay
   * once the bill is confirmed or the polling gives up.
   */
  onConfirm: (code: string, startPolling: (getStatus: GetStatus) => void) => Promise<unknown>;
}

const MAX_ANSWERS = 11;

/** Asks once a second whether the bill is confirmed, and gives up after `MAX_ANSWERS` responses. */
function waitForConfirmation(getStatus: GetStatus): void {
  let answers = 0;
  const ask = async () => {
    const status = await getStatus().then(
      bill => bill.status,
      () => undefined,
    );
    // Polling ended before this response arrived. Another task may be showing the loading overlay by now.
    if (answers === MAX_ANSWERS) return;
    answers = status === 'CONFIRMED' ? MAX_ANSWERS : answers + 1;
    if (answers < MAX_ANSWERS) return;
    clearInterval(timer);
    hideLoading();
  };
  const timer = setInterval(() => void ask(), 1000);
}

/** Confirms a bill with a code from a text message. */
export function BillSMSDialog({ ref, onConfirm, ...dialog }: BillSMSDialogProps) {
  const inner = useRef<DialogHandle>(null);
  useImperativeHandle(ref, () => inner.current!, []);
  const startPolling = (getStatus: GetStatus) => {
    inner.current?.hide();
    waitForConfirmation(getStatus);
  };
  return <SMSDialog {...dialog} ref={inner} onConfirm={code => onConfirm(code, startPolling)} />;
}
