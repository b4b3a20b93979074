import { FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { TagRow, type Tag } from '@/kit/display/TagRow';

interface ModelHeadProps {
  model: { deviceName?: string; deviceLeasingTags?: readonly Tag[] | null };
  color?: 'brown' | 'red';
}

/** The head of a group of devices of the same model. */
export const ModelHead = ({ model, color = 'brown' }: ModelHeadProps) => (
  <>
    <VyText selectable={false} style={name}>
      {model.deviceName || '-'}
    </VyText>
    <TagRow hollow color={color} tags={model.deviceLeasingTags ?? []} />
  </>
);

const name = { fontSize: FontSize.fs_16, fontWeight: '600' } as const;
