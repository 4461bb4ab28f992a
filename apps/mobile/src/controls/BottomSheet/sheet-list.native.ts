// The library's list: a drag scrolls it to its top first, and only then moves the sheet.
export {
  BottomSheetFlatList as SheetList,
  type BottomSheetFlatListMethods as SheetListHandle,
} from '@gorhom/bottom-sheet';
