import { createContext, useContext, useEffect, useRef, useState } from 'react';
import type { DeviceFile } from '@/platform/DeviceFile';
import { DOUBLE_TAP } from '@/platform/doubleTap';
import { uploadFiles } from '../upload/uploadFiles';
import type { UploadResult } from '../upload/UploadResult';

export interface Uploads {
  /** Picked files that the server doesn't have yet, or not all of them. */
  waiting: readonly DeviceFile[];
  isSending: boolean;
  /** Nothing has been chosen yet, or a phone still makes it ready: once its album is closed, that takes seconds. */
  isChoosing: boolean;
  /** Lets the user pick files and sends them. */
  pick: (choose: () => Promise<readonly DeviceFile[]>) => Promise<void>;
  /** Sends again what didn't arrive. */
  retry: () => Promise<void>;
  /** Gives one up, and goes on with the others. */
  drop: (file: DeviceFile) => Promise<void>;
}

/**
 * The field around expects these files, and tells whoever saves it what state they are in; what it gives back ends that.
 * Nobody expects any outside of a form.
 */
export const AddPendingFiles = createContext<(files: object, reason: string) => () => void>(
  () => () => undefined,
);

/** Sends picked files. They become part of the value when all have arrived; until then they wait here. */
export function useUploads(onUploaded: (results: UploadResult[]) => void): Uploads {
  const [waiting, setWaiting] = useState<readonly DeviceFile[]>([]);
  const [isSending, setIsSending] = useState(false);
  const [choice, setChoice] = useState<{ since: number; giveUp: () => void }>();
  /** Asks whether to go on waiting, as long as it is open. What becomes of the choice waits for the answer. */
  const question = useRef<Promise<void>>(undefined);
  const addPendingFiles = useContext(AddPendingFiles);
  const state = isSending ? '正在上传，请稍候' : '尚未上传，请重试或删除';
  useEffect(
    () => (waiting.length > 0 ? addPendingFiles(waiting, state) : undefined),
    [addPendingFiles, waiting, state],
  );
  useEffect(
    () => (choice ? addPendingFiles(choice, '还没有准备好，请稍候，或点击上传处放弃') : undefined),
    [addPendingFiles, choice],
  );

  // The value may have changed while files were on their way.
  const report = useRef(onUploaded);
  report.current = onUploaded;

  const [form] = useState(() => new AbortController());
  useEffect(() => () => form.abort(), [form]);

  const send = async (files: readonly DeviceFile[]) => {
    setWaiting(files);
    if (files.length === 0) return;
    setIsSending(true);
    try {
      const results = await uploadFiles(files, undefined, undefined, form.signal);
      setWaiting([]);
      report.current(results);
    } catch {
      // The user has been told why; the files stay for another try.
    } finally {
      setIsSending(false);
    }
  };

  const pick: Uploads['pick'] = async choose => {
    const givenUp = new Promise<[]>(resolve =>
      setChoice({ since: performance.now(), giveUp: () => resolve([]) }),
    );
    const chosen = async () => {
      try {
        return await choose();
      } finally {
        await question.current;
      }
    };
    let files: readonly DeviceFile[] = [];
    try {
      files = await Promise.race([chosen(), givenUp]);
    } catch (failure) {
      $warn('[useUploads]', failure);
      $toast('无法读取照片。如果照片还在云端，请联网后重试');
    }
    // Together with what follows: there is no moment in which the field expects nothing.
    setChoice(undefined);
    if (files.length > 0) await send([...waiting, ...files]);
  };

  /**
   * One after the other, as what was chosen joins those that wait. Photos from a cloud take minutes on a slow line, and
   * some phones never say that nothing was chosen: only the user knows when to stop waiting.
   */
  const ifIdle = async (act: () => Promise<void>) => {
    if (isSending) return;
    if (!choice) return act();
    // The second tap of a hurried finger: nothing has been chosen yet.
    if (performance.now() - choice.since < DOUBLE_TAP) return;
    question.current ??= $alert('所选文件还没有准备好', '云端的照片需要较长时间', ['继续等待', '放弃']).then(
      answer => {
        question.current = undefined;
        if (answer === '放弃') choice.giveUp();
      },
    );
    await question.current;
  };

  return {
    waiting,
    isSending,
    isChoosing: !!choice,
    pick: choose => ifIdle(() => pick(choose)),
    retry: () => ifIdle(() => send(waiting)),
    drop: file => ifIdle(() => send(waiting.filter(other => other !== file))),
  };
}
