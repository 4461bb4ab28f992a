import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CodeScannerProps } from './code-scanner-props';

const SCAN_INTERVAL_MS = 200;

const loadDetector = () => import('./code-detector');

/**
 * Shows the picture of the camera, and reads QR codes in it. The browser requests the permission.
 */
export const CodeScanner = ({ onRead, refused, style, children }: CodeScannerProps) => {
  const video = useRef<HTMLVideoElement>(null);
  const [isRefused, setRefused] = useState(false);
  const handleCode = useEffectEvent((data: string) => onRead({ data }));

  useEffect(() => {
    let isOver = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let stream: MediaStream | undefined;
    const end = () => {
      isOver = true;
      clearTimeout(timer);
      for (const track of stream?.getTracks() ?? []) track.stop();
    };

    const watch = async (picture: HTMLVideoElement) => {
      // Fails on insecure pages, where browsers have no `mediaDevices`.
      stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });
      // The scanner was closed meanwhile, so the camera must be switched off.
      if (isOver) return end();
      picture.srcObject = stream;
      const { readCode } = await loadDetector();
      let last = '';
      const scan = async () => {
        // Fails as long as there is no picture.
        const data = await readCode(picture).catch(() => undefined);
        if (isOver) return;
        if (data && data !== last) handleCode(data);
        last = data ?? last;
        timer = setTimeout(scan, SCAN_INTERVAL_MS);
      };
      await scan();
    };
    if (video.current) {
      watch(video.current).catch(() => {
        if (!isOver) setRefused(true);
        end();
      });
    }
    return end;
  }, []);

  if (isRefused) return refused;
  return (
    <View style={style}>
      <video autoPlay muted playsInline ref={video} style={PICTURE} />
      {children}
    </View>
  );
};

const PICTURE = {
  ...StyleSheet.flatten(StyleSheet.absoluteFill),
  height: '100%',
  width: '100%',
  objectFit: 'cover',
} as const;

/** A page can't open the settings of its browser. */
export const openPermissionSettings: (() => Promise<void>) | undefined = undefined;
