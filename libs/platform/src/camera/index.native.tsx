import { CameraView, useCameraPermissions } from 'expo-camera';
import { useEffect, useRef } from 'react';
import { AppState, Linking, StyleSheet, View } from 'react-native';
import type { CodeScannerProps } from './code-scanner-props';

/** Shows the picture of the camera, and reads QR codes in it. Requests the permission itself. */
export const CodeScanner = ({ onRead, refused, style, children }: CodeScannerProps) => {
  const [permission, askForPermission, readPermission] = useCameraPermissions();
  const last = useRef('');
  const isUndecided = permission?.status === 'undetermined';
  useEffect(() => {
    if (isUndecided) askForPermission().catch(() => {});
  }, [askForPermission, isUndecided]);
  useEffect(() => {
    // The user may have changed it in the settings.
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') readPermission().catch(() => {});
    });
    return () => subscription.remove();
  }, [readPermission]);

  if (!permission || isUndecided) return <View style={style} />;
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

/** Opens the application's page in the system settings, where the user can change permissions. */
export const openPermissionSettings: (() => Promise<void>) | undefined = () =>
  Linking.openSettings();
