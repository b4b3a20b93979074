import { type ReactNode, useState } from 'react';
import { ConfirmModal } from '@/VyComponent/base/ConfirmModal';
import { windows } from '@/VyComponent/base/windows';

export interface Question {
  title?: ReactNode;
  text?: ReactNode;
  /** A hint under the text. */
  tips?: string;
  confirm?: string;
  /** An empty text leaves out the button, as there is nothing to decide. */
  cancel?: string;
  /** Runs when the user confirms. If it returns false, the question stays open for another try. */
  onConfirm?: () => Promise<boolean>;
}

/** For a question whose buttons both do something. It returns undefined if the user only closes the dialog. */
export const askEither = (question: Question): Promise<boolean | undefined> =>
  windows.present(answer => <QuestionDialog {...question} onAnswer={answer} />);

/** Asks the user in a dialog, above whatever is on screen. Resolves once the dialog has closed: true if confirmed. */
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
