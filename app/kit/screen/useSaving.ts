import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { isEqual } from 'es-toolkit';
import { useCallback, useRef, useState } from 'react';
import { isRefusal, mayHaveArrived } from '@/api/ApiError';
import { isPromptResult } from '@/api/fetchFactory';
import type { FormValues } from '@/form/fields';
import type { Fields, ValuesOf } from '@/form/fieldTypes';
import type { FormHandle } from '@/form/FormStore';
import type { RowId } from '@/VyComponent/base/list/PagedRows';
import { endTyping } from '@/VyComponent/base/typing';
import { askEither } from './ask';
import { recordChanged, recordMayBeAdded } from './recordChanges';
import { attempt, runTask } from './runTask';
import { useInFront } from './useInFront';
import type { StoredRecord } from './useStoredRecord';

/** How a form is saved. */
export interface Saving<Declared extends Fields, Reply, Sent extends object = FormValues> {
  /** Rejects what may not be saved; all fields have to be in order unless told otherwise. */
  check?(form: FormHandle<Declared>): Promise<unknown>;
  /** What is sent. An error thrown here is shown to the user, and nothing is sent. */
  request?(values: ValuesOf<Declared>): Partial<Sent>;
  /**
   * Asked when everything is in order: false leaves the form as it is, unsaved. The user may have gone elsewhere while it
   * reads something.
   */
  confirm?: (request: Sent, isStillOnScreen: () => boolean) => Promise<boolean>;
  /** Declared as a method, an endpoint may be narrower about its request than the form knows. */
  save(request: Sent): Promise<Reply>;
  /**
   * Asked when the server refuses what it may have taken before, as that answer was lost: whether the record shows that it
   * has. Then it counts as saved, without a reply. What was changed since the lost answer is never asked about.
   */
  hasTakenEffect?(request: Sent): Promise<boolean>;
  /** What follows a save, also where it leads to. That the record has changed is said already. */
  onSaved: (reply: Reply, request: Sent) => unknown;
  /** Told why nothing was saved, in place of a toast. */
  onFailed?: (message: string) => unknown;
}

/** Saves a form as declared; a button of its own may do some of it otherwise: `save({ save: api.clue.draft })`. */
export type Save<Declared extends Fields, Reply, Sent extends object = FormValues> = (
  overrides?: Partial<Saving<Declared, Reply, Sent>>,
) => Promise<void>;

const RESUBMIT_QUESTION = {
  title: '可能已经提交成功',
  text: '上次提交后没有收到服务器的答复，内容可能已经保存。请先到列表中查看，以免重复。',
  confirm: '先不提交',
  cancel: '仍要提交',
};

export function useSaving<Declared extends Fields, Reply, Sent extends object>(
  form: FormHandle<Declared>,
  saving: Saving<Declared, Reply, Sent>,
  /** Which record is saved; it goes out with every save. A new one has none. */
  id?: Record<string, RowId>,
  stored?: StoredRecord,
) {
  const navigation = useNavigation();
  const whenInFront = useInFront();
  /** Something has to be read before anything is sent. The form stays as it is, and the way back is open. */
  const [isPreparing, setIsPreparing] = useState(false);
  /**
   * The same, known at once: it keeps off a double submit, however the second press comes. Whoever goes elsewhere before
   * anything is sent has changed their mind.
   */
  const preparation = useRef<AbortController>(undefined);
  useFocusEffect(useCallback(() => () => preparation.current?.abort(), []));
  /** What got no answer: each of these may be what is saved by now. */
  const unanswered = useRef<Sent[]>([]);

  const submit: Save<Declared, Reply, Sent> = async overrides => {
    if (preparation.current) return;
    const { check, request, confirm, save, hasTakenEffect, onSaved, onFailed } = { ...saving, ...overrides };

    const send = async (sent: Sent) => {
      const before = unanswered.current;
      try {
        const reply = await save(sent);
        unanswered.current = [];
        return reply;
      } catch (failure) {
        const isRetry = before.length > 0 && before.every(former => isEqual(former, sent));
        if (
          hasTakenEffect &&
          isRetry &&
          isRefusal(failure) &&
          (await hasTakenEffect(sent).catch(() => false))
        )
          return undefined as Reply;
        if (mayHaveArrived(failure)) unanswered.current = [...before, sent];
        else if (!hasTakenEffect) unanswered.current = [];
        if (unanswered.current.length > 0 && !id) recordMayBeAdded();
        throw failure;
      }
    };

    const controller = new AbortController();
    // Whoever comes back may save anew, though something is still being read for the former save.
    const userLeft = new Promise<undefined>(resolve =>
      controller.signal.addEventListener('abort', () => {
        $toast('已离开，本次没有保存');
        resolve(undefined);
      }),
    );
    const isStillOnScreen = () => !controller.signal.aborted && navigation.isFocused();
    /** What is to be sent: what the screen showed when it was pressed. */
    const prepare = async () => {
      if (!(await endTyping())) return void $toast('输入已更正，请核对后再保存', { skipIfRecent: true });
      await (check ? check(form) : form.validateFields());
      if (id && stored && !(await stored.confirmOverwrite(isStillOnScreen))) return undefined;
      if (!isStillOnScreen()) return undefined;
      const values = form.getData();
      const sent = { ...(request ? request(values) : values), ...id } as Sent;
      if (confirm && !(await confirm(sent, isStillOnScreen))) return undefined;
      if (
        unanswered.current.length > 0 &&
        !id &&
        isStillOnScreen() &&
        (await askEither(RESUBMIT_QUESTION)) !== false
      )
        return undefined;
      return sent;
    };

    let sent: Sent | undefined;
    preparation.current = controller;
    setIsPreparing(true);
    try {
      sent = await Promise.race([attempt(prepare, onFailed, isStillOnScreen), userLeft]);
      // The screen hears a moment later that it was left.
      if (!navigation.isFocused()) controller.abort();
    } finally {
      preparation.current = undefined;
      setIsPreparing(false);
    }
    if (!sent || !isStillOnScreen()) return;

    await runTask(
      async () => {
        const reply = await send(sent);
        if (!isPromptResult(reply)) stored?.markSaved();
        if (id) recordChanged(...Object.values(id));
        // It is saved, whatever becomes of this.
        await runTask(() => whenInFront(() => onSaved(reply, sent)));
      },
      { onFailed },
    );
  };
  return { submit, isPreparing };
}
