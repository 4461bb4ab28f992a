import { RStyleSheet } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { KeyboardAvoiding } from '../../controls/KeyboardAvoiding';

/** Keeps the comment form above the keyboard. */
export const CommentPage = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoiding behavior="padding" style={styles.page}>
    {children}
  </KeyboardAvoiding>
);

const styles = RStyleSheet.create({ page: { flex: 1 } });
