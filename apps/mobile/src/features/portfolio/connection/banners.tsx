/*
 * Provides the banners for a connection that needs the user or can't be updated. The first is a
 * plain row that acts at once when pressed. The other two are built on `Banner` and open a
 * description, but differ in when they call `onPress`: one as it opens, the other only from a
 * button inside.
 */
import { useTranslation } from '@korvane/translations';
import { Button, Touchable, useTheme } from '@korvane/ui-kit';
import { ChevronRightOutlined } from '@korvane/ui-kit/icons/ChevronRightOutlined';
import { ExclamationMarkCircled } from '@korvane/ui-kit/icons/ExclamationMarkCircled';
import { PauseCircled } from '@korvane/ui-kit/icons/PauseCircled';
import type { StyleProp, ViewStyle } from 'react-native';
import { Loader } from '../../../controls/Loader';
import { SvgContainer } from '../../../controls/SvgContainer';
import { Banner } from './Banner';
import { BannerHead, useBannerStyles } from './BannerHead';

export type BannerProps = {
  onPress: () => void;
  portfolio?: string;
  /**
   * Set while the action is running; it blocks another press.
   */
  processing?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Opens the provider's page, where the user gives consent again. */
export const ReAuthenticationBanner = ({
  onPress,
  portfolio,
  processing = false,
  style,
  testID,
}: BannerProps) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  const styles = useBannerStyles();
  // The loader of 24 and the row's vertical padding of 16 make 40, below the minimum height of 48,
  // so exchanging the icon for it doesn't change the height of the row.
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityState={{ busy: processing, disabled: processing }}
      disabled={processing}
      onPress={onPress}
      style={[styles.banner, styles.row, style]}
      testID={testID}
    >
      {processing ? (
        <Loader borderWidth={2} size={24} />
      ) : (
        <SvgContainer fill={palette.dashbaordBannerProcessing} size={22}>
          <PauseCircled />
        </SvgContainer>
      )}
      <BannerHead portfolio={portfolio} title={t('dashboard:reauthorization_required')} />
      <SvgContainer>
        <ChevronRightOutlined />
      </SvgContainer>
    </Touchable>
  );
};

/**
 * Says that the provider can't be updated at the moment, so transactions have to be added by hand.
 */
export const NotSupportedBanner = (props: BannerProps) => {
  const { palette } = useTheme();
  // `onPress` goes on to `Banner` with the other props, so it reports the opening and starts
  // nothing else. The texts and the icon come after the spread, so a caller can't replace them.
  return (
    <Banner
      {...props}
      descriptionKey="updates_disabled_description"
      icon={
        <SvgContainer fill={palette.dashboardIconBg} size={22}>
          <ExclamationMarkCircled />
        </SvgContainer>
      }
      titleKey="updates_disabled_title"
    />
  );
};

/** Explains first that this broker needs a second factor for each update. */
export const TradeRepublicRenewBanner = ({ onPress, processing, ...props }: BannerProps) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  // `onPress` and `processing` are held back from the spread. Otherwise opening the description
  // would already start the update.
  return (
    <Banner
      {...props}
      descriptionKey="updates_TR_description"
      icon={
        <SvgContainer fill={palette.dashboardIconBg} size={22}>
          <PauseCircled />
        </SvgContainer>
      }
      renderContent={(close) => (
        <Button
          disabled={processing}
          onPress={() => {
            // Closes the banner before the update starts. `Banner` doesn't call its own `onPress`
            // when it closes, so the action runs once.
            close();
            onPress();
          }}
          size="large"
        >
          {t('dashboard:update_connection')}
        </Button>
      )}
      titleKey="updates_TR_title"
    />
  );
};
