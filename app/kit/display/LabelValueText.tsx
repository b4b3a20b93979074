import { textOf } from '@/form/choosers/Option';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';

interface LabelValueTextProps {
  title?: string;
  content?: unknown;
  /** Shown between the title and the content. */
  colon?: string;
  numberOfLines?: number;
}

/** A grey line with a label and its value. */
export const LabelValueText = ({
  title,
  content,
  colon = ':\u00a0\u00a0',
  numberOfLines,
}: LabelValueTextProps) => (
  <VyText selectable={false} numberOfLines={numberOfLines} style={style}>
    {`${title}${colon}${textOf(content) || '-'}`}
  </VyText>
);

const style = { color: color.text_secondary, fontSize: FontSize.fs_13 };
