import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { type ReactNode, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/app-components/icons/Icons';
import { CodeCamera } from '@/platform/CodeCamera';
import { EventIds } from '@/services/reporting/EventIds';
import { Omega } from '@/services/reporting/Omega';
import { px2dp } from '@/VyComponent/base/metrics';
import { DelayedSpinner } from '@/VyComponent/base/DelayedSpinner';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import { QrCodeInputDialog } from './QrCodeInputDialog';
import { FrameButton, ScanBar, ScanFrame } from './ScanFrame';
import { type LabelScan, useLabelScan } from './useLabelScan';

interface LabelScannerProps extends LabelScan {
  /** Where the scanner was opened from, for analytics. */
  enterType?: number;
  /** Shown on the right of the title bar. */
  link?: ReactNode;
}

const { scan_qrcode_sw, scan_qrcode_flashlight_ck, scan_qrcode_inputid_ck } = EventIds.QrCode;

/** Scans the label of a device, or lets the user type its digits. */
export function LabelScanner({ enterType, link, ...scan }: LabelScannerProps) {
  const { scene } = scan;
  const { dialog, typing, showDialog, lookingUp, read, enter } = useLabelScan(scan);
  const isFocused = useIsFocused();
  const [torch, setTorch] = useState(false);

  useFocusEffect(
    useCallback(
      () => void Omega.onEvent(scan_qrcode_sw, { scene, enterType: enterType || -1 }),
      [scene, enterType],
    ),
  );
  const switchTorch = () => {
    void Omega.onEvent(scan_qrcode_flashlight_ck, { scene });
    setTorch(!torch);
  };
  const type = () => {
    void Omega.onEvent(scan_qrcode_inputid_ck, { scene });
    showDialog(true);
  };

  return (
    <View style={styles.screen}>
      {isFocused && (
        <CodeCamera
          torch={torch}
          onRead={read}
          renderUnavailable={reason => <VyText style={[styles.inFrame, styles.missing]}>{reason}</VyText>}
        >
          {lookingUp ? <DelayedSpinner style={styles.inFrame} /> : !typing && <ScanBar />}
        </CodeCamera>
      )}
      <ScanFrame>
        <FrameButton
          icon={torch ? Icons.flashlightOn : Icons.flashlight}
          title="手电筒"
          isOn={torch}
          onPress={switchTorch}
        />
        <FrameButton icon={Icons.qrCode} title="输入二维码ID" onPress={type} />
      </ScanFrame>
      <VyTitleBar
        type="TRANSPARENT"
        barStyle="light-content"
        leftIcon="tab_left_arrow"
        rightComponent={link}
      />
      <QrCodeInputDialog ref={dialog} visible={typing} onConfirm={enter} onClose={() => showDialog(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'black' },
  inFrame: { position: 'absolute', top: px2dp(290), width: '100%' },
  missing: { color: 'white', fontSize: px2dp(16), textAlign: 'center' },
});
