/*
 * Renders a source as a tile or a row and turns a press on it into an ImportChoice.
 */
import { type Bic, ConnectivityTracker, type ListedFeature } from '@korvane/connections';
import type { ImportChoice, ImportLocation } from './choices';
import { ListItem } from './ListItem';
import { PopularListItem } from './PopularListItem';

type Props = {
  slug: string;
  name: string;
  /**
   * A single entry is shown as the BIC. With two, for example, none is shown, as neither would
   * stand for the whole bank.
   */
  bics: readonly Bic[];
  features: readonly ListedFeature[];
  isPopular: boolean;
  location: ImportLocation;
  onPress: (choice: ImportChoice) => void;
};

/** A broker, exchange or wallet from which portfolios can be imported. */
export const PortfolioImportItem = ({
  slug,
  name,
  bics,
  features,
  isPopular,
  location,
  onPress,
}: Props) => {
  const Item = isPopular ? PopularListItem : ListItem;
  return (
    <Item
      bic={bics.length === 1 ? bics[0]?.bic : undefined}
      name={name}
      onSelect={() => {
        // The choice is handed over before it is logged. The tile for a portfolio by hand doesn't
        // pass through here; its selection is logged in useCustomPortfolioSelection.
        onPress({ slug, payload: { bics, name, features } });
        ConnectivityTracker.sourceSelected(slug, location);
      }}
      slug={slug}
    />
  );
};
