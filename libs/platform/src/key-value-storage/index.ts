export { default as keyValueStorage } from '@react-native-async-storage/async-storage';
