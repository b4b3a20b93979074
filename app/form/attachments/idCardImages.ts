import { attachmentsOf, type FileAttachment } from './FileAttachment';

/** The two sides of an identity card, the portrait first. Each holds one picture at most. */
export const ID_CARD_SIDES = ['idCardFront', 'idCardBack'] as const;
export type IdCardSide = (typeof ID_CARD_SIDES)[number];

export type IdCardImages = { [Side in IdCardSide]?: FileAttachment[] } & { [key: string]: unknown };

/**
 * Reads the value of an identity card field. Screens set it to a list to discard a picture that couldn't be read: all
 * sides are then empty. A side may also be a single URL.
 */
export function idCardImages(value: unknown, sides: readonly IdCardSide[] = ID_CARD_SIDES): IdCardImages {
  if (Array.isArray(value)) return Object.fromEntries(sides.map(side => [side, []]));
  const images = { ...(value as Record<string, unknown> | null | undefined) };
  for (const side of ID_CARD_SIDES)
    if (typeof images[side] === 'string') images[side] = attachmentsOf(images[side]);
  return images;
}

export const pictureOf = (images: IdCardImages, side: IdCardSide): FileAttachment | undefined =>
  attachmentsOf(images[side]).find(({ url, sourceURL }) => url ?? sourceURL);
