import { ACTIVITY_TO_LOCALE } from '@korvane/activities';
import { CustomActivityType, SystemActivityType } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography, type TypographyProps, useTheme } from '@korvane/ui-kit';
import type { IconElement } from '@korvane/ui-kit/icons/create-icon';
import { DecisionOutlined } from '@korvane/ui-kit/icons/DecisionOutlined';
import { DollarOutlined } from '@korvane/ui-kit/icons/DollarOutlined';
import { HeartOutlined } from '@korvane/ui-kit/icons/HeartOutlined';
import { OpinionOutlined } from '@korvane/ui-kit/icons/OpinionOutlined';
import { PostOutlined } from '@korvane/ui-kit/icons/PostOutlined';
import { ShareOutlined } from '@korvane/ui-kit/icons/ShareOutlined';
import { StarOutlined } from '@korvane/ui-kit/icons/StarOutlined';
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SvgContainer } from '../../controls/SvgContainer';
import type { TradeData } from '../post-card/post-figures';
import { getBadgeStyles } from './badge-colors';

const ICONS: Readonly<Record<string, IconElement | undefined>> = {
  [CustomActivityType.GENERAL_QUESTION]: <PostOutlined />,
  [CustomActivityType.OPINION]: <OpinionOutlined />,
  [CustomActivityType.INVESTMENT_DECISION]: <DecisionOutlined />,
  [CustomActivityType.PORTFOLIO_FEEDBACK]: <HeartOutlined />,
  [CustomActivityType.MARKET_OPINION]: <OpinionOutlined />,
  [CustomActivityType.SHARED]: <ShareOutlined />,
  [SystemActivityType.ADD_WATCHLIST]: <StarOutlined />,
  [SystemActivityType.REMOVE_WATCHLIST]: <StarOutlined />,
  [SystemActivityType.BUY_TRANSACTION]: <DollarOutlined />,
  [SystemActivityType.SELL_TRANSACTION]: <DollarOutlined />,
};

type Props = {
  type: string;
  /** The trade that the post is about. A loss has its own colour. */
  data?: TradeData | null;
  classes?: { container?: StyleProp<ViewStyle> };
  textProps?: TypographyProps;
  iconProps?: Partial<ComponentProps<typeof SvgContainer>>;
  after?: ReactNode;
};

/** Shows the type of a post. */
export const ActivityBadge = ({ type, data, classes, textProps, iconProps, after }: Props) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  const icon = ICONS[type];
  const label = ACTIVITY_TO_LOCALE[type];
  const { backgroundColor } = getBadgeStyles(type, data);
  return (
    <View style={[styles.badge, { backgroundColor }, classes?.container]}>
      {icon && (
        <SvgContainer color={palette.textPrimary} size={16} style={styles.icon} {...iconProps}>
          {icon}
        </SvgContainer>
      )}
      <Typography.Headline size="small" {...textProps}>
        {label && t(label)}
      </Typography.Headline>
      {after}
    </View>
  );
};

const styles = RStyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 100,
  },
  icon: { marginRight: 8 },
});
