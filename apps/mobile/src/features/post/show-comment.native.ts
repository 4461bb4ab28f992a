import type { FlatList } from 'react-native';

export const getRowId = (_comment: number) => undefined;

/** On phones, lists know the place of each rendered row. */
export const showComment = (_list: FlatList | null, _comment: number) => false;
