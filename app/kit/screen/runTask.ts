import { messageOf } from '@/api/messageOf';
import { sentIds } from '@/api/sentIds';
import { onBackButton } from '@/platform/backButton';
import { featureScreens } from '@/services/featureScreens';
import { hideLoading, type LoadingOptions, showLoading } from '@/services/notices/loading';
import { ask } from './ask';
import { lostResponses } from './lostResponses';
import { recordChanged } from './recordChanges';

interface TaskOptions extends LoadingOptions {
  /** Called with the reason for a failure, which is otherwise shown as a toast. */
  onFailed?: (message: string) => unknown;
}

let running = false;

const explainPossibleSuccess = (refusal: string) =>
  ask({
    title: '可能已经提交成功',
    text: `此前的提交没有收到服务器的答复，可能已经生效。\n服务器现在的答复：${refusal}`,
    tips: '请先到列表或详情中查看，以免重复。',
    cancel: '',
  });

/**
 * Runs a task, and reports why it failed. In that case, everything that shows the records in its requests reloads, as
 * they may have changed all the same: the response was lost, or somebody else was faster. If a change got no response
 * and the server refuses the retry, the user is told about both.
 */
export async function attempt<Done>(
  task: () => Promise<Done>,
  onFailed: (message: string) => unknown = $toast,
  /**
   * Only for tasks that change nothing. If the user has left the screen by then, no failure is shown. Changes sent
   * meanwhile belong to another task.
   */
  isStillOnScreen?: () => boolean,
): Promise<Done | undefined> {
  const { ids, changed, end } = sentIds.collect();
  const sent = { ids, changed: isStillOnScreen ? new Map<never, never>() : changed };
  try {
    const done = await task();
    lostResponses.clear(sent);
    return done;
  } catch (error) {
    const mayHaveSucceeded = lostResponses.trackFailure(error, sent);
    recordChanged(...sent.ids);
    if (!isStillOnScreen || isStillOnScreen())
      await (mayHaveSucceeded ? explainPossibleSuccess : onFailed)(messageOf(error));
    return undefined;
  } finally {
    end();
  }
}

/**
 * Runs a task that changes something after a press: saving, deleting, reassigning. Put what follows a success into the
 * task as well. While it runs, presses and the back button are ignored, and notifications open no screens, as the task
 * may navigate away from the screen in front. Nested tasks are part of the outer one. If a press only reads something,
 * use `loadForNextStep`.
 */
export async function runTask(
  task: () => Promise<unknown>,
  { onFailed, ...loading }: TaskOptions = {},
): Promise<void> {
  if (running) return void (await attempt(task, onFailed));

  running = true;
  const resumeScreens = featureScreens.pause();
  const release = onBackButton(() => true, true);
  showLoading(loading);
  try {
    await attempt(task, onFailed);
  } finally {
    hideLoading();
    release();
    running = false;
    resumeScreens();
  }
}
