import { useFocusEffect, useIsFocused, useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { type ReactNode, useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isRefusal } from '@/api/ApiError';
import { Icons } from '@/app-components/icons/Icons';
import { labelOf } from '@/modules/component/device/deviceLabel';
import { CodeCamera } from '@/platform/CodeCamera';
import { latest } from '@/services/latest';
import { EventIds } from '@/services/reporting/EventIds';
import { Omega } from '@/services/reporting/Omega';
import { px2dp } from '@/VyComponent/base/metrics';
import { SlowSpinner } from '@/VyComponent/base/SlowSpinner';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { QrCodeInputDialog, type QrCodeInputDialogHandle } from './QrCodeInputDialog';
import { type FoundLabel, resolveLabel, type ScanProblem } from './resolveLabel';
import { ScanBar, ScanFrame } from './ScanFrame';

interface LabelScannerProps {
  scene?: string;
  /** Where it was opened from, for the statistics. */
  enterType?: number;
  /** No other label is taken until this has settled. */
  onFound: (found: FoundLabel) => unknown;
  /** Opens the page that says why a code can't be scanned here. Without a message it is none of the operator's. */
  explain: (message: string) => void;
  /** Hears of a problem first; true when nothing more is to be said of it. */
  intercept?: (problem: ScanProblem, code: string) => boolean;
  /** On the right of the title bar. */
  link?: ReactNode;
}

/** Milliseconds before the same code is taken again: it stays in the picture while the user reads what was said of it. */
const PAUSE = 3000;

/** Scans the label of a device, or takes its digits. */
export function LabelScanner({ scene, enterType, onFound, explain, intercept, link }: LabelScannerProps) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [torch, setTorch] = useState(false);
  const [typing, setTyping] = useState(false);
  const dialog = useRef<QrCodeInputDialogHandle>(null);
  const [lookingUp, setLookingUp] = useState(false);
  const [begin] = useState(latest);
  const busy = useRef(false);
  const last = useRef({ code: '', at: 0 });

  useFocusEffect(
    useCallback(() => {
      last.current.at = Date.now();
      void Omega.onEvent(EventIds.QrCode.scan_qrcode_sw, { scene, enterType: enterType || -1 });
    }, [scene, enterType]),
  );

  const leaveDialog = async () => {
    if (typing) await dialog.current?.close();
  };

  const tell = async (scan: ScanProblem, code: string) => {
    const { problem, message, failure } = scan;
    const isDealtWith = intercept?.(scan, code);
    if (problem === 'INPUT_NOT_SUPPORT') return dialog.current?.shakeInputError();
    if (isDealtWith) return;
    if (problem === 'REQUEST_NOT_SUPPORT') {
      if (typing && isRefusal(failure)) dialog.current?.shakeInputError();
      return $toast(message);
    }
    await leaveDialog();
    explain(message);
  };

  const take = async (code: string) => {
    if (busy.current) return;
    busy.current = true;
    const isWanted = begin();
    setLookingUp(true);
    try {
      const scan = await resolveLabel(code, { scene, typed: typing });
      setLookingUp(false);
      // A position can take its time, and nobody has to wait for it.
      if (!isWanted() || !navigation.isFocused()) return;
      if ('problem' in scan) return await tell(scan, code);
      await leaveDialog();
      await onFound(scan);
    } finally {
      busy.current = false;
      last.current = { code, at: Date.now() };
    }
  };

  const read = (code: string) => {
    const { current } = last;
    if (!typing && (code !== current.code || Date.now() - current.at > PAUSE)) void take(code);
  };

  const switchTorch = () => {
    void Omega.onEvent(EventIds.QrCode.scan_qrcode_flashlight_ck, { scene });
    setTorch(!torch);
  };
  const type = () => {
    void Omega.onEvent(EventIds.QrCode.scan_qrcode_inputid_ck, { scene });
    begin();
    setTyping(true);
  };
  const endTyping = () => {
    begin();
    setTyping(false);
  };

  return (
    <View style={styles.screen}>
      {isFocused && (
        <CodeCamera
          torch={torch}
          onRead={read}
          missing={reason => <VyText style={styles.missing}>{reason}</VyText>}
        >
          {lookingUp ? <SlowSpinner style={styles.spinner} /> : !typing && <ScanBar />}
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
      <QrCodeInputDialog
        ref={dialog}
        visible={typing}
        onConfirm={digits => take(labelOf(digits))}
        onClose={endTyping}
      />
    </View>
  );
}

interface FrameButtonProps {
  icon: number;
  title: string;
  isOn?: boolean;
  onPress: () => void;
}

const FrameButton = ({ icon, title, isOn, onPress }: FrameButtonProps) => (
  <VyTouch style={styles.button} aria-pressed={isOn} onPress={onPress}>
    <View style={[styles.pill, isOn && styles.on]}>
      <Image source={icon} style={styles.icon} contentFit="contain" />
    </View>
    <VyText selectable={false} style={styles.caption}>
      {title}
    </VyText>
  </VyTouch>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'black' },
  missing: {
    position: 'absolute',
    top: px2dp(290),
    width: '100%',
    color: 'white',
    fontSize: px2dp(16),
    textAlign: 'center',
  },
  spinner: { position: 'absolute', top: px2dp(290), alignSelf: 'center' },
  button: { flex: 1, alignItems: 'center', gap: px2dp(8) },
  pill: {
    width: px2dp(64),
    height: px2dp(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: px2dp(20),
    backgroundColor: 'rgba(245, 245, 245, 0.15)',
  },
  on: { backgroundColor: 'rgba(241, 243, 245, 0.9)' },
  icon: { width: px2dp(20), height: px2dp(20) },
  caption: { color: 'rgba(255, 255, 255, 0.8)', fontSize: px2dp(12) },
});
