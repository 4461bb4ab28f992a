/*
 * Shows a centred picture, title and sentence for a screen that has no contents yet, with a way to
 * leave it. Callers pass translation keys rather than finished texts, and the component translates
 * them itself. The picture comes from the current theme's images, by a key that is typed after the
 * light set.
 */
import { UserLanding } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import { getUserLandingRoute } from '../../navigation/landing-route';
import { navigate } from '../../navigation/service';
import type { LIGHT_IMAGES } from '../../theme/images';
import { FormPage } from '../FormPage';

export type PlaceholderProps = {
  titleKey: string;
  /** A sentence about what will stand here. */
  textKey?: string;
  /**
   * A key into the `explanatory` images, not a source; its `en` variant is drawn whatever the
   * language is.
   */
  picture?: keyof typeof LIGHT_IMAGES.explanatory;
  /** The ways on; without them, one to the portfolio. */
  children?: ReactNode;
};

/** Stands where a screen isn't built yet. */
export const Placeholder = ({
  titleKey,
  textKey = 'shared:coming_soon',
  picture = 'moreInsights',
  children,
}: PlaceholderProps) => {
  const { t } = useTranslation();
  const { images } = useTheme();
  // Used by the default button alone. That button appears when `children` is null or undefined, so
  // passing `false` leaves the page without one.
  const goToPortfolio = () => navigate(...getUserLandingRoute(UserLanding.DASHBOARD));
  return (
    <FormPage style={styles.page}>
      <View style={styles.message}>
        <Image source={images.explanatory[picture].en} style={styles.picture} />
        <Typography.Headline align="center" role="heading" size="large">
          {t(titleKey)}
        </Typography.Headline>
        <Typography align="center" color="secondary">
          {t(textKey)}
        </Typography>
      </View>
      {children ?? (
        <Button block onPress={goToPortfolio} size="hero" type="outlined">
          {t('navigation:go_to_portfolio')}
        </Button>
      )}
    </FormPage>
  );
};

/**
 * The message grows to fill the free height, which pushes the buttons to the bottom of the page.
 */
const styles = RStyleSheet.create({
  page: { gap: 12, paddingTop: 24 },
  message: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
  picture: { width: 200, height: 200, marginBottom: 16, borderRadius: 16 },
});
