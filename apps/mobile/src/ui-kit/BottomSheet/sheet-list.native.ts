// Shares a finger's way with the sheet: the list scrolls to its top before the sheet moves.
export {
  BottomSheetFlatList as SheetList,
  type BottomSheetFlatListMethods as SheetListHandle,
} from '@gorhom/bottom-sheet';
