import { FeatureType } from '@korvane/gql';
import { toUncheckedKey, useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { BankOutlined } from '@korvane/ui-kit/icons/BankOutlined';
import { View } from 'react-native';
import { Bold } from '../../../controls/Bold';
import { useConnectivityCancelled } from '../../../hooks/use-connectivity-cancelled';
import { makeScreen } from '../../../navigation/make-screen';
import { openURL } from '../../../navigation/open-url';
import type { ROUTE } from '../../../navigation/route';
import { IconLogoContainer } from './IconLogoContainer';
import { useExchangeForm } from './use-exchange-form';

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.PORTFOLIO_IMPORT.API_RESTRICTION_NOTES]: Props;
  }
}

type Props = { slug: string };

/** Explains the limits of an exchange's API before the user connects it. */
export const RestrictionsOnAPIScreen = makeScreen(function RestrictionsOnAPI({ slug }: Props) {
  const { t } = useTranslation();
  const goOn = useExchangeForm(slug);
  useConnectivityCancelled(slug, FeatureType.API);

  return (
    <IconLogoContainer icon={<BankOutlined />}>
      <View style={styles.notes}>
        <Typography.Headline headingLevel={1} size="large">
          {t('portfolio_import:note_api_restrictions')}
        </Typography.Headline>
        <Bold
          boldProps={{
            color: 'link',
            onPress: () => openURL(t(toUncheckedKey(`portfolio_import:${slug}_article`))),
          }}
          i18nKey={toUncheckedKey(`portfolio_import:note_api_restrictions_explanation_${slug}`)}
          parentProps={{ color: 'secondary', style: styles.text }}
        />
        <Button block onPress={goOn} size="large">
          {t('shared:continue_flow')}
        </Button>
      </View>
    </IconLogoContainer>
  );
});

const styles = RStyleSheet.create({
  notes: { flexGrow: 1, gap: 16, padding: 16 },
  text: { flexGrow: 1 },
});
