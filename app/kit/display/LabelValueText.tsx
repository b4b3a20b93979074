import { textOf } from '@/form/choosers/Option';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';

interface LabelValueTextProps {
  title?: string;
  content?: unknown;
  /** Between the two. */
  colon?: string;
  numberOfLines?: number;
}

/** One grey line: a label and what it stands for. */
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
