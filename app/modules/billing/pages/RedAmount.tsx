import { textOf } from '@/form/choosers/Option';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyText } from '@/VyComponent/base/VyText';

interface RedAmountProps {
  name: string;
  amount?: number | string;
}

export const RedAmount = ({ name, amount }: RedAmountProps) => (
  <VyText selectable={false}>
    {name}：
    <VyText selectable={false} style={RED}>
      {textOf(amount) || '-'}
    </VyText>
    元
  </VyText>
);

const RED = { color: '#D92500', fontSize: px2dp(18), fontWeight: 'bold' } as const;
