import { messageOf } from '@/api/messageOf';
import { sentIds } from '@/api/sentIds';
import { onBackButton } from '@/platform/backButton';
import { featureScreens } from '@/services/featureScreens';
import { hideLoading, type LoadingOptions, showLoading } from '@/services/notices/loading';
import { recordChanged } from './recordChanges';

interface TaskOptions extends LoadingOptions {
  /** Told why it failed, in place of a toast. */
  onFailed?: (message: string) => unknown;
}

let running = false;

/**
 * Runs what a press starts to change something: saving, deleting, handing over. What follows a success belongs into the
 * task. While it runs, presses and the back button do nothing and no notification opens a screen, as it will lead on from
 * the one in front; a task that it starts is part of it. What only reads goes by `lookUp`.
 *
 * A failure says nothing about the records that were sent: the answer was lost, or somebody else was faster. So all that
 * shows them loads again.
 */
export async function runTask(
  task: () => Promise<unknown>,
  { onFailed = $toast, ...loading }: TaskOptions = {},
): Promise<void> {
  const attempt = async () => {
    const sent = sentIds.collect();
    try {
      await task();
    } catch (error) {
      recordChanged(...sent.ids);
      await onFailed(messageOf(error));
    } finally {
      sent.end();
    }
  };
  if (running) return attempt();

  running = true;
  const letIn = featureScreens.keepOut();
  const release = onBackButton(() => true, true);
  showLoading(loading);
  try {
    await attempt();
  } finally {
    hideLoading();
    release();
    running = false;
    letIn();
  }
}
