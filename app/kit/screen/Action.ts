import { permitted } from '@/stores/permitted';
import type { PictureName } from '@/VyComponent/common/images/images';

/** Something that can be done with a record. One table of them fills the menu and the bottom bar. */
export interface Action<Rec> {
  name: string;
  icon?: PictureName;
  /** The permission it takes. */
  code?: string;
  /** What it takes of the record. */
  when?: (record: Rec) => unknown;
  run: (record: Rec) => unknown;
  /** The button in the bottom bar shows, and can only be pressed then. */
  isEnabled?: (record: Rec) => unknown;
  /** Stands in the bottom bar, on the right or on the left, instead of the menu. */
  bar?: 'main' | 'second';
}

/** The menu entries that a record offers this user. */
export const menuOf = <Rec>(actions: readonly Action<Rec>[], record: Rec) =>
  permitted(actions.filter(({ bar, when }) => !bar && (!when || when(record)))).map(
    ({ name, icon, code, run }) => ({ name, icon, code, onPress: () => void run(record) }),
  );
