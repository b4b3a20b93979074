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
import { useUnanswered } from './useUnanswered';

export interface Saving<Declared extends Fields, Reply, Sent extends object = FormValues> {
  /** Rejects if the form may not be saved. By default, all fields have to be valid. */
  check?(form: FormHandle<Declared>): Promise<unknown>;
  /** Returns the request. An error thrown here is shown to the user, and nothing is sent. */
  request?(values: ValuesOf<Declared>): Partial<Sent>;
  /**
   * Called once the form is valid. If it returns false, nothing is saved. If it loads something first,
   * `isStillOnScreen` says whether the user has stayed.
   */
  confirm?: (request: Sent, isStillOnScreen: () => boolean) => Promise<boolean>;
  /** Declared as a method, so that TypeScript accepts endpoints whose request type is narrower. */
  save(request: Sent): Promise<Reply>;
  /**
   * Called if a request got no response and the server then refuses the same request: returns whether the record shows
   * that the first one was successful. If so, it counts as saved, without a reply. Not called if the form was changed
   * in between.
   */
  hasTakenEffect?(request: Sent): Promise<boolean>;
  /**
   * Runs after a save, and usually opens the next screen. For an edited record, `recordChanged` has been called
   * already.
   */
  onSaved: (reply: Reply, request: Sent) => unknown;
  /** Called with the reason why nothing was saved, which is otherwise shown as a toast. */
  onFailed?: (message: string) => unknown;
}

/** Saves a form as declared. A button may override parts of that: `save({ save: api.clue.draft })`. */
export type Save<Declared extends Fields, Reply, Sent extends object = FormValues> = (
  overrides?: Partial<Saving<Declared, Reply, Sent>>,
) => Promise<void>;

/** The form may have been opened again for another record, which mustn't seem to be saved. */
const RESUBMIT_QUESTION = {
  title: '上次提交可能已经成功',
  text: '上次没有收到服务器的答复，内容可能已经保存。如果这次是同一条记录，请先到列表中查看，以免重复；否则可以继续提交。',
  confirm: '先不提交',
  cancel: '仍要提交',
};

export function useSaving<Declared extends Fields, Reply, Sent extends object>(
  form: FormHandle<Declared>,
  saving: Saving<Declared, Reply, Sent>,
  /** The id of the edited record, which every save sends. A new record has none. */
  id?: Record<string, RowId>,
  stored?: StoredRecord,
) {
  const navigation = useNavigation();
  const whenInFront = useInFront();
  /** Something is being loaded before the request is sent. The form is locked meanwhile, but the user can go back. */
  const [isPreparing, setIsPreparing] = useState(false);
  /**
   * The same without waiting for a render, which prevents a double submit. If the user leaves the screen before the
   * request is sent, the save is aborted.
   */
  const preparation = useRef<AbortController>(undefined);
  useFocusEffect(useCallback(() => () => preparation.current?.abort(), []));
  const unanswered = useUnanswered<Sent>(!id);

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
        else if (isRefusal(failure) && !hasTakenEffect) unanswered.current = [];
        if (unanswered.current.length > 0 && !id) recordMayBeAdded();
        throw failure;
      }
    };

    const controller = new AbortController();
    // Ends the save as soon as the user leaves, even if a load is pending. Users who come back can save again at once.
    const userLeft = new Promise<undefined>(resolve =>
      controller.signal.addEventListener('abort', () => {
        $toast('已离开，本次没有保存');
        resolve(undefined);
      }),
    );
    const isStillOnScreen = () => !controller.signal.aborted && navigation.isFocused();
    /** Checks the form, and returns the request. Returns undefined if nothing is to be sent. */
    const prepare = async () => {
      if (!(await endTyping())) return void $toast('输入已更正，请核对后再保存', { skipIfRecent: true });
      await (check ? check(form) : form.validateFields([], { userLeft: controller.signal }));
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
      // The blur event may arrive a moment later.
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
        // A task of its own: the record is saved, even if this fails.
        await runTask(() => whenInFront(() => onSaved(reply, sent)));
      },
      { onFailed },
    );
  };
  return { submit, isPreparing };
}
