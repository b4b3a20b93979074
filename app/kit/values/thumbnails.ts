import type { StoredFile } from '@/services/documents/StoredFile';
import type { ShownItem } from './ShownItem';

/** One picture, several, or the two sides of an identity card. */
export type PictureType = 'img' | 'imgList' | 'idCard';

interface StoredPicture extends StoredFile {
  /** The address of the file on this phone. */
  sourceURL?: string;
}

interface Thumbnail {
  uri?: string;
  open: () => void;
}

/** Records store pictures as a list of files, as a single file, or as just an address. */
const picturesIn = (value: unknown): StoredPicture[] =>
  ([value].flat() as (StoredPicture | string | null | undefined)[]).flatMap(picture => {
    if (!picture) return [];
    return typeof picture === 'string' ? { url: picture } : picture;
  });

const toThumbnail = (picture: StoredPicture, index: number, all: StoredPicture[]): Thumbnail => ({
  uri: picture.sourceURL ?? picture.url,
  open: () => $navigate('PdfAndImageView', { value: all, index }),
});

const firstThumbnail = (value: unknown) => picturesIn(value).slice(0, 1).map(toThumbnail);

export function thumbnails(type: PictureType, { value }: ShownItem): Thumbnail[] {
  if (type === 'imgList') return picturesIn(value).map(toThumbnail);
  if (type === 'img') return firstThumbnail(value);
  const { idCardFront, idCardBack } = (value ?? {}) as { idCardFront?: unknown; idCardBack?: unknown };
  return [...firstThumbnail(idCardFront), ...firstThumbnail(idCardBack)];
}
