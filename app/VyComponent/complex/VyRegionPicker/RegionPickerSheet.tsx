import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import type { RegionEntry } from '@/config/regions/regionTable';
import { checkedRegions, DEPTH, regionChain } from '@/services/places/checkedRegions';
import { builtInRegions, type RegionTreeNode } from '@/services/places/regions';
import { check, type Checks, stateOf } from '@/services/trees/checks';
import { treeColumns, type Path, selectNode } from '@/services/trees/path';
import { px2dp } from '../../base/metrics';
import type { OverlayHandle } from '../../base/Overlay';
import { color, FontSize } from '../../base/theme';
import { VySimpleModal } from '../../base/VySimpleModal';
import { VyText } from '../../base/VyText';
import { RegionList, type RegionListStyle } from './RegionList';
import { RegionTabBar, type RegionTabStyle } from './RegionTabBar';

export interface RegionPickerHandle {
  /** Opens the sheet at its first level. */
  open: () => void;
}

interface RegionPickerSheetProps {
  ref?: Ref<RegionPickerHandle>;
  title?: string;
  /** The label of the tab for the level to choose next. */
  prompt?: string;
  confirmText?: string;
  cancelText?: string;
  /** Shows checkboxes to choose several regions, instead of a single one. */
  multiple?: boolean;
  /** How a single region is reported: nested inside the regions around it, or as a list that begins with those. */
  resultFormat?: 'tree' | 'array';
  onChange?: (regions: RegionTreeNode[] | RegionEntry[]) => void;
  activeColor?: string;
  titleStyle?: { content?: StyleProp<ViewStyle>; text?: StyleProp<TextStyle> };
  contentStyle?: StyleProp<ViewStyle>;
  listStyle?: RegionListStyle;
  tabStyle?: RegionTabStyle;
}

/**
 * A sheet to choose a region level by level, with a tab for each level.
 * @deprecated Use a field of the type `address`, or `useAddressSelector` outside forms.
 */
export function RegionPickerSheet({
  ref,
  title = '选择区域',
  prompt = '请选择',
  confirmText = '完成',
  cancelText = '取消',
  multiple = false,
  resultFormat = 'tree',
  onChange,
  activeColor = color.red,
  titleStyle,
  contentStyle,
  listStyle,
  tabStyle,
}: RegionPickerSheetProps) {
  const modal = useRef<OverlayHandle>(null);
  const [visible, setVisible] = useState(false);
  const [path, setPath] = useState<Path<RegionEntry>>([]);
  const [checks, setChecks] = useState<Checks>(new Set());
  const [tab, setTab] = useState(0);

  const open = () => {
    setPath([]);
    setChecks(new Set());
    setTab(0);
    setVisible(true);
  };
  useImperativeHandle(ref, () => ({ open }));

  const close = () => void modal.current?.close();
  const finish = (chosen: Path<RegionEntry>) => {
    if (multiple) onChange?.(checkedRegions(checks));
    else onChange?.(resultFormat === 'tree' ? regionChain(chosen) : [...chosen]);
    close();
  };

  const choose = (region: RegionEntry) => {
    const chosen = selectNode(path.slice(0, tab + 1), tab, region);
    setPath(chosen);
    if (chosen.length < DEPTH) setTab(tab + 1);
    else if (!multiple) finish(chosen);
  };

  const regions = builtInRegions();
  const tabs = path.map(({ name }) => name);
  if (tabs.length < DEPTH) tabs.push(prompt);

  const { height } = useWindowDimensions();
  return (
    <VySimpleModal
      ref={modal}
      visible={visible}
      viewHeight={Math.floor((4 * height) / 6)}
      label={title}
      onClose={() => setVisible(false)}
    >
      <View style={[styles.header, titleStyle?.content]}>
        <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={close}>
          <VyText style={[styles.buttonText, styles.cancel]}>{cancelText}</VyText>
        </TouchableOpacity>
        <VyText style={[styles.title, titleStyle?.text]}>{title}</VyText>
        <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={() => finish(path)}>
          <VyText style={[styles.buttonText, styles.confirm]}>{confirmText}</VyText>
        </TouchableOpacity>
      </View>
      <View style={[styles.content, contentStyle]}>
        <RegionTabBar
          tabs={tabs}
          active={tab}
          activeColor={activeColor}
          tabStyle={tabStyle}
          onPress={setTab}
        />
        <RegionList
          key={`${tab} ${path[tab - 1]?.code}`}
          regions={treeColumns(regions, path, DEPTH)[tab] ?? []}
          chosen={multiple && tab === DEPTH - 1 ? undefined : path[tab]}
          activeColor={activeColor}
          listStyle={listStyle}
          onPress={choose}
          stateOf={multiple ? region => stateOf(regions, checks, region) : undefined}
          onCheck={region =>
            setChecks(check(regions, checks, region, stateOf(regions, checks, region) === 'none'))
          }
        />
      </View>
    </VySimpleModal>
  );
}

const styles = StyleSheet.create({
  header: {
    height: px2dp(40),
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: '#EEE',
  },
  button: { width: px2dp(80), height: '100%', alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontWeight: '900' },
  cancel: { color: color.label_gray_p },
  confirm: { color: color.red },
  title: { flex: 1, textAlign: 'center', fontSize: FontSize.fs_15, color: '#222' },
  content: { flex: 1 },
});
