import { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import type { BackdropProps } from './sheet-props';
import { CLOSE_STATE_INDEX, INITIAL_INDEX } from './sheet-state';

/** The dark layer between a sheet and the page behind it. */
export const BackdropComponent = (props: BackdropProps) => (
  <BottomSheetBackdrop
    appearsOnIndex={INITIAL_INDEX}
    disappearsOnIndex={CLOSE_STATE_INDEX}
    opacity={0.9}
    // The library adds the sheet's position to the props.
    {...(props as BottomSheetBackdropProps)}
  />
);
