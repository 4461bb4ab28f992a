import { IS_IOS } from '@korvane/platform';
import { RStyleSheet } from '@korvane/ui-kit';
import { useHeaderHeight } from '@react-navigation/elements';
import type { ReactNode } from 'react';
import { KeyboardAvoiding } from '../../ui-kit/KeyboardAvoiding';

/** A page whose comment form stays above the keyboard. Android and browsers see to that themselves. */
export const CommentPage = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoiding
    behavior="padding"
    enabled={IS_IOS}
    keyboardVerticalOffset={useHeaderHeight() + 8}
    style={styles.page}
  >
    {children}
  </KeyboardAvoiding>
);

const styles = RStyleSheet.create({ page: { flex: 1 } });
