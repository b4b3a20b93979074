import { Camera, CameraView } from 'expo-camera';
import { type ReactNode, useEffect, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { runtimePermission } from './runtimePermission';

export interface CodeCameraProps {
  torch: boolean;
  /** Called repeatedly while a QR code is in view. */
  onRead: (text: string) => void;
  /** Shown on top of the camera's picture. */
  children?: ReactNode;
  /** Renders the reason why there is no picture. */
  renderUnavailable: (reason: string) => ReactNode;
}

const RATIONALE = {
  title: '权限申请',
  message: '使用您的相机以便您快速拍照上传信息',
  buttonPositive: '确认',
};

async function askForCamera(): Promise<boolean> {
  if (Platform.OS !== 'android') return (await Camera.requestCameraPermissionsAsync()).granted;
  return (
    (await runtimePermission.isHeld('CAMERA')) ||
    (await runtimePermission.request('CAMERA', RATIONALE)) === 'granted'
  );
}

/** Shows the camera's picture, which fills the parent view, and reads QR codes. */
export function CodeCamera({ torch, onRead, children, renderUnavailable }: CodeCameraProps) {
  const [isAllowed, setIsAllowed] = useState<boolean>();
  useEffect(() => {
    askForCamera().then(setIsAllowed, () => setIsAllowed(false));
  }, []);

  if (isAllowed === undefined) return null;
  if (!isAllowed) return renderUnavailable('相机未获得权限');
  return (
    <>
      <CameraView
        style={StyleSheet.absoluteFill}
        enableTorch={torch}
        barcodeScannerSettings={QR_CODES}
        onBarcodeScanned={({ data }) => onRead(data)}
      />
      {children}
    </>
  );
}

const QR_CODES = { barcodeTypes: ['qr' as const] };
