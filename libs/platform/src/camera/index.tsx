import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CodeScannerProps } from './code-scanner-props';

const PAUSE = 200;

const loadDetector = () => import('./code-detector');

/** Shows what the camera sees and reads the codes in it; the browser asks for the permission. */
export const CodeScanner = ({ onRead, refused, style, children }: CodeScannerProps) => {
  const video = useRef<HTMLVideoElement>(null);
  const [isRefused, setRefused] = useState(false);
  const tell = useEffectEvent((data: string) => onRead({ data }));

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
      // Outside of secure pages a browser knows no cameras.
      stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });
      // Whoever closed the scanner meanwhile must not go on being filmed.
      if (isOver) return end();
      picture.srcObject = stream;
      const { readCode } = await loadDetector();
      let last = '';
      const look = async () => {
        // There may be no picture yet.
        const data = await readCode(picture).catch(() => undefined);
        if (isOver) return;
        if (data && data !== last) tell(data);
        last = data ?? last;
        timer = setTimeout(look, PAUSE);
      };
      await look();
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
