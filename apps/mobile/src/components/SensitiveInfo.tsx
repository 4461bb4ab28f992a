import { usePortfolioContext } from '@korvane/portfolio';
import { px2dp, useTheme } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SmartlookSensitive } from '../ui-kit/SmartlookSensitive';

type CoverProps = {
  /** On the design screen. */
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
};

type Props = CoverProps & {
  covered?: boolean;
  /** Shows the amount all the same. */
  ignore?: boolean;
  /** No recording of the session may show it. */
  sensitive?: boolean;
  children?: ReactNode;
};

/** An amount, or a grey block in its place while amounts are hidden. */
export const SensitiveInfo = ({
  covered = false,
  ignore = false,
  sensitive = false,
  children,
  ...cover
}: Props) => (
  <CoverWrapper {...cover} covered={covered && !ignore}>
    {sensitive ? <SmartlookSensitive>{children}</SmartlookSensitive> : children}
  </CoverWrapper>
);

/** Covers what its portfolio keeps covered. */
export const PortfolioSensitiveInfo = (props: Omit<Props, 'covered'>) => {
  const { covered } = usePortfolioContext();
  return <SensitiveInfo {...props} covered={covered} />;
};

type SharedProps = Omit<Props, 'covered'> & {
  /** Nothing at all is seen in its place. */
  action?: 'hide';
};

/** For what only others may not see: its owner does, also while amounts are hidden. */
export const SharedPortfolioSensitiveInfo = ({ action, ...props }: SharedProps) => {
  const { covered, shared } = usePortfolioContext();
  const isHidden = covered && shared;
  return isHidden && action === 'hide' ? null : <SensitiveInfo {...props} covered={isHidden} />;
};

type WrapperProps = CoverProps & { covered?: boolean; children?: ReactNode };

/** A grey block in place of what is covered, of which nothing is drawn. */
export const CoverWrapper = ({ covered = false, children, ...cover }: WrapperProps) =>
  covered ? <BaseCoverView {...cover} /> : children;

/** The grey block alone. */
export const BaseCoverView = ({ width = 80, height = 16, style }: CoverProps) => {
  const { palette } = useTheme();
  const size = { width: px2dp(width), height: px2dp(height), borderRadius: px2dp(8) };
  return <View style={[size, { backgroundColor: palette.tagBackgroundGray }, style]} />;
};
