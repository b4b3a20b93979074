import { messageOf } from '@/api/messageOf';
import { sentIds } from '@/api/sentIds';
import { onBackButton } from '@/platform/backButton';
import { featureScreens } from '@/services/featureScreens';
import { hideLoading, type LoadingOptions, showLoading } from '@/services/notices/loading';
import { ask } from './ask';
import { lostAnswers } from './lostAnswers';
import { recordChanged } from './recordChanges';

interface TaskOptions extends LoadingOptions {
  /** Told why it failed, in place of a toast. */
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
 * Tells why a task failed. That says nothing about the records that were sent: the answer was lost, or somebody else was
 * faster. So all that shows them loads again. Where no answer came and the same change of the same records is refused next,
 * the user is told of both.
 */
export async function attempt<Done>(
  task: () => Promise<Done>,
  onFailed: (message: string) => unknown = $toast,
  /** For what only reads. Nobody is told who has left by then; what is changed meanwhile is the doing of another task. */
  isStillOnScreen?: () => boolean,
): Promise<Done | undefined> {
  const { ids, changed, end } = sentIds.collect();
  const sent = { ids, changed: isStillOnScreen ? new Map<never, never>() : changed };
  try {
    const done = await task();
    lostAnswers.clear(sent);
    return done;
  } catch (error) {
    const mayHaveSucceeded = lostAnswers.trackFailure(error, sent);
    recordChanged(...sent.ids);
    if (!isStillOnScreen || isStillOnScreen())
      await (mayHaveSucceeded ? explainPossibleSuccess : onFailed)(messageOf(error));
    return undefined;
  } finally {
    end();
  }
}

/**
 * Runs what a press starts to change something: saving, deleting, handing over. What follows a success belongs into the
 * task. While it runs, presses and the back button do nothing and no notification opens a screen, as it will lead on from
 * the one in front; a task that it starts is part of it. What only reads goes by `lookUp`.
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
