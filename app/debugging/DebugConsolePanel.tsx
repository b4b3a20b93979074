import { observer } from 'mobx-react-lite';
import { FlatList, StyleSheet, View } from 'react-native';
import type { LogLevel } from '@/services/getLogger';
import { DeviceClipBoard } from '@/services/phone/DeviceClipBoard';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyHomeIndicatorPlaceholder } from '@/VyComponent/base/VyHomeIndicatorPlaceholder';
import { VySimpleModal } from '@/VyComponent/base/VySimpleModal';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { type ConsoleLine, consoleLines } from './capture';

const COLOURS: Record<LogLevel, string> = {
  debug: color.text_tertiary,
  info: color.text_primary,
  warn: '#B86E00',
  error: color.red,
};

const lineText = ({ time, text }: ConsoleLine) => `${time} ${text}`;

/** Shows and copies the app's requests and logs, for testers without a computer at hand. */
export const DebugConsolePanel = observer(function DebugConsolePanel({
  visible,
  onClose,
}: {
  visible: boolean;
  onClose: () => void;
}) {
  const lines = consoleLines.slice();
  return (
    <VySimpleModal visible={visible} offsetY={px2dp(120)} label="调试信息" onClose={onClose}>
      <View style={styles.head}>
        <VyText style={styles.title}>调试信息</VyText>
        <VyTouch onPress={() => DeviceClipBoard.set(lines.map(lineText).join('\n'))}>
          <VyText selectable={false}>复制</VyText>
        </VyTouch>
      </View>
      <FlatList
        data={lines}
        keyExtractor={(_, index) => String(lines.length - index)}
        renderItem={({ item }) => (
          <VyText selectable style={[styles.line, { color: COLOURS[item.level] }]}>
            {lineText(item)}
          </VyText>
        )}
        ListFooterComponent={VyHomeIndicatorPlaceholder}
      />
    </VySimpleModal>
  );
});

const styles = StyleSheet.create({
  head: { flexDirection: 'row', justifyContent: 'space-between', padding: px2dp(12) },
  title: { fontWeight: 'bold' },
  line: { paddingHorizontal: px2dp(12), paddingVertical: px2dp(4), fontSize: FontSize.fs_11 },
});
