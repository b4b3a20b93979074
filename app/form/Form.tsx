import { observer } from 'mobx-react-lite';
import {
  type ReactElement,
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
import { Popup, type PopupHandle } from '@/VyComponent/base/Popup';
import { ScrollToView } from '@/VyComponent/base/ScrollToView';
import type { VyTextStyle } from '@/VyComponent/base/styleTransform';
import type { VyInputHandle } from '@/VyComponent/base/VyInput';
import type { FormContext, FormValues, SmallFormProps } from './fields';
import {
  type Declaration,
  type Fields,
  type ListenersOf,
  toFieldMap,
  nextTextInput,
  typeOf,
} from './fieldTypes';
import { FormField } from './FormField';
import { FormTitle, type FormTitleProps } from './FormTitle';
import { type FormHandle, FormStore } from './FormStore';
import { edgesOf } from './rowEdges';
import type { SuggestionPopup } from './texts/Suggestions';

/**
 * Fields that depend on the form's values: `({ mode }) => ({ …, reason: { title: '说明', hidden: mode !== 1 } })`. This
 * is declared as a method, so that such functions can name the types of the values that they read.
 */
type FieldsBy<Declared> = { rows(values: FormValues): Declared }['rows'];

export interface FormProps<Declared extends Fields> extends FormTitleProps {
  /** A plain `FormHandle`, without the type of the fields, accepts any values. */
  ref?: Ref<FormHandle<Declared>> | Ref<FormHandle>;
  /** The fields, or a function that returns them for the form's current values. */
  fields: Declared | readonly Fields[] | FieldsBy<Declared | readonly Fields[]>;
  /** The form's state, if a parent keeps it or several forms share it. By default, the form creates its own. */
  store?: FormStore<Declared> | FormStore;
  /**
   * Called after every change, when the form already has the new value: one listener for all fields, or one for each
   * field. Search inputs also pass their popup for suggestions.
   */
  onChangeListener?:
    | ListenersOf<Declared>
    | ((field: keyof Declared & string, value: unknown, extra: Partial<SuggestionPopup>) => void);
  /** Called when a text input loses the focus. */
  onBlur?: (field: keyof Declared & string, value: string | number) => void;
  onEndEditing?: (field: keyof Declared & string, text: string) => void;
  /** Called when a picker without options is pressed: its value is chosen on another screen. */
  pickClickListener?: (field: keyof Declared & string, value: unknown) => void;
  onDelete?: (field: keyof Declared & string) => void;
  /** Shown at the top of every section. */
  formHeaderView?: () => ReactNode;
  footerComponent?: () => ReactNode;
  /** Text colour of inputs that can't be changed. */
  inputDisableColor?: string;
  style?: StyleProp<ViewStyle>;
  /** The style of every field's title. */
  titleStyle?: VyTextStyle;
  showTopRadius?: boolean;
  showBottomRadius?: boolean;
}

/** A form within a field, such as a row of a list. Fields get it as a prop, as importing `Form` would be circular. */
const SmallForm = ({ store, fields }: SmallFormProps) => (
  <Form store={store as FormStore} fields={fields as FieldsBy<Fields>} />
);

/** The listeners as the form calls them. `ListenersOf` has already checked the types of their values. */
type Listeners = Partial<Record<string, (value: unknown, extra: object) => void>>;

/** The body of an edit screen: one row per declared field. */
export const Form = observer(function Form<Declared extends Fields>(props: FormProps<Declared>) {
  const { ref, formHeaderView, showTopRadius = true, showBottomRadius = true } = props;
  const declaredFor = (values: FormValues): Declaration =>
    typeof props.fields === 'function' ? props.fields(values) : props.fields;
  const [store] = useState(() => props.store ?? new FormStore(declaredFor({})));
  const declared = declaredFor(store.submitted);
  const fields = useMemo(() => toFieldMap(declared), [declared]);
  useImperativeHandle(ref as Ref<FormHandle>, () => store, [store]);

  const suggestions = useRef<PopupHandle>(null);
  const body = useRef<View>(null);
  /** Set while suggestions are open: the form grows to make room for them, and the page scrolls to them. */
  const [openSuggestions, setOpenSuggestions] = useState<{ minHeight: number; panel: View }>();
  const scrollToView = useContext(ScrollToView);
  useEffect(() => {
    if (openSuggestions) scrollToView(openSuggestions.panel);
  }, [openSuggestions, scrollToView]);

  // Fields call the latest listeners through this ref, so that new listeners don't re-render them.
  const latest = useRef({ ...props, fields });
  latest.current = { ...props, fields };
  const context = useMemo<FormContext>(() => {
    const inputs = new Map<string, VyInputHandle>();
    return {
      form: store,
      SmallForm,
      suggestions,
      optionsOf: field => store.options.get(field),
      onChange: (field, value, extra = {}) => {
        const { fields: declared, onChangeListener: listener } = latest.current;
        const config = declared.get(field);
        store.change(field, value, config && typeOf(config).isTextInput);
        if (typeof listener === 'function') listener(field, value, extra);
        else (listener as Listeners | undefined)?.[field]?.(value, extra);
        config?.onChange?.(value, extra);
      },
      onBlur: (field, value) => {
        store.startLookUp(field);
        latest.current.onBlur?.(field, value);
      },
      onEndEditing: (field, text) => latest.current.onEndEditing?.(field, text),
      onDelete: field => latest.current.onDelete?.(field),
      get pickClickListener() {
        return latest.current.pickClickListener;
      },
      get inputDisableColor() {
        return latest.current.inputDisableColor;
      },
      returnKeyProps: field => {
        const next = nextTextInput(latest.current.fields, field);
        return {
          iRef: input => void (input ? inputs.set(field, input) : inputs.delete(field)),
          returnKeyType: next ? 'next' : 'done',
          onSubmitEditing: next ? () => inputs.get(next)?.focus() : undefined,
        };
      },
    };
  }, [store]);

  useLayoutEffect(() => store.registerFields(fields, context), [store, fields, context]);
  useLayoutEffect(() => () => store.unregisterFields(context), [store, context]);

  const configs = [...fields.values()];
  return (
    <View
      ref={body}
      collapsable={false}
      style={[props.style, openSuggestions && { minHeight: openSuggestions.minHeight }]}
    >
      <FormTitle {...props} roundTop={showTopRadius} />
      {[...fields.keys()].map((name, index) => {
        // If the form has a title bar, that has the rounded corners.
        const topRadius = showTopRadius && !(index === 0 && props.formTitle);
        const edges = edgesOf(configs, index, { showTopRadius: topRadius, showBottomRadius });
        return (
          <FormField
            key={name}
            {...edges}
            name={name}
            config={configs[index] ?? {}}
            store={store}
            context={context}
            header={
              edges.first && (
                <>
                  <FormTitle
                    formTitle={configs[index]?.section}
                    formTitleMark={props.formTitleMark}
                    roundTop={topRadius}
                  />
                  {formHeaderView?.()}
                </>
              )
            }
            formTitleStyle={props.titleStyle}
          />
        );
      })}
      {props.footerComponent?.()}
      <Popup
        ref={suggestions}
        relativeRef={body}
        triangle
        onPanelLayout={(minHeight, panel) => setOpenSuggestions({ minHeight, panel })}
        onHide={() => setOpenSuggestions(undefined)}
      />
    </View>
  );
  // The cast drops a call signature that `observer` adds, which would accept listeners for any field.
}) as <Declared extends Fields>(props: FormProps<Declared>) => ReactElement;
