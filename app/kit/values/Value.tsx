import type { ReactNode } from 'react';
import { VyText } from '@/VyComponent/base/VyText';
import type { Sentence } from '../sentence/sentence';
import { SentenceText } from '../sentence/SentenceText';
import { fileNamesOf } from './fileNamesOf';
import type { ValueProps, ShownType } from './ShownItem';
import { TextValue } from './TextValue';
import { pictureRowOf } from './pictureRowOf';

const drawings: Record<ShownType, (props: ValueProps) => ReactNode> = {
  phone: TextValue,
  location: TextValue,
  clipboard: TextValue,
  img: pictureRowOf('img'),
  imgList: pictureRowOf('imgList'),
  idCard: pictureRowOf('idCard'),
  pdf: fileNamesOf('pdf'),
  excel: fileNamesOf('excel'),
  'pdf&image': fileNamesOf('pdf&image'),
  fileList: fileNamesOf('fileList'),
  sentence: ({ item, textStyle }) => <SentenceText pieces={item.value as Sentence} style={textStyle} />,
};

interface Props extends ValueProps {
  /** Shown for a missing value; "invisible" shows nothing. */
  defaultContent?: string;
}

const isMissing = (value: unknown) => value == null || (Array.isArray(value) && value.length === 0);

/** Shows the value of an item according to its type. */
export function Value({ defaultContent = '-', selectable = true, ...props }: Props) {
  const { value, type, renderValue } = props.item;
  if (isMissing(value)) {
    return defaultContent === 'invisible' ? null : <VyText style={props.textStyle}>{defaultContent}</VyText>;
  }
  if (renderValue) return renderValue(value as never);
  const Drawing = type ? drawings[type] : TextValue;
  return <Drawing {...props} selectable={selectable} />;
}
