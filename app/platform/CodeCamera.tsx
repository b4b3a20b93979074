import { Camera, CameraView } from 'expo-camera';
import { type ReactNode, useEffect, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { runtimePermission } from './runtimePermission';

export interface CodeCameraProps {
  torch: boolean;
  /** A QR code is in the picture: called again and again for as long as it is. */
  onRead: (text: string) => void;
  /** Drawn over the picture. */
  children?: ReactNode;
  /** Draws why there is no picture. */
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

/** The camera's picture, as large as what it lies in. It reads QR codes. */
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
