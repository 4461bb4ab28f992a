/*
 * Renders a full page with a picture above a headline, a short text and a button that leads to the
 * portfolio import. The press goes through `useAuthPermission`, which wraps the navigation. That
 * hook is called within the JSX, so an early return must not be placed before it.
 */
import { useIsDachUser } from '@korvane/settings';
import { useTranslation } from '@korvane/translations';
import { Button, createDynamicStyles, Typography, useTheme } from '@korvane/ui-kit';
import { PlusOutlined } from '@korvane/ui-kit/icons/PlusOutlined';
import { Image, View } from 'react-native';
import { useAuthPermission } from '../../components/GuestSheet/use-auth-permission';
import { openPortfolioImport } from '../../navigation/open-portfolio-import';
import { TEST_IDS } from '../../test-ids';

/** Invites a user without a portfolio to create one. */
export const DashboardCTA = () => {
  const { t, i18n } = useTranslation();
  const styles = useStyles();
  const { dach, nonDach } = useTheme().images.portfolioImport.sample.dashboardCTA;
  // Only the pictures for `dach` depend on the language: exactly "de" selects the German one, and
  // any other language, such as "fr", the English one.
  const picture = useIsDachUser() ? dach[i18n.language === 'de' ? 'de' : 'en'] : nonDach;
  return (
    <View style={styles.page}>
      <View style={styles.frame}>
        <Image
          alt={t('portfolio_import:dashboard_cta_image_alt')}
          resizeMode="contain"
          source={picture}
          style={styles.picture}
        />
      </View>
      <View style={styles.words}>
        <Typography.Headline align="center" headingLevel={1}>
          {t('portfolio_import:dashboard_cta_header')}
        </Typography.Headline>
        <Typography align="center" color="secondary">
          {t('portfolio_import:dashboard_cta_description')}
        </Typography>
        <Button
          iconStart={<PlusOutlined />}
          onPress={useAuthPermission(openPortfolioImport)}
          size="hero"
          style={styles.button}
          testID={TEST_IDS.PORTFOLIO_SCREEN.ACTIONS_BUTTON}
        >
          {t('portfolio_import:dashboard_cta_button_title')}
        </Button>
      </View>
    </View>
  );
};

/**
 * `frame` takes the height that `words` leaves, at most half of the page. The picture fills it,
 * and "contain" shrinks the image instead of cropping it.
 */
const useStyles = createDynamicStyles(({ palette }) => ({
  page: { flex: 1 },
  frame: { flex: 1, backgroundColor: palette.dashboardCtaBackground },
  picture: { width: '100%', height: '100%' },
  // Half of the page, or more if the text needs it.
  words: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    minHeight: '50%',
    padding: 24,
  },
  button: { width: '90%', marginTop: 16 },
}));
