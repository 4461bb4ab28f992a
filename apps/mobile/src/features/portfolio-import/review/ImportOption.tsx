import { BADGE_NAMES, ConnectivityTracker, type ImportOptionBadge } from '@korvane/connections';
import type { FeatureType } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, Spinner, Touchable, Typography, useTheme } from '@korvane/ui-kit';
import { ChevronRightOutlined } from '@korvane/ui-kit/icons/ChevronRightOutlined';
import type { ComponentProps } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SvgContainer } from '../../../controls/SvgContainer';

type Props = {
  title: string;
  subtitle: string;
  /** Explains why the option is disabled. */
  disabledSubtitle?: string;
  icon: ComponentProps<typeof SvgContainer>['children'];
  onSelect?: () => void;
  disabled?: boolean;
  processing?: boolean;
  badge?: ImportOptionBadge;
  /** The source and the import option, for analytics. */
  slug?: string | null;
  type?: FeatureType;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** A button for one of the import options. */
export const ImportOption = ({
  title,
  subtitle,
  disabledSubtitle,
  icon,
  onSelect,
  disabled = false,
  processing = false,
  badge,
  slug,
  type,
  testID,
  style,
}: Props) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  const styles = useStyles();
  const color = disabled ? palette.textSecondary : palette.textPrimary;
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityState={{ busy: processing, disabled: disabled || processing }}
      disabled={disabled || processing}
      onPress={() => {
        onSelect?.();
        ConnectivityTracker.typeSelected(slug, type);
      }}
      style={[styles.card, style]}
      testID={testID}
    >
      {badge && (
        <View style={styles.badge}>
          <Typography size="small" style={styles.badgeText} weight="bold">
            {t(BADGE_NAMES[badge])}
          </Typography>
        </View>
      )}
      <SvgContainer color={color}>{icon}</SvgContainer>
      <View style={styles.words}>
        <Typography.Headline color={disabled ? 'secondary' : 'primary'} size="medium">
          {title}
        </Typography.Headline>
        <Typography color="secondary" size="medium">
          {disabled && disabledSubtitle ? disabledSubtitle : subtitle}
        </Typography>
      </View>
      {processing && <Spinner size="large" />}
      {!processing && !disabled && (
        <SvgContainer color={color}>
          <ChevronRightOutlined />
        </SvgContainer>
      )}
    </Touchable>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 85,
    padding: 16,
    borderRadius: 12,
    backgroundColor: palette.portfolioImportFeatureBackground,
  },
  words: { flex: 1, gap: 2 },
  // Half of the badge is above the card.
  badge: {
    position: 'absolute',
    top: -10,
    left: 16,
    height: 20,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: palette.linkActive,
  },
  badgeText: { color: 'white' },
}));
