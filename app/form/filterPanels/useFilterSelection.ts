import { dictStore } from '@/stores/dictStore';
import { useStateFrom } from '../choosers/useStateFrom';
import {
  singleChoice,
  filterColumns,
  type FilterLevels,
  type FilterNode,
  type FilterPath,
  type FilterResult,
  isAll,
  startsWithPath,
  togglePath,
} from './filterModel';

export interface FilterPanelProps extends FilterLevels {
  /** The name of a list in `dictStore.dictData`, which is used instead of `options`. */
  type?: string;
  /** Several choices, confirmed together. */
  multiple?: boolean;
  value?: readonly FilterPath[];
  onChange: (result: FilterResult) => void;
}

const NOTHING: readonly FilterPath[] = [];

const builtIn: Record<string, readonly FilterNode[] | undefined> = dictStore.dictData;

/** The state of a filter panel: what is open and what is chosen. The panel opens at the last choice. */
export function useFilterSelection({
  type = '',
  multiple = false,
  value = NOTHING,
  onChange,
  ...rest
}: FilterPanelProps) {
  const levels: FilterLevels = { ...rest, options: builtIn[type] ?? rest.options };
  const [open, setOpen] = useStateFrom(value, paths => paths.at(-1) ?? []);
  const [selection, setSelection] = useStateFrom(value, paths => [...paths]);

  const report = ({ data, label }: Omit<FilterResult, 'value'>) =>
    onChange({ data, label, value: data.at(-1)?.at(-1) ?? [] });

  const press = (node: FilterNode, level: number) => {
    const path = [...open.slice(0, level), node];
    setOpen(path);
    if (!multiple) {
      const result = singleChoice(levels, path);
      if (result) report(result);
    } else if (path.length === (levels.level ?? 1) || isAll(levels, node, level)) {
      setSelection(togglePath(levels, selection, path));
    }
  };

  return {
    levels,
    open,
    columns: filterColumns(levels, open),
    isOpen: (node: FilterNode, level: number) =>
      startsWithPath(levels, open, [...open.slice(0, level), node]),
    /** Whether a node is chosen, or something below it. */
    isChosen: (node: FilterNode, level: number) =>
      selection.some(path => startsWithPath(levels, path, [...open.slice(0, level), node])),
    /** Whether there is nothing below a node that could still be chosen. */
    isLast: (node: FilterNode, level: number) =>
      level === (levels.level ?? 1) - 1 || isAll(levels, node, level),
    press,
    setOpen,
    confirm: () =>
      report({ data: selection, label: selection.length > 0 ? `选中${selection.length}项` : null }),
    reset: () => {
      setSelection([]);
      report({ data: [], label: null });
    },
  };
}
