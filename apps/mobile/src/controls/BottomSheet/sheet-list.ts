export {
  FlatList as SheetList,
  type FlatList as SheetListHandle,
  ScrollView as SheetScrollView,
} from 'react-native';
