import { useEffect, useRef, useState } from 'react';
import { messageOf } from '@/api/messageOf';
import type { DialogHandle } from '@/app-components/Dialog';
import { SMSDialog } from '@/app-components/SMSDialog/SMSDialog';
import { runTask } from '@/kit/screen/runTask';
import { color } from '@/VyComponent/base/theme';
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
      // A code may be under way although nobody has said so: the next one can be asked for as late as after any other.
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
