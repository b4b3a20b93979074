import type { Action } from '../screen/Action';
import { ask, type Question } from '../screen/ask';
import { askAndRun } from '../screen/askAndRun';
import { runTask } from '../screen/runTask';
import { submitDecision } from './submitDecision';

interface Review<Rec extends { id: string }> {
  /** Whether the record still has to be reviewed. */
  isWaiting: (record: Rec) => boolean;
  pass: Pick<Action<Rec>, 'name' | 'code'> & {
    question: Question;
    /** If the server refuses, the question stays open for another try. */
    staysOpenOnRefusal?: boolean;
    send: (record: Rec) => Promise<unknown>;
    /** The toast after a success. */
    done?: string;
    /** Opens the next screen. By default, the record stays open. */
    next?: () => void;
  };
  /** Asks for the reason and sends it: in a dialog (`askReason`), or in a form with a `reasonField`. */
  reject: Pick<Action<Rec>, 'name' | 'code' | 'run'>;
}

/** The two buttons under a record that has to be reviewed. */
export const reviewActions = <Rec extends { id: string }>({
  isWaiting,
  pass: { question, staysOpenOnRefusal, send, done, next, ...pass },
  reject,
}: Review<Rec>): Action<Rec>[] => [
  {
    ...pass,
    bar: 'main',
    when: isWaiting,
    run: async record => {
      const approve = async () => {
        await submitDecision(record.id, () => send(record), done);
        next?.();
      };
      if (staysOpenOnRefusal) await askAndRun(question, approve);
      else if (await ask(question)) await runTask(approve);
    },
  },
  { ...reject, bar: 'second', when: isWaiting },
];
