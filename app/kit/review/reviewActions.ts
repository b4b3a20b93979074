import type { Action } from '../screen/Action';
import { ask, type Question } from '../screen/ask';
import { askAndRun } from '../screen/askAndRun';
import { runTask } from '../screen/runTask';
import { submitDecision } from './submitDecision';

interface Review<Rec extends { id: string }> {
  /** Only then there is something to decide. */
  isWaiting: (record: Rec) => boolean;
  pass: Pick<Action<Rec>, 'name' | 'code'> & {
    question: Question;
    /** Where the server says no, the question stays for another try. */
    staysOpenOnRefusal?: boolean;
    send: (record: Rec) => Promise<unknown>;
    /** Told to the reviewer. */
    done?: string;
    /** Where it leads; the record stays open unless told otherwise. */
    next?: () => void;
  };
  /** Leads to where the reason is given: a form with `reasonField`, which ends with `decide`. */
  reject: Pick<Action<Rec>, 'name' | 'code' | 'run'>;
}

/** The two buttons under a record that somebody has to check. */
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
