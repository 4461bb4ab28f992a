export { FlatList as SheetList, type FlatList as SheetListHandle } from 'react-native';
