import { RStyleSheet } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { KeyboardAvoiding } from '../../ui-kit/KeyboardAvoiding';

/** A page whose comment form stays above the keyboard. */
export const CommentPage = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoiding behavior="padding" style={styles.page}>
    {children}
  </KeyboardAvoiding>
);

const styles = RStyleSheet.create({ page: { flex: 1 } });
