import { BottomSheetModal } from '@gorhom/bottom-sheet';
import { IS_ANDROID } from '@korvane/platform';
import { usePressCheck } from '@korvane/ui-kit';
import { mergeRefs } from '@korvane/utils';
import {
  type ComponentProps,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useReducer,
  useRef,
  useState,
} from 'react';
import { AccessibilityInfo, StyleSheet, useWindowDimensions, View } from 'react-native';
import { BackdropComponent } from './BackdropComponent';
import { ReadableOnTop, useOpenSheet } from './open-sheets';
import type { SheetProps } from './sheet-props';
import { SLIDE_MS } from './sheet-state';
import { useSheetStyles } from './sheet-styles';
import { useKeyboardHeight } from './use-keyboard-height';

const TOP_INSET = IS_ANDROID ? 10 : 0;

/** The panel of a sheet on phones. The library moves it along with the finger. */
export const Sheet = ({
  open,
  onDismiss,
  label,
  describedBy: _,
  top = 0,
  height,
  enablePanDownToClose = true,
  backdropComponent: Backdrop = BackdropComponent,
  backgroundComponent = Background,
  backgroundStyle,
  handleStyle,
  sheetRef,
  children,
  ...props
}: SheetProps) => {
  const styles = useSheetStyles();
  const modal = useRef<BottomSheetModal>(null);
  // Each of the library's sheets is shown once. Version 5.2.14 ignores `dismiss` while it begins to show
  // a sheet, and `present` while one slides out.
  const [version, replace] = useReducer((last: number) => last + 1, 0);
  /** The version that is open. */
  const openVersion = useRef<number>(undefined);
  const [contentHeight, setContentHeight] = useState(1);
  // Other keyboards don't belong to a field in the sheet, and would only make it higher.
  const keyboardHeight = useKeyboardHeight(open);
  // One pixel stays free: when a tablet is turned, version 5.2.14 of the library doesn't move a sheet to
  // the position 0.
  const maxHeight = useWindowDimensions().height - TOP_INSET - 1;
  const hasArrived = useArrival(open, label);
  const { sheet, leave } = useOpenSheet(open);

  const end = () => {
    openVersion.current = undefined;
    // Also after the user has closed the sheet: the library could draw it again otherwise.
    modal.current?.dismiss();
    replace();
  };
  const move = useEffectEvent((isUp: boolean) => {
    if (isUp) {
      openVersion.current = version;
      modal.current?.present();
    } else if (openVersion.current === version) end();
  });
  // Closes the sheet here and not in a cleanup function: after `dismiss`, the library no longer updates
  // the content, which must know that it is closed.
  useEffect(() => move(open), [open]);

  useEffect(() => {
    const panel = modal.current;
    return () => {
      // The screen is removed together with its open sheet.
      if (openVersion.current !== version) return;
      openVersion.current = undefined;
      panel?.dismiss();
    };
  }, [version]);

  // The library also calls this when the caller has closed the sheet, which isn't reported.
  const handleDismiss = () => {
    if (openVersion.current !== version) return;
    end();
    leave();
    onDismiss?.();
  };
  // Computed outside of `backdropComponent`, so that a new `onDismiss` creates no new component.
  const pressBehavior = onDismiss ? 'close' : 'none';
  return (
    <BottomSheetModal
      {...UNNAMED}
      {...props}
      backdropComponent={(place) => (
        <ShadeFrame top={top}>
          <Backdrop {...place} {...{ pressBehavior }} />
        </ShadeFrame>
      )}
      backgroundComponent={backgroundComponent}
      backgroundStyle={[styles.background, backgroundStyle]}
      enableDynamicSizing={false}
      enableOverDrag={false}
      enablePanDownToClose={enablePanDownToClose && Boolean(onDismiss)}
      handleComponent={null}
      key={version}
      onDismiss={handleDismiss}
      ref={mergeRefs([modal, sheetRef])}
      // Measured here, because the library would count lists inside with their full length.
      snapPoints={[height ?? contentHeight]}
      stackBehavior="push"
      topInset={TOP_INSET}
    >
      <ReadableOnTop
        onAccessibilityEscape={() => onDismiss?.()}
        onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
        // Ignores touches while the sheet moves.
        pointerEvents={open && hasArrived ? 'auto' : 'none'}
        sheet={sheet}
        style={{ height: height && '100%', maxHeight, paddingBottom: keyboardHeight }}
      >
        <View style={[styles.handle, handleStyle]}>
          <View style={styles.indicator} />
        </View>
        {children}
      </ReadableOnTop>
    </BottomSheetModal>
  );
};

/**
 * Removes the library's English texts for screen readers, and lets them read the content: they would
 * treat an accessible sheet as a single element.
 */
const UNNAMED = { accessible: false, accessibilityLabel: null, accessibilityRole: null };

/** Notes the touches that close the sheet, so that further ones press nothing behind it. */
const ShadeFrame = ({ top, children }: { top: number; children: ReactNode }) => {
  const { note } = usePressCheck();
  return (
    <View
      aria-hidden
      onStartShouldSetResponderCapture={note}
      pointerEvents="box-none"
      style={[StyleSheet.absoluteFill, { top }]}
    >
      {children}
    </View>
  );
};

/** The library's own background is read aloud. */
const Background = ({ style }: ComponentProps<typeof View>) => (
  <View pointerEvents="none" style={style} />
);

/**
 * False while the sheet slides in. Touches are ignored until then, because its options move under the
 * finger. Then the label is announced.
 */
const useArrival = (open: boolean, label: string) => {
  const [hasArrived, setArrived] = useState(false);
  const announce = useEffectEvent(() => {
    // After what is being read about the button that has opened the sheet.
    if (label) AccessibilityInfo.announceForAccessibilityWithOptions(label, { queue: true });
  });
  useEffect(() => {
    if (!open) return;
    const timer = setTimeout(() => {
      setArrived(true);
      announce();
    }, SLIDE_MS);
    return () => {
      clearTimeout(timer);
      setArrived(false);
    };
  }, [open]);
  return hasArrived;
};
