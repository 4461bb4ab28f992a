// The library's lists: a drag scrolls them to their top first, and only then moves the sheet.
export {
  BottomSheetFlatList as SheetList,
  type BottomSheetFlatListMethods as SheetListHandle,
  BottomSheetScrollView as SheetScrollView,
} from '@gorhom/bottom-sheet';
