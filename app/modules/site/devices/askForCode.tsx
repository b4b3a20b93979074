import { useEffect, useRef } from 'react';
import type { DialogHandle } from '@/app-components/Dialog';
import { SMSDialog } from '@/app-components/SMSDialog/SMSDialog';
import { runTask } from '@/modules/component/screen/runTask';
import { windows } from '@/VyComponent/base/windows';

interface CodeQuestion {
  /** Where the code goes. */
  phone: string;
  requestCode: () => Promise<unknown>;
  /** The dialog closes once the code was taken. */
  confirm: (code: string) => Promise<unknown>;
}

/** Asks for the code that somebody gets on their phone. Settles when the dialog is gone. */
export const askForCode = (question: CodeQuestion): Promise<void> =>
  windows.present<void>(close => <SmsCodeModal {...question} onHide={close} />);

function SmsCodeModal({ phone, requestCode, confirm, onHide }: CodeQuestion & { onHide: () => void }) {
  const dialog = useRef<DialogHandle>(null);
  useEffect(() => dialog.current?.show(), []);
  return (
    <SMSDialog
      ref={dialog}
      phone={phone}
      onRequestCode={requestCode}
      onConfirm={code =>
        runTask(async () => {
          await confirm(code);
          dialog.current?.hide();
        })
      }
      onHide={onHide}
    />
  );
}
