import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import { px2dp } from './metrics';
import type { MenuOption } from './OptionMenu';
import { color } from './theme';
import { VyHomeIndicatorPlaceholder } from './VyHomeIndicatorPlaceholder';
import { VySimpleModal } from './VySimpleModal';
import { VyText } from './VyText';
import { VyTouch } from './VyTouch';

interface VyPopupProps {
  VyModalRef?: Ref<{ setVisible: (flag: boolean) => void }>;
  dataList?: MenuOption[];
}

/**
 * An action sheet.
 * @deprecated Use `chooseAction`.
 */
export function VyPopup({ VyModalRef, dataList = [] }: VyPopupProps) {
  const [visible, setVisible] = useState(false);
  useImperativeHandle(VyModalRef, () => ({ setVisible }), []);
  return (
    <VySimpleModal heightAuto visible={visible} onClose={() => setVisible(false)}>
      {dataList.map(({ name, onPress }) => (
        <VyTouch
          key={name}
          style={styles.row}
          onPress={() => {
            setVisible(false);
            onPress?.();
          }}
        >
          <VyText selectable={false}>{name}</VyText>
        </VyTouch>
      ))}
      <VyHomeIndicatorPlaceholder />
    </VySimpleModal>
  );
}

const styles = StyleSheet.create({
  row: {
    height: px2dp(48),
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: color.line_tertiary,
  },
});
