import { textOf } from '@/form/choosers/Option';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';

interface LabelValueTextProps {
  title?: string;
  content?: unknown;
  numberOfLines?: number;
}

/** One grey line: a label and what it stands for. */
export const LabelValueText = ({ title, content, numberOfLines }: LabelValueTextProps) => (
  <VyText selectable={false} numberOfLines={numberOfLines} style={style}>
    {`${title}:\u00a0\u00a0${textOf(content) || '-'}`}
  </VyText>
);

const style = { color: color.text_secondary, fontSize: FontSize.fs_13 };
