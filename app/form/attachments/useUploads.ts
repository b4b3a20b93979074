import { createContext, useContext, useEffect, useRef, useState } from 'react';
import type { DeviceFile } from '@/platform/DeviceFile';
import { DOUBLE_TAP } from '@/platform/doubleTap';
import { uploadFiles } from '../upload/uploadFiles';
import type { UploadResult } from '../upload/UploadResult';

export interface Uploads {
  /** Picked files that haven't all been uploaded yet. */
  waiting: readonly DeviceFile[];
  isSending: boolean;
  /** The user is still choosing, or the phone is preparing the chosen files, which can take seconds. */
  isChoosing: boolean;
  /** Lets the user pick files, and uploads them. */
  pick: (choose: () => Promise<readonly DeviceFile[]>) => Promise<void>;
  /** Uploads the files that failed. */
  retry: () => Promise<void>;
  /** Removes a file, and continues with the others. */
  drop: (file: DeviceFile) => Promise<void>;
}

/**
 * Tells the surrounding field about files that aren't uploaded yet. Until the returned function is called, the form
 * can't be saved, and shows the `reason`. Outside a form, nothing happens.
 */
export const AddPendingFiles = createContext<(files: object, reason: string) => () => void>(
  () => () => undefined,
);

/** Uploads picked files. They only become part of the field's value when all of them are uploaded. */
export function useUploads(onUploaded: (results: UploadResult[]) => void): Uploads {
  const [waiting, setWaiting] = useState<readonly DeviceFile[]>([]);
  const [isSending, setIsSending] = useState(false);
  const [choice, setChoice] = useState<{ since: number; giveUp: () => void }>();
  /** The open dialog that asks whether to keep waiting. Files that have been chosen wait for the answer. */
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

  // The value may have changed during the upload.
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
      // `uploadFiles` has shown the error. The files stay, so that the user can retry.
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
    // React batches this with the start of the upload, so that the field doesn't count as complete in between.
    setChoice(undefined);
    if (files.length > 0) await send([...waiting, ...files]);
  };

  /**
   * Allows one action at a time, as chosen files are added to those that are waiting. Photos from a cloud take minutes
   * on a slow connection, and some phones never report that the user has cancelled. So users decide when to stop
   * waiting.
   */
  const ifIdle = async (act: () => Promise<void>) => {
    if (isSending) return;
    if (!choice) return act();
    // An accidental double tap: the picker has only just opened.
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
