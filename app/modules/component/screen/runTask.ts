import { messageOf } from '@/api/messageOf';
import { onBackButton } from '@/platform/backButton';
import { hideLoading, type LoadingOptions, showLoading } from '@/services/notices/loading';

let running = false;

/**
 * Runs what a press starts: saving, deleting, handing over. What follows a success belongs into the task. While it runs,
 * presses and the back button do nothing, as it will lead on from the screen; a task that it starts is part of it.
 */
export async function runTask(task: () => Promise<unknown>, loading?: LoadingOptions): Promise<void> {
  const attempt = async () => {
    try {
      await task();
    } catch (error) {
      $toast(messageOf(error));
    }
  };
  if (running) return attempt();

  running = true;
  const release = onBackButton(() => true, true);
  showLoading(loading);
  await attempt();
  hideLoading();
  release();
  running = false;
}
