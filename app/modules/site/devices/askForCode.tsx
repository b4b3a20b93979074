import { useEffect, useRef, useState } from 'react';
import { messageOf } from '@/api/messageOf';
import type { DialogHandle } from '@/app-components/Dialog';
import { SMSDialog } from '@/app-components/SMSDialog/SMSDialog';
import { runTask } from '@/kit/screen/runTask';
import { color } from '@/VyComponent/base/theme';
import { windows } from '@/VyComponent/base/windows';

interface CodeQuestion {
  /** The phone number that receives the code. */
  phone: string;
  requestCode: () => Promise<unknown>;
  /** Sends the code that was entered. The dialog closes once this has succeeded. */
  confirm: (code: string) => Promise<unknown>;
}

/** Asks for a code that is sent by SMS. Resolves once the dialog is closed. */
export const askForCode = (question: CodeQuestion): Promise<void> =>
  windows.present<void>(close => <SmsCodeModal {...question} onHide={close} />);

function SmsCodeModal({ phone, requestCode, confirm, onHide }: CodeQuestion & { onHide: () => void }) {
  const dialog = useRef<DialogHandle>(null);
  const [problem, setProblem] = useState<string>();
  useEffect(() => dialog.current?.show(), []);
  const showProblem = (message: string) => {
    setProblem(message);
    $toast(message);
  };
  return (
    <SMSDialog
      ref={dialog}
      phone={phone}
      validity="，有效期10分钟"
      problem={problem}
      confirmText="确定"
      linkColor={color.red}
      autoFocus
      // After an error, a code may have been sent all the same. So the user has to wait for the countdown then, too.
      onRequestCode={() =>
        requestCode().then(
          () => setProblem(undefined),
          error => setProblem(messageOf(error) || '发送失败'),
        )
      }
      onConfirm={code =>
        runTask(
          async () => {
            await confirm(code);
            dialog.current?.hide();
          },
          { onFailed: showProblem },
        )
      }
      onHide={onHide}
    />
  );
}
