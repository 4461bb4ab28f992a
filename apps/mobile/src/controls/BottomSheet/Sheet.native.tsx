import { BottomSheetModal } from '@gorhom/bottom-sheet';
import { IS_ANDROID } from '@korvane/platform';
import { mergeRefs } from '@korvane/utils';
import { useEffect, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { BackdropComponent } from './BackdropComponent';
import type { SheetProps } from './sheet-props';
import { useSheetStyles } from './sheet-styles';
import { useKeyboardHeight } from './use-keyboard-height';

const TOP_INSET = IS_ANDROID ? 10 : 0;

/** The panel of a sheet on phones. The library moves it along with the finger. */
export const Sheet = ({
  open,
  onDismiss,
  label,
  describedBy: _,
  height,
  enablePanDownToClose = true,
  backdropComponent: Backdrop = BackdropComponent,
  backgroundStyle,
  handleStyle,
  sheetRef,
  children,
  ...props
}: SheetProps) => {
  const styles = useSheetStyles();
  const modal = useRef<BottomSheetModal>(null);
  const isOpen = useRef(false);
  const [contentHeight, setContentHeight] = useState(1);
  const keyboardHeight = useKeyboardHeight();
  const maxHeight = useWindowDimensions().height - TOP_INSET;
  const hasArrived = useArrival(open);

  useEffect(() => {
    if (open === isOpen.current) return;
    isOpen.current = open;
    if (open) modal.current?.present();
    else modal.current?.dismiss();
  }, [open]);

  // The library also calls this when the caller has closed the sheet, which isn't reported. After a
  // sheet was closed by the user, `dismiss` must not be called: version 5.2.14 would never show it
  // again.
  const handleDismiss = () => {
    if (!isOpen.current) return;
    isOpen.current = false;
    onDismiss?.();
  };
  // Computed outside of `backdropComponent`, so that a new `onDismiss` creates no new component.
  const pressBehavior = onDismiss ? 'close' : 'none';
  return (
    <BottomSheetModal
      // An accessible modal would hide its content from screen readers.
      accessible={false}
      {...props}
      backdropComponent={(place) => (
        <Backdrop {...place} {...{ accessible: false, pressBehavior }} />
      )}
      backgroundStyle={[styles.background, backgroundStyle]}
      enableDynamicSizing={false}
      enableOverDrag={false}
      enablePanDownToClose={enablePanDownToClose && Boolean(onDismiss)}
      handleComponent={null}
      onDismiss={handleDismiss}
      ref={mergeRefs([modal, sheetRef])}
      // Measured here, because the library would count lists inside with their full length.
      snapPoints={[height ?? contentHeight]}
      stackBehavior="push"
      topInset={TOP_INSET}
    >
      <View
        accessibilityLabel={label}
        accessibilityViewIsModal
        onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
        // Ignores touches while the sheet moves.
        pointerEvents={open && hasArrived ? 'auto' : 'none'}
        style={{ height: height && '100%', maxHeight, paddingBottom: keyboardHeight }}
      >
        <View style={[styles.handle, handleStyle]}>
          <View style={styles.indicator} />
        </View>
        {children}
      </View>
    </BottomSheetModal>
  );
};

const ARRIVAL_MS = 400;

/**
 * False while the sheet slides in. Touches are ignored until then, so that a double tap can't
 * choose an option that appears under the finger.
 */
const useArrival = (open: boolean) => {
  const [hasArrived, setArrived] = useState(false);
  useEffect(() => {
    if (!open) return;
    const timer = setTimeout(() => setArrived(true), ARRIVAL_MS);
    return () => {
      clearTimeout(timer);
      setArrived(false);
    };
  }, [open]);
  return hasArrived;
};
