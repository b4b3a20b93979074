import { observer } from 'mobx-react-lite';
import {
  type ReactNode,
  type Ref,
  useContext,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Popup, type PopupHandle } from '@/app-components/Popup';
import { ShowView } from '@/VyComponent/base/ShowView';
import type { VyTextStyle } from '@/VyComponent/base/styleTransform';
import type { VyInputHandle } from '@/VyComponent/base/VyInput';
import type { AnyField, FormAround, FormValues } from './fields';
import { type Fields, typedAfter } from './fieldTypes';
import { FormField } from './FormField';
import { FormTitle, type FormTitleProps } from './FormTitle';
import { type FormHandle, HeldValues } from './HeldValues';
import { edgesOf } from './rowEdges';
import type { SuggestionPopup } from './Suggestions';

export interface FormProps<Declared extends Fields> extends FormTitleProps {
  ref?: Ref<FormHandle<Declared>>;
  /**
   * The rows. As a function they follow what the form submits: `({ mode }) => ({ …, reason: { hidden: mode !== 1 } })`.
   */
  fields: Declared | ((values: FormValues) => Declared);
  /** After every change, when the form holds the new value. Search inputs hand over their suggestion popup. */
  onChangeListener?: (field: string, value: unknown, extra: Partial<SuggestionPopup>) => void;
  /** A typed field lost the focus. */
  onBlur?: (field: string, value: unknown) => void;
  onEndEditing?: (field: string, text: string) => void;
  /** Presses on pickers that are filled on another screen. */
  pickClickListener?: (field: string, value: unknown) => void;
  onDelete?: (field: string) => void;
  /** At the top of every section. */
  formHeaderView?: () => ReactNode;
  footerComponent?: () => ReactNode;
  /** Text colour of inputs that can't be changed. */
  inputDisableColor?: string;
  style?: StyleProp<ViewStyle>;
  /** Of every row's title. */
  titleStyle?: VyTextStyle;
  showTopRadius?: boolean;
  showBottomRadius?: boolean;
}

/** The body of an edit screen: one row per declared field. */
export const Form = observer(function Form<Declared extends Fields>(props: FormProps<Declared>) {
  const { ref, formHeaderView, showTopRadius = true, showBottomRadius = true } = props;
  const fieldsFor = (values: FormValues) =>
    typeof props.fields === 'function' ? props.fields(values) : props.fields;
  const [held] = useState(() => new HeldValues<Declared>(fieldsFor({})));
  const fields = fieldsFor(held.submitted);
  useImperativeHandle(ref, () => held, [held]);
  useLayoutEffect(() => held.declare(fields), [held, fields]);

  const suggestions = useRef<PopupHandle>(null);
  const body = useRef<View>(null);
  /** Open suggestions: the form grows until they have room, and the page shows them. */
  const [dropped, setDropped] = useState<{ minHeight: number; panel: View }>();
  const showView = useContext(ShowView);
  useEffect(() => {
    if (dropped) showView(dropped.panel);
  }, [dropped, showView]);

  // Fields reach the listeners of the latest drawing without being drawn again for them.
  const latest = useRef({ ...props, fields });
  latest.current = { ...props, fields };
  const around = useMemo<FormAround>(() => {
    const inputs = new Map<string, VyInputHandle>();
    return {
      suggestions,
      optionsOf: field => held.options.get(field),
      onChange: (field, value, extra = {}) => {
        const config: AnyField | undefined = latest.current.fields[field];
        held.put(field, value);
        latest.current.onChangeListener?.(field, value, extra);
        config?.onChange?.(value, extra);
      },
      onBlur: (field, value) => latest.current.onBlur?.(field, value),
      onEndEditing: (field, text) => latest.current.onEndEditing?.(field, text),
      onDelete: field => latest.current.onDelete?.(field),
      get pickClickListener() {
        return latest.current.pickClickListener;
      },
      get inputDisableColor() {
        return latest.current.inputDisableColor;
      },
      typing: field => {
        const next = typedAfter(latest.current.fields, field);
        return {
          iRef: input => void (input ? inputs.set(field, input) : inputs.delete(field)),
          returnKeyType: next ? 'next' : 'done',
          onSubmitEditing: next ? () => inputs.get(next)?.focus() : undefined,
        };
      },
    };
  }, [held]);

  const configs = Object.values<AnyField>(fields);
  return (
    <View
      ref={body}
      collapsable={false}
      style={[props.style, dropped && { minHeight: dropped.minHeight, zIndex: 1 }]}
    >
      <FormTitle {...props} roundTop={showTopRadius} />
      {Object.keys(fields).map((name, index) => {
        // Under a title bar, that one has the corners.
        const topRadius = showTopRadius && !(index === 0 && props.formTitle);
        const edges = edgesOf(configs, index, { showTopRadius: topRadius, showBottomRadius });
        return (
          <FormField
            key={name}
            {...edges}
            name={name}
            config={configs[index] ?? {}}
            held={held}
            around={around}
            header={edges.first ? formHeaderView?.() : undefined}
            formTitleStyle={props.titleStyle}
          />
        );
      })}
      {props.footerComponent?.()}
      <Popup
        ref={suggestions}
        relativeRef={body}
        triangle
        onReach={(minHeight, panel) => setDropped({ minHeight, panel })}
        onHide={() => setDropped(undefined)}
      />
    </View>
  );
});
