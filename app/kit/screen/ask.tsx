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
  /** What a yes does. Where that comes to nothing, the question stays for another try. */
  onConfirm?: () => Promise<boolean>;
}

/** A question whose buttons both do something: nothing is answered by closing it. */
export const askEither = (question: Question): Promise<boolean | undefined> =>
  windows.present(answer => <QuestionDialog {...question} onAnswer={answer} />);

/** Asks the user, whatever is on screen; true is the answer of the confirm button. Settles when the dialog is gone. */
export const ask = (question: Question): Promise<boolean> =>
  askEither(question).then(answer => answer === true);

function QuestionDialog({
  title,
  text,
  tips,
  confirm,
  cancel,
  onConfirm,
  onAnswer,
}: Question & { onAnswer: (answer?: boolean) => void }) {
  const [answer, setAnswer] = useState<boolean>();
  const [isOpen, setIsOpen] = useState(true);
  const close = (given?: boolean) => {
    setAnswer(given);
    setIsOpen(false);
  };
  return (
    <ConfirmModal
      visible={isOpen}
      title={title}
      content={text}
      footerTips={tips}
      confirmText={confirm}
      cancelText={cancel}
      noCancel={cancel === ''}
      onCancel={() => close(false)}
      onClose={() => close()}
      onConfirm={async () => (!onConfirm || (await onConfirm())) && close(true)}
      onDismiss={() => onAnswer(answer)}
    />
  );
}
