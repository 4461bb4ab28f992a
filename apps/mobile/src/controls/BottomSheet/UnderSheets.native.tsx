import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ReadableOnTop } from './open-sheets';

/** The screens under the sheets of a `SheetHost`. Not read aloud while a sheet is open. */
export const UnderSheets = ({ children }: { children: ReactNode }) => (
  <ReadableOnTop style={styles.screens}>{children}</ReadableOnTop>
);

const styles = StyleSheet.create({ screens: { flex: 1 } });
