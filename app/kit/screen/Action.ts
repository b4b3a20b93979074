import { permitted } from '@/stores/permitted';
import type { PictureName } from '@/VyComponent/common/images/images';

/** Something that can be done with a record. One table of actions fills both the menu and the bottom bar. */
export interface Action<Rec> {
  name: string;
  icon?: PictureName;
  /** The permission that the user needs. */
  code?: string;
  /** Whether the record allows the action. Without this, every record does. */
  when?: (record: Rec) => unknown;
  run: (record: Rec) => unknown;
  /** Whether the button in the bottom bar is enabled. Unlike `when`, this never hides it. */
  isEnabled?: (record: Rec) => unknown;
  /** Puts the action into the bottom bar instead of the menu: `main` on the right, `second` on the left. */
  bar?: 'main' | 'second';
}

/** The menu entries that a record offers this user. */
export const menuOf = <Rec>(actions: readonly Action<Rec>[], record: Rec) =>
  permitted(actions.filter(({ bar, when }) => !bar && (!when || when(record)))).map(
    ({ name, icon, code, run }) => ({ name, icon, code, onPress: () => void run(record) }),
  );
