import { CustomSlug, usePortfolioImportOption } from '@korvane/connections';
import { RStyleSheet, useTheme } from '@korvane/ui-kit';
import { useConnectivityCancelled } from '../../../hooks/use-connectivity-cancelled';
import { makeScreen } from '../../../navigation/make-screen';
import type { ROUTE } from '../../../navigation/route';
import { useCustomOptionHandlers } from '../picker/choices';
import { ImageLogoContainer } from './ImageLogoContainer';
import { OptionCards } from './OptionCards';

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.PORTFOLIO_IMPORT.ALTERNATIVE_OPTIONS]: Props;
  }
}

type Props = { isOnboarding?: boolean };

const SLUG = CustomSlug.KORVANE;

/** The import options that need no bank or broker. */
export const AlternativeOptionsScreen = makeScreen(function AlternativeOptions({
  isOnboarding,
}: Props) {
  const { bulk } = useTheme().images.portfolioImport.alternativeOptions;
  const option = usePortfolioImportOption({ slug: SLUG });
  useConnectivityCancelled();
  return (
    <ImageLogoContainer image={bulk} imageStyle={styles.picture}>
      <OptionCards
        features={option?.features ?? []}
        handlers={useCustomOptionHandlers({ isOnboarding })}
        slug={SLUG}
      />
    </ImageLogoContainer>
  );
});

const styles = RStyleSheet.create({ picture: { width: 213, height: 83 } });
