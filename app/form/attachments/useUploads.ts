import { createContext, useContext, useEffect, useRef, useState } from 'react';
import type { DeviceFile } from '@/platform/DeviceFile';
import { uploadFiles } from '../upload/uploadFiles';
import type { UploadResult } from '../upload/UploadResult';

export interface Uploads {
  /** Picked files that the server doesn't have yet, or not all of them. */
  waiting: readonly DeviceFile[];
  isSending: boolean;
  /** Lets the user pick files and sends them. */
  pick: (choose: () => Promise<readonly DeviceFile[]>) => Promise<void>;
  /** Sends again what didn't arrive. */
  retry: () => Promise<void>;
  /** Gives one up, and goes on with the others. */
  drop: (file: DeviceFile) => Promise<void>;
}

/** The field around expects these files; what it gives back ends that. Nobody expects any outside of a form. */
export const ExpectFiles = createContext<(files: object) => () => void>(() => () => undefined);

/** Sends picked files. They become part of the value when all have arrived; until then they wait here. */
export function useUploads(onArrived: (results: UploadResult[]) => void): Uploads {
  const [waiting, setWaiting] = useState<readonly DeviceFile[]>([]);
  const [isSending, setIsSending] = useState(false);
  const expect = useContext(ExpectFiles);
  useEffect(() => (waiting.length > 0 ? expect(waiting) : undefined), [expect, waiting]);

  // The value may have changed while files were on their way.
  const report = useRef(onArrived);
  report.current = onArrived;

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
    try {
      const files = await choose();
      if (files.length > 0) await send([...waiting, ...files]);
    } catch (failure) {
      $warn('[useUploads]', failure);
      $toast('无法读取照片。如果照片还在云端，请联网后重试');
    }
  };

  return {
    waiting,
    isSending,
    pick,
    retry: () => send(waiting),
    drop: file => send(waiting.filter(other => other !== file)),
  };
}
