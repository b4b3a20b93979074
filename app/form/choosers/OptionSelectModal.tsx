import { type Ref, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Path } from '@/services/trees/path';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyHomeIndicatorPlaceholder } from '@/VyComponent/base/VyHomeIndicatorPlaceholder';
import { VySimpleModal } from '@/VyComponent/base/VySimpleModal';
import { VyText } from '@/VyComponent/base/VyText';
import { CascadeOptionList } from './CascadeOptionList';
import { selectionOf, toggled, valueOf, valuesOf } from './chosenOptions';
import { ConfirmBar } from './ConfirmBar';
import { type Option, type OptionFields, read, textOf } from './Option';
import { OptionList } from './OptionList';
import { type SheetHandle, usePopup } from './usePopup';
import { usePopupToast } from './usePopupToast';
import { useStateFrom } from './useStateFrom';

export interface OptionSelectModalProps extends OptionFields {
  ref?: Ref<SheetHandle>;
  data?: readonly Option[];
  /** "multi" shows a tree. */
  type?: string;
  /** "multiple" allows several choices. */
  pickerType?: string;
  /** The maximum number of choices with "multiple". */
  maxSize?: number;
  /** The current choice: a plain value, or a former result of this popup. */
  value?: unknown;
  /** Shown above the options, but not above a tree. */
  tip?: string;
  /** Receives the option, the `MultiOptionSelection`, or the leaf of a tree, whose `value` is then the path to it. */
  onPress?: (result: object | string | number) => void;
}

const openPathOf = (value: unknown): Path<unknown> => [valueOf(value) ?? []].flat();

/** The app's option popup: one choice, several, or a choice deep in a tree. */
export function OptionSelectModal({
  ref,
  data = [],
  type,
  pickerType,
  maxSize,
  value,
  tip,
  onPress,
  ...fields
}: OptionSelectModalProps) {
  const { isUsed, close, sheet } = usePopup(ref);
  const [values, setValues] = useStateFrom(value, valuesOf);
  const [open, setOpen] = useStateFrom(value, openPathOf);
  const { ToastView, showToast } = usePopupToast();

  // While options are being reloaded, the former ones stay.
  const options = useRef(data);
  if (data.length > 0) options.current = data;

  if (!isUsed) return null;

  const isTree = type === 'multi';
  const isMultiple = pickerType === 'multiple';

  const choose = (result: object | string | number) => {
    onPress?.(result);
    close();
  };

  const toggle = (option: Option) => {
    const next = toggled(values, read(option, fields.itemValue));
    const isTooMany = next.length > values.length && next.length > (maxSize ?? Infinity);
    if (isTooMany) showToast(`至多选择${maxSize}项！`);
    else setValues(next);
  };

  return (
    <VySimpleModal {...sheet} offsetY={isTree ? 300 : 400} label={tip}>
      <View style={styles.list}>
        {isTree ? (
          <CascadeOptionList
            {...fields}
            data={options.current}
            open={open}
            onOpen={setOpen}
            onChoose={(leaf, ids) =>
              choose({
                ...(typeof leaf === 'object' && leaf),
                label: textOf(leaf, fields.itemKey),
                value: ids,
              })
            }
          />
        ) : (
          <>
            {!!tip && <VyText style={styles.tip}>{tip}</VyText>}
            <OptionList
              {...fields}
              data={options.current}
              isChosen={isMultiple ? own => values.includes(own) : own => own === valueOf(value)}
              onPress={isMultiple ? toggle : choose}
            />
          </>
        )}
        {ToastView}
      </View>
      {isMultiple && !isTree && (
        <ConfirmBar onPress={() => choose(selectionOf(options.current, values, fields))} />
      )}
      <VyHomeIndicatorPlaceholder />
    </VySimpleModal>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  tip: {
    paddingLeft: px2dp(10),
    paddingVertical: px2dp(6),
    backgroundColor: '#e1e1e1',
    fontWeight: 'bold',
  },
});
