import { messageOf } from '@/api/messageOf';
import type { FormValues } from '@/form/fields';
import type { Fields, ValuesOf } from '@/form/fieldTypes';
import type { FormHandle } from '@/form/HeldValues';
import { endTyping } from '@/VyComponent/base/typing';
import { runTask } from './runTask';
import { useInFront } from './useInFront';

/** How a form is saved. */
export interface Saving<Declared extends Fields, Reply> {
  /** Rejects what may not be saved; all fields have to be in order unless told otherwise. */
  check?(form: FormHandle<Declared>): Promise<unknown>;
  /** What is sent. An error thrown here is shown to the user, and nothing is sent. */
  request?(values: ValuesOf<Declared>): object;
  /** Asked when everything is in order: false leaves the form as it is, unsaved. */
  confirm?: (request: FormValues) => Promise<boolean>;
  save: (request: FormValues) => Promise<Reply>;
  /** What follows a save, also where it leads to. */
  onSaved: (reply: Reply, request: FormValues) => unknown;
  /** Told why nothing was saved, in place of a toast. */
  onFailed?: (message: string) => unknown;
}

/** Saves a form as declared; a button of its own may do some of it otherwise: `save({ save: api.clue.draft })`. */
export type Save<Declared extends Fields, Reply> = (
  otherwise?: Partial<Saving<Declared, Reply>>,
) => Promise<void>;

export function useSaving<Declared extends Fields, Reply>(
  form: FormHandle<Declared>,
  saving: Saving<Declared, Reply>,
  /** Goes out with every save. */
  id?: object,
): Save<Declared, Reply> {
  const inFront = useInFront();

  return async otherwise => {
    const { check, request, confirm, save, onSaved, onFailed } = { ...saving, ...otherwise };
    const attempt = async () => {
      await (check ? check(form) : form.validateFields());
      const values = form.getData();
      const sent: FormValues = { ...(request ? request(values) : values), ...id };
      return !confirm || (await confirm(sent)) ? { sent, reply: await save(sent) } : undefined;
    };
    const tell = async (failure: unknown) => {
      if (!onFailed) throw failure;
      await onFailed(messageOf(failure));
    };
    // What is saved is what the screen shows once the last input has settled.
    endTyping();
    await runTask(async () => {
      const saved = await attempt().catch(tell);
      if (saved) await inFront(() => onSaved(saved.reply, saved.sent));
    });
  };
}
