import type { ReactNode } from 'react';
import type { ImageStyle, StyleProp, TextProps, TextStyle } from 'react-native';
import type { PictureName } from '@/VyComponent/common/images/images';
import type { MapPoint } from '@/services/places/GEO';
import type { FileLinkType } from './fileLinks';
import type { PictureType } from './thumbnails';

/** Text types differ in what a press does. */
type TextType = 'phone' | 'location' | 'clipboard';

/** How a value is drawn. Its form depends on it: a text, files, documents, the wording of a contract. */
export type ShownType = TextType | PictureType | FileLinkType | 'sentence';

/** A named value of a record, as cards and detail pages show it. */
export interface ShownItem extends MapPoint {
  name?: string;
  value?: unknown;
  /** Plain text unless told otherwise. */
  type?: ShownType;
  /** Follows a text. */
  unit?: string | null;
  /** Makes a text pressable. */
  onPress?: () => void;
  /** Tells what `onPress` does, in place of an arrow; null where the text does. */
  icon?: PictureName | null;
  numberOfLines?: number;
  ellipsizeMode?: TextProps['ellipsizeMode'];
  /** Draws a value that is there in place of all built-in ways. */
  renderValue?: (value: never) => ReactNode;
  /** Documents may be read, not kept. */
  prohibitDownload?: boolean;
  /** Dialled in place of the value. */
  telPhone?: string;
  /** Of the two pictures of an identity card. */
  idCardViewStyle?: StyleProp<ImageStyle>;
  /** Of a single picture. */
  style?: StyleProp<ImageStyle>;
}

export interface ValueProps {
  item: ShownItem;
  /** Texts that are pressed as part of a card are not selectable. */
  selectable?: boolean;
  textStyle?: StyleProp<TextStyle>;
  /** Over the text's style where a press does something. */
  pressableStyle?: StyleProp<TextStyle>;
}
