export { FlatList as SheetList } from 'react-native';
