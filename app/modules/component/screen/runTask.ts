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
 * Runs what a press starts: saving, deleting, handing over. What follows a success belongs into the task.
 * While one runs, further presses do nothing, and the back button leaves alone the screen that it will lead on from.
 */
export async function runTask(task: () => Promise<unknown>, loading?: LoadingOptions): Promise<void> {
  if (running) return;
  running = true;
  const release = onBackButton(() => true);
  await loadShown(task, loading);
  release();
  running = false;
}
