import { color } from '@/VyComponent/base/theme';

type FamilyOf<Key> = Key extends `label_${infer Family}_p` ? Family : never;

/** The theme's families of tag colours. */
export type TagColor = FamilyOf<keyof typeof color>;

const colors: Record<string, string | undefined> = color;

interface TagLook {
  hollow?: boolean;
  /** Text and ground change places. */
  reverse?: boolean;
}

/** A colour name may come from a record: one that the theme doesn't know draws a plain tag. */
export function tagColors(family: string, { hollow, reverse }: TagLook) {
  const [strong, soft, border = strong] = ['p', 's', 'b'].map(part => colors[`label_${family}_${part}`]);
  if (hollow) return { color: strong, backgroundColor: color.white, borderWidth: 1, borderColor: border };
  return reverse ? { color: soft, backgroundColor: strong } : { color: strong, backgroundColor: soft };
}
