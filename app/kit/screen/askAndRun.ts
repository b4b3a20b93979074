import { isRefusal } from '@/api/ApiError';
import { ask, type Question } from './ask';
import { runTask } from './runTask';

/**
 * Asks, and runs the task on a yes. Where the server says no, the question stays for another try. Without an answer it
 * goes: the record, loaded again, tells what has become of it.
 */
export const askAndRun = (question: Question, task: () => Promise<unknown>): Promise<boolean> =>
  ask({
    ...question,
    onConfirm: async () => {
      let isRefused = false;
      const trial = () =>
        task().catch((failure: unknown) => {
          isRefused = isRefusal(failure);
          throw failure;
        });
      // At the top: the question stands in the middle.
      await runTask(trial, { onFailed: $toastTop });
      return !isRefused;
    },
  });
