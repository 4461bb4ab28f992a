import { RStyleSheet } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { JsHeaderContainer } from '../../navigation/JsHeader';

type Props = {
  /** The screen's; the way back among them may ask first. */
  options: { headerLeft?: (props: { canGoBack?: boolean }) => ReactNode };
  children?: ReactNode;
};

/** As high before the author of the post is known as after. */
export const PostPageHeader = ({ options, children }: Props) => (
  <JsHeaderContainer style={styles.header}>
    {options.headerLeft?.({})}
    {children}
  </JsHeaderContainer>
);

const styles = RStyleSheet.create({ header: { minHeight: 52, marginTop: 8, paddingBottom: 4 } });
