import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { isRefusal } from '@/api/ApiError';
import { labelText } from '@/modules/component/device/deviceLabel';
import { latest } from '@/services/latest';
import type { QrCodeInputDialogHandle } from './QrCodeInputDialog';
import { type FoundLabel, resolveLabel, type ScanProblem } from './resolveLabel';

/** What happens with a scanned code. */
export interface LabelScan {
  scene?: string;
  /** Called for a label that was found. No other one is accepted until this has settled. */
  onFound: (found: FoundLabel) => unknown;
  /** Opens the page that says why a code can't be used. The message is empty for codes that aren't ours. */
  explain: (message: string) => void;
  /** Called first if there is a problem. Returning true suppresses the default message. */
  intercept?: (problem: ScanProblem, code: string, typed: boolean) => boolean;
}

/** Milliseconds before the same code is accepted again, as the camera still sees it while the user reads the result. */
const PAUSE = 3000;

/** Opening or closing the dialog cancels a look-up, which may be slow. What follows a found label is completed. */
type Stage = 'free' | 'lookingUp' | 'following';

/** Accepts codes from the camera and from the dialog, one at a time. After an error, the next one is accepted. */
export function useLabelScan({ scene, onFound, explain, intercept }: LabelScan) {
  const navigation = useNavigation();
  const dialog = useRef<QrCodeInputDialogHandle>(null);
  const [typing, setTyping] = useState(false);
  const [lookingUp, setLookingUp] = useState(false);
  const [begin] = useState(latest);
  const stage = useRef<Stage>('free');
  const last = useRef({ code: '', at: 0 });

  useFocusEffect(useCallback(() => void (last.current.at = performance.now()), []));

  const leaveDialog = async () => {
    if (typing) await dialog.current?.close();
  };

  const reportProblem = async (scan: ScanProblem, code: string) => {
    const { problem, message, failure } = scan;
    const isDealtWith = intercept?.(scan, code, typing);
    if (problem === 'INPUT_NOT_SUPPORT') return dialog.current?.shakeInputError();
    if (isDealtWith) return;
    if (problem === 'REQUEST_NOT_SUPPORT') {
      if (typing && isRefusal(failure)) dialog.current?.shakeInputError();
      return $toast(message);
    }
    await leaveDialog();
    explain(message);
  };

  const enterStage = (next: Stage) => {
    stage.current = next;
    setLookingUp(next === 'lookingUp');
  };

  const lookUpCode = async (code: string) => {
    if (stage.current !== 'free') return;
    enterStage('lookingUp');
    const isWanted = begin();
    const scan = await resolveLabel(code, { scene, typed: typing });
    if (!isWanted()) return;
    enterStage('following');
    try {
      if (!navigation.isFocused()) return;
      if ('problem' in scan) return await reportProblem(scan, code);
      await leaveDialog();
      await onFound(scan);
    } finally {
      enterStage('free');
      last.current = { code, at: performance.now() };
    }
  };

  const showDialog = (visible: boolean) => {
    setTyping(visible);
    if (stage.current !== 'lookingUp') return;
    begin();
    enterStage('free');
  };

  return {
    dialog,
    typing,
    showDialog,
    /** A code is being looked up. */
    lookingUp,
    /** Called for each code that the camera sees. */
    read: (code: string) => {
      const { current } = last;
      if (!typing && (code !== current.code || performance.now() - current.at > PAUSE)) void lookUpCode(code);
    },
    enter: (digits: string) => lookUpCode(labelText(digits)),
  };
}
