import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, Typography } from '@korvane/ui-kit';
import { BlockedOutlined } from '@korvane/ui-kit/icons/BlockedOutlined';
import { LockOutlined } from '@korvane/ui-kit/icons/LockOutlined';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SvgContainer } from '../../../controls/SvgContainer';

type Props = { isBlocked: boolean; username: string; style?: StyleProp<ViewStyle> };

/** Explains why a blocked or private profile shows so little. */
export const BlockedOrPrivatePrompt = ({ isBlocked, username, style }: Props) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const state = isBlocked ? 'blocked' : 'private';
  return (
    <View style={[styles.column, style]}>
      <View style={styles.badge}>
        <SvgContainer>{isBlocked ? <BlockedOutlined /> : <LockOutlined />}</SvgContainer>
      </View>
      <Typography.Headline align="center" size="medium" weight="bold">
        {t(`profile:${state}_account_title`)}
      </Typography.Headline>
      <Typography align="center" color="secondary">
        {t(`profile:${state}_account_description`, { username })}
      </Typography>
    </View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  column: { alignItems: 'center', gap: 4, marginVertical: 24 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 56,
    height: 56,
    marginBottom: 8,
    borderWidth: 1,
    borderColor: palette.divider,
    borderRadius: 56,
  },
}));
