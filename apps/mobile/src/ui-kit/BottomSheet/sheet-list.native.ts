// Shares a finger's way with the sheet: the list scrolls to its top before the sheet moves.
export { BottomSheetFlatList as SheetList } from '@gorhom/bottom-sheet';
