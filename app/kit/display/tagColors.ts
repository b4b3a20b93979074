import { color } from '@/VyComponent/base/theme';

type FamilyOf<Key> = Key extends `label_${infer Family}_p` ? Family : never;

/** The names of the theme's tag colours. */
export type TagColor = FamilyOf<keyof typeof color>;

const colors: Record<string, string | undefined> = color;

interface TagLook {
  hollow?: boolean;
  /** Swaps the colours of text and background. */
  reverse?: boolean;
}

/** A colour name may come from the server. If the theme doesn't know it, the tag is plain. */
export function tagColors(family: string, { hollow, reverse }: TagLook) {
  const [strong, soft, border = strong] = ['p', 's', 'b'].map(part => colors[`label_${family}_${part}`]);
  if (hollow) return { color: strong, backgroundColor: color.white, borderWidth: 1, borderColor: border };
  return reverse ? { color: soft, backgroundColor: strong } : { color: strong, backgroundColor: soft };
}
