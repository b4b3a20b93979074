import { isRefusal } from '@/api/ApiError';
import { ask, type Question } from './ask';
import { runTask } from './runTask';

/**
 * Asks the user to confirm, then runs the task. If the server refuses, the question stays open for another try. If no
 * response comes, it closes, as the task may have taken effect: the reloaded record shows whether it has.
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
      // The question covers the middle of the screen, where toasts usually appear.
      await runTask(trial, { onFailed: $toastTop });
      return !isRefused;
    },
  });
