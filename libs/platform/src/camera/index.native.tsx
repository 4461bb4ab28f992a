import { CameraView, useCameraPermissions } from 'expo-camera';
import { useEffect, useRef } from 'react';
import { Linking, StyleSheet, View } from 'react-native';
import type { CodeScannerProps } from './code-scanner-props';

/** Shows what the camera sees and reads the codes in it; it asks for the permission by itself. */
export const CodeScanner = ({ onRead, refused, style, children }: CodeScannerProps) => {
  const [permission, askForPermission] = useCameraPermissions();
  const last = useRef('');
  const isOpenQuestion = permission?.status === 'undetermined';
  useEffect(() => {
    if (isOpenQuestion) askForPermission().catch(() => {});
  }, [askForPermission, isOpenQuestion]);

  if (!permission || isOpenQuestion) return <View style={style} />;
  if (!permission.granted) return refused;
  return (
    <View style={style}>
      <CameraView
        barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
        onBarcodeScanned={({ data }) => {
          if (data === last.current) return;
          last.current = data;
          onRead({ data });
        }}
        style={StyleSheet.absoluteFill}
      />
      {children}
    </View>
  );
};

/** Leads to where the device keeps what the application may do. */
export const openPermissionSettings: (() => Promise<void>) | undefined = () =>
  Linking.openSettings();
