import { usePortfolioImportOption } from '@korvane/connections';
import { useConnectivityCancelled } from '../../../hooks/use-connectivity-cancelled';
import { makeScreen } from '../../../navigation/make-screen';
import type { ROUTE } from '../../../navigation/route';
import { BrokerLogoContainer } from './BrokerLogoContainer';
import { OptionCards } from './OptionCards';
import { useImportSteps } from './use-import-steps';

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.PORTFOLIO_IMPORT.REVIEW]: Props;
  }
}

type Props = { slug: string; name?: string };

/** Shows the import options of the chosen source. */
export const ReviewScreen = makeScreen(function Review({ slug, name }: Props) {
  const option = usePortfolioImportOption({ slug });
  const features = option?.features ?? [];
  const { steps, bicSelection, overlay } = useImportSteps({
    slug,
    name,
    features,
    category: option?.category,
  });
  useConnectivityCancelled(slug);
  return (
    <>
      <BrokerLogoContainer name={name} slug={slug}>
        <OptionCards features={features} handlers={steps} slug={slug} />
      </BrokerLogoContainer>
      {bicSelection}
      {overlay}
    </>
  );
});
