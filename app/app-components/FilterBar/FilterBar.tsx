import { mapValues } from 'es-toolkit';
import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import {
  Keyboard,
  type LayoutRectangle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
} from 'react-native';
import { type FilterResult, labelAt } from '@/form/filterPanels/filterModel';
import { useWindowSize } from '@/platform/window';
import { Popup, type PopupHandle } from '@/VyComponent/base/Popup';
import { color } from '@/VyComponent/base/theme';
import { useCloseOnBack } from '@/VyComponent/base/useCloseOnBack';
import { useWhileFocused } from '@/VyComponent/base/useWhileFocused';
import { FilterButton } from './FilterButton';
import { type FilterConfig, type FilterConfigs, panelProps } from './FilterConfig';
import { FilterOptions } from './FilterOptions';
import { FilterPanel } from './FilterPanel';
import { FilterSearch } from './FilterSearch';
import { SearchBox, type SearchBoxProps } from './SearchBox';

export interface FilterBarProps
  extends Omit<ViewProps, 'onLayout' | 'children'>, Pick<SearchBoxProps, 'pause'> {
  /** The filters by name, in the order of their buttons. */
  configs: FilterConfigs;
  /** Called with a filter's name and the chosen entry, or with "keyword" and the text to search for. */
  onChange: (key: string, value: unknown) => void;
  noSearch?: boolean;
  /** The search box opens in a full-screen modal. */
  fullScreenSearch?: boolean;
  placeholder?: string;
  inputTextStyle?: StyleProp<TextStyle>;
  leftComponent?: ReactNode;
  rightComponent?: () => ReactNode;
}

type Choice = FilterResult & { ids?: readonly unknown[] };

const choiceAtStart = ({ start, ...config }: FilterConfig): Choice | undefined =>
  start && { data: [[start]], label: labelAt(panelProps(config), start, 0), value: start };

const LEAST = 160;

/** The minimum width of the search box: enough to type in, and for the whole placeholder if that fits on a line. */
function widthFor(placeholder = '', windowWidth: number): number {
  const whole = 70 + 14 * placeholder.length;
  return whole < windowWidth - 24 ? Math.max(LEAST, whole) : LEAST;
}

/** The row of filters and search above a list. It remembers what the user has chosen. */
export function FilterBar({
  configs,
  onChange,
  noSearch = false,
  fullScreenSearch = false,
  placeholder,
  pause,
  inputTextStyle,
  leftComponent,
  rightComponent,
  style,
  ...view
}: FilterBarProps) {
  const [choices, setChoices] = useState<Record<string, Choice | undefined>>(() =>
    mapValues(configs, choiceAtStart),
  );
  const [openKey, setOpenKey] = useState<string>();
  const { width } = useWindowSize();
  const popup = useRef<PopupHandle>(null);
  const bar = useRef<LayoutRectangle>(undefined);
  const [fetched] = useState(() => new FilterOptions());

  // Fetches the options as soon as the bar is shown, so that they are there when a panel opens.
  useEffect(() => fetched.fetch(configs), [configs, fetched]);

  useCloseOnBack(openKey !== undefined, () => popup.current?.hide());
  useWhileFocused(useCallback(() => () => popup.current?.hide(), []));

  const choose = (key: string, choice: Choice) => {
    popup.current?.hide();
    setChoices(current => ({ ...current, [key]: choice }));
    onChange(key, choice.value);
  };

  const press = (key: string) => {
    const config = configs[key];
    if (key === openKey || !config) return popup.current?.hide();
    // The keyboard would cover the panel's buttons.
    Keyboard.dismiss();
    setOpenKey(key);
    fetched.fetch(configs);
    popup.current?.show({
      anchorLayout: bar.current,
      render: () => (
        <FilterPanel
          key={key}
          filterKey={key}
          config={config}
          value={choices[key]?.data}
          ids={choices[key]?.ids}
          fetched={fetched}
          onChange={choice => choose(key, choice)}
        />
      ),
    });
  };

  const search = ({ text }: { text: string }) => onChange('keyword', text);

  return (
    <>
      <View
        {...view}
        style={[styles.bar, style]}
        onLayout={({ nativeEvent }) => (bar.current = nativeEvent.layout)}
      >
        {leftComponent}
        <View style={styles.buttons}>
          {Object.entries(configs).map(([key, { name }]) => (
            <FilterButton
              key={key}
              label={choices[key]?.label ?? name}
              active={key === openKey}
              hasSelected={!!choices[key]?.label}
              onPress={() => press(key)}
            />
          ))}
        </View>
        {!noSearch && fullScreenSearch && <FilterSearch placeholder={placeholder} onChange={search} />}
        {!noSearch && !fullScreenSearch && (
          <View style={[styles.search, { minWidth: widthFor(placeholder, width) }]}>
            <SearchBox placeholder={placeholder} pause={pause} style={inputTextStyle} onChange={search} />
          </View>
        )}
        {rightComponent?.()}
      </View>
      <Popup
        ref={popup}
        backdrop
        shrinksToFit
        animationType="scroll"
        style={styles.panel}
        onHide={() => setOpenKey(undefined)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    // A search box that doesn't fit beside the buttons moves below them. Phones only consider its `minWidth` for that.
    flexWrap: 'wrap',
    rowGap: 6,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    paddingVertical: 6,
    backgroundColor: color.white,
  },
  buttons: { flexDirection: 'row' },
  search: { flex: 1, flexDirection: 'row' },
  panel: { maxHeight: 400, overflow: 'hidden' },
});
