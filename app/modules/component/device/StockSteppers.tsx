import { LabeledFieldRow } from '@/form/LabeledFieldRow';
import { NumberStepper } from '@/form/numbers/NumberStepper';
import { type Stock, withTotal } from './Stock';

const MAX_COUNT = 10000;

interface StockSteppersProps<Own extends Stock> {
  count: Own;
  /** The smallest total that can be entered. */
  least?: number;
  disabled?: boolean;
  onChange: (count: Own) => void;
  /** Called when the user has entered more free machines than there are, and the number was lowered. */
  onLowered?: () => void;
}

/** Inputs for how many machines a warehouse has, and how many of them are free. */
export function StockSteppers<Own extends Stock>({
  count,
  least = 0,
  disabled,
  onChange,
  onLowered,
}: StockSteppersProps<Own>) {
  const changeTotal = (total: number) => onChange(withTotal(count, total));
  const reportLowered = () => {
    if (Number(count.deviceCount) > Number(count.totalCount)) onLowered?.();
  };
  return (
    <>
      <LabeledFieldRow title="总台量">
        <NumberStepper
          title="总台量"
          value={count.totalCount}
          min={least}
          max={MAX_COUNT}
          numberType="integer"
          unit="台"
          disabled={disabled}
          onChange={totalCount => onChange({ ...count, totalCount })}
          onBlur={total => {
            reportLowered();
            changeTotal(total);
          }}
          onButtonAction={(_, total) => changeTotal(total)}
        />
      </LabeledFieldRow>
      <LabeledFieldRow title="闲置待租台量">
        <NumberStepper
          title="闲置待租台量"
          value={count.deviceCount}
          max={Number(count.totalCount)}
          numberType="integer"
          unit="台"
          disabled={disabled}
          onChange={deviceCount => onChange({ ...count, deviceCount })}
          onBlur={reportLowered}
        />
      </LabeledFieldRow>
    </>
  );
}
