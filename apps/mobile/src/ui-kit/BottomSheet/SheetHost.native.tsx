// Where sheets are drawn on a device: above everything inside.
export { BottomSheetModalProvider as SheetHost } from '@gorhom/bottom-sheet';
