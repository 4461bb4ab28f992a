import { usePortfolioContext } from '@korvane/portfolio';
import { px2dp, useTheme } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SmartlookSensitive } from '../controls/SmartlookSensitive';

type CoverProps = {
  /** Size of the cover, in lengths of the design screen. */
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
};

type Props = CoverProps & {
  covered?: boolean;
  /** Shows the amount even if `covered` is set. */
  ignore?: boolean;
  /** Whether session recordings must hide the content. */
  sensitive?: boolean;
  children?: ReactNode;
};

/** An amount, or a grey block while amounts are hidden. */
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

/** Hides its content if the portfolio around it hides amounts. */
export const PortfolioSensitiveInfo = (props: Omit<Props, 'covered'>) => {
  const { covered } = usePortfolioContext();
  return <SensitiveInfo {...props} covered={covered} />;
};

type SharedProps = Omit<Props, 'covered'> & {
  /** Shows nothing instead of a grey block. */
  action?: 'hide';
};

/** Hides its content from other users only. The owner sees it even while amounts are hidden. */
export const SharedPortfolioSensitiveInfo = ({ action, ...props }: SharedProps) => {
  const { covered, shared } = usePortfolioContext();
  const isHidden = covered && shared;
  return isHidden && action === 'hide' ? null : <SensitiveInfo {...props} covered={isHidden} />;
};

type WrapperProps = CoverProps & { covered?: boolean; children?: ReactNode };

/** Renders a grey block instead of its children while they are covered. */
export const CoverWrapper = ({ covered = false, children, ...cover }: WrapperProps) =>
  covered ? <BaseCoverView {...cover} /> : children;

/** The grey block. */
export const BaseCoverView = ({ width = 80, height = 16, style }: CoverProps) => {
  const { palette } = useTheme();
  const size = { width: px2dp(width), height: px2dp(height), borderRadius: px2dp(8) };
  return <View style={[size, { backgroundColor: palette.tagBackgroundGray }, style]} />;
};
