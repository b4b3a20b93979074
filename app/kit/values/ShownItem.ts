import type { ReactNode } from 'react';
import type { ImageStyle, StyleProp, TextProps, TextStyle } from 'react-native';
import type { PictureName } from '@/VyComponent/common/images/images';
import type { MapPoint } from '@/services/places/GEO';
import type { FileLinkType } from './fileLinks';
import type { PictureType } from './thumbnails';

/** Text types differ in what a press does. */
type TextType = 'phone' | 'location' | 'clipboard';

/**
 * How a value is shown. What `value` has to be depends on this: a text, files, documents, or the wording of a contract.
 */
export type ShownType = TextType | PictureType | FileLinkType | 'sentence';

/** A named value of a record, as cards and detail pages show it. */
export interface ShownItem extends MapPoint {
  name?: string;
  value?: unknown;
  /** Plain text by default. */
  type?: ShownType;
  /** Appended to a text. */
  unit?: string | null;
  /** Makes a text pressable. */
  onPress?: () => void;
  /** An icon that says what `onPress` does; by default an arrow. Null if the text says it already. */
  icon?: PictureName | null;
  numberOfLines?: number;
  ellipsizeMode?: TextProps['ellipsizeMode'];
  /** Renders the value in a way of its own, unless it is missing. */
  renderValue?: (value: never) => ReactNode;
  /** Documents can be viewed, but not downloaded. */
  prohibitDownload?: boolean;
  /** The number that is dialled, if it isn't the value. */
  telPhone?: string;
  /** The style of the two pictures of an identity card. */
  idCardViewStyle?: StyleProp<ImageStyle>;
  /** The style of a single picture. */
  style?: StyleProp<ImageStyle>;
}

export interface ValueProps {
  item: ShownItem;
  /** Texts that are pressed as part of a card are not selectable. */
  selectable?: boolean;
  textStyle?: StyleProp<TextStyle>;
  /** Added to the text's style if a press does something. */
  pressableStyle?: StyleProp<TextStyle>;
}
