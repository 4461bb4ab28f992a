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

/** The panel on a device, where the library moves it along with the finger. */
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

  // The library tells of every end; that by the owner is no news. Version 5.2.14 never again shows a
  // sheet that is dismissed after it has ended by itself, so then it isn't asked to.
  const tell = () => {
    if (!isOpen.current) return;
    isOpen.current = false;
    onDismiss?.();
  };
  // Named here, so that the backdrop below stays the same component whoever listens.
  const pressBehavior = onDismiss ? 'close' : 'none';
  return (
    <BottomSheetModal
      // As a whole it would hide its content from screen readers.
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
      onDismiss={tell}
      ref={mergeRefs([modal, sheetRef])}
      // Measured here: lists inside would report their whole length as the height of the sheet.
      snapPoints={[height ?? contentHeight]}
      stackBehavior="push"
      topInset={TOP_INSET}
    >
      <View
        accessibilityLabel={label}
        accessibilityViewIsModal
        onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
        // On its way it answers to nothing.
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

const ARRIVAL_TIME = 400;

/** Until then, whoever presses twice would choose, unseen, what comes up under the finger. */
const useArrival = (open: boolean) => {
  const [hasArrived, setArrived] = useState(false);
  useEffect(() => {
    if (!open) return;
    const timer = setTimeout(() => setArrived(true), ARRIVAL_TIME);
    return () => {
      clearTimeout(timer);
      setArrived(false);
    };
  }, [open]);
  return hasArrived;
};
