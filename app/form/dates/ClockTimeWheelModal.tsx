import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import type { OverlayHandle } from '@/VyComponent/base/Overlay';
import { FontSize } from '@/VyComponent/base/theme';
import { VyHomeIndicatorPlaceholder } from '@/VyComponent/base/VyHomeIndicatorPlaceholder';
import { VySimpleModal } from '@/VyComponent/base/VySimpleModal';
import { VyText } from '@/VyComponent/base/VyText';
import { HOUR, type Moment, now, timeText } from '@/VyComponent/base/wheel/moment';
import { MomentWheels } from '@/VyComponent/base/wheel/MomentWheels';
import { ConfirmBar } from '../choosers/ConfirmBar';

export interface ClockTimeWheelHandle {
  show: () => void;
}

interface ClockTimeWheelModalProps {
  ref?: Ref<ClockTimeWheelHandle>;
  /** "HH:mm:ss" */
  value?: string | null;
  pickerTitle?: string;
  onChange?: (time: string) => void;
}

/** Parses a time of day. Missing parts are taken from the phone's clock. */
function startOf(value?: string | null): Moment {
  const parts = value ? value.split(':').map(Number) : [];
  return now().map((part, index) => parts[index - HOUR] ?? part);
}

export function ClockTimeWheelModal({
  ref,
  value,
  pickerTitle = '时间选择',
  onChange,
}: ClockTimeWheelModalProps) {
  const modal = useRef<OverlayHandle>(null);
  const [visible, setVisible] = useState(false);
  const [moment, setMoment] = useState(() => startOf(value));
  useImperativeHandle(ref, () => ({
    show: () => {
      setMoment(startOf(value));
      setVisible(true);
    },
  }));

  return (
    <VySimpleModal
      ref={modal}
      visible={visible}
      viewHeight={px2dp(336)}
      label={pickerTitle}
      onClose={() => setVisible(false)}
    >
      <VyText style={styles.title} accessibilityRole="header">
        {pickerTitle}
      </VyText>
      <View style={styles.wheels}>
        <MomentWheels set="clock" moment={moment} onTurn={setMoment} />
      </View>
      <ConfirmBar
        onPress={() => {
          onChange?.(timeText(moment, 3));
          void modal.current?.close();
        }}
      />
      <VyHomeIndicatorPlaceholder />
    </VySimpleModal>
  );
}

const styles = StyleSheet.create({
  title: {
    height: px2dp(44),
    lineHeight: px2dp(44),
    textAlign: 'center',
    fontSize: FontSize.fs_16,
    fontWeight: 'bold',
  },
  wheels: { height: px2dp(200), justifyContent: 'center' },
});
