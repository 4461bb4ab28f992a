import { RStyleSheet } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { JsHeaderContainer } from '../../navigation/JsHeader';

type Props = {
  /** The screen's options. Its `headerLeft` is the back button, which may ask for confirmation. */
  options: { headerLeft?: (props: { canGoBack?: boolean }) => ReactNode };
  children?: ReactNode;
};

/** The header of a post's page. Its height is the same before and after the author is known. */
export const PostPageHeader = ({ options, children }: Props) => (
  <JsHeaderContainer style={styles.header}>
    {options.headerLeft?.({})}
    {children}
  </JsHeaderContainer>
);

const styles = RStyleSheet.create({ header: { minHeight: 52, marginTop: 8, paddingBottom: 4 } });
