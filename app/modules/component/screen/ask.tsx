import { type ReactNode, useState } from 'react';
import { ConfirmModal } from '@/VyComponent/base/ConfirmModal';
import { windows } from '@/VyComponent/base/windows';

export interface Question {
  title?: ReactNode;
  text?: ReactNode;
  /** What to know besides. */
  tips?: string;
  confirm?: string;
  /** Empty: nothing to decide, only to take note of. */
  cancel?: string;
}

/** Asks the user, whatever is on screen; true is the answer of the confirm button. Settles when the dialog is gone. */
export const ask = (question: Question): Promise<boolean> =>
  windows.present(answer => <Asked {...question} onAnswer={answer} />);

function Asked({
  title,
  text,
  tips,
  confirm,
  cancel,
  onAnswer,
}: Question & { onAnswer: (answer: boolean) => void }) {
  const [answer, setAnswer] = useState<boolean>();
  return (
    <ConfirmModal
      visible={answer === undefined}
      title={title}
      content={text}
      footerTips={tips}
      confirmText={confirm}
      cancelText={cancel}
      noCancel={cancel === ''}
      onCancel={() => setAnswer(false)}
      onConfirm={() => setAnswer(true)}
      onDismiss={() => onAnswer(answer === true)}
    />
  );
}
