import { onBackButton } from '@/platform/backButton';
import { hideLoading, type LoadingOptions, showLoading } from '@/services/notices/loading';

export const messageOf = (error: unknown): string => (error instanceof Error ? error.message : String(error));

/** Loads under the loading overlay. A failure is shown to the user and gives nothing. */
export async function loadShown<Result>(
  load: () => Promise<Result>,
  loading?: LoadingOptions,
): Promise<Result | undefined> {
  showLoading(loading);
  try {
    return await load();
  } catch (error) {
    $toast(messageOf(error));
    return undefined;
  } finally {
    hideLoading();
  }
}

let running = false;

/**
 * Runs what a press starts: saving, deleting, handing over. What follows a success belongs into the task. While it runs,
 * presses and the back button do nothing, as it will lead on from the screen; a task that it starts is part of it.
 */
export async function runTask(task: () => Promise<unknown>, loading?: LoadingOptions): Promise<void> {
  if (running) {
    await task().catch((error: unknown) => $toast(messageOf(error)));
    return;
  }
  running = true;
  const release = onBackButton(() => true);
  await loadShown(task, loading);
  release();
  running = false;
}
