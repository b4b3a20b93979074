import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { isRefusal } from '@/api/ApiError';
import { labelText } from '@/modules/component/device/deviceLabel';
import { latest } from '@/services/latest';
import type { QrCodeInputDialogHandle } from './QrCodeInputDialog';
import { type FoundLabel, resolveLabel, type ScanProblem } from './resolveLabel';

/** What follows a scan. */
export interface LabelScan {
  scene?: string;
  /** No other label is taken until this has settled. */
  onFound: (found: FoundLabel) => unknown;
  /** Opens the page that says why a code can't be scanned here. Without a message it is none of the operator's. */
  explain: (message: string) => void;
  /** Hears of a problem first; true when nothing more is to be said of it. */
  intercept?: (problem: ScanProblem, code: string) => boolean;
}

/** Milliseconds before the same code is taken again: it stays in the picture while the user reads what was said of it. */
const PAUSE = 3000;

/** Takes codes from the camera and from the dialog, one at a time. Whatever goes wrong, the next one is taken. */
export function useLabelScan({ scene, onFound, explain, intercept }: LabelScan) {
  const navigation = useNavigation();
  const dialog = useRef<QrCodeInputDialogHandle>(null);
  const [typing, setTyping] = useState(false);
  const [lookingUp, setLookingUp] = useState(false);
  const [begin] = useState(latest);
  const busy = useRef(false);
  const last = useRef({ code: '', at: 0 });

  useFocusEffect(useCallback(() => void (last.current.at = Date.now()), []));

  const leaveDialog = async () => {
    if (typing) await dialog.current?.close();
  };

  const tell = async (scan: ScanProblem, code: string) => {
    const { problem, message, failure } = scan;
    const isDealtWith = intercept?.(scan, code);
    if (problem === 'INPUT_NOT_SUPPORT') return dialog.current?.shakeInputError();
    if (isDealtWith) return;
    if (problem === 'REQUEST_NOT_SUPPORT') {
      if (typing && isRefusal(failure)) dialog.current?.shakeInputError();
      return $toast(message);
    }
    await leaveDialog();
    explain(message);
  };

  const take = async (code: string) => {
    if (busy.current) return;
    busy.current = true;
    const isWanted = begin();
    setLookingUp(true);
    try {
      const scan = await resolveLabel(code, { scene, typed: typing });
      setLookingUp(false);
      // A position can take its time, and nobody has to wait for it.
      if (!isWanted() || !navigation.isFocused()) return;
      if ('problem' in scan) return await tell(scan, code);
      await leaveDialog();
      await onFound(scan);
    } finally {
      busy.current = false;
      last.current = { code, at: Date.now() };
    }
  };

  const showDialog = (visible: boolean) => {
    begin();
    setTyping(visible);
  };

  return {
    dialog,
    typing,
    showDialog,
    /** A code is being looked up. */
    lookingUp,
    /** The camera sees a code. */
    read: (code: string) => {
      const { current } = last;
      if (!typing && (code !== current.code || Date.now() - current.at > PAUSE)) void take(code);
    },
    enter: (digits: string) => take(labelText(digits)),
  };
}
