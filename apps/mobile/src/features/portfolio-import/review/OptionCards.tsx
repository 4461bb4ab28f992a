import type { ImportOptionBadge } from '@korvane/connections';
import type { FeatureType } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { getTestId } from '../../../test-ids';
import { isAvailable } from '../plaid/plaid-link';
import { ImportOption } from './ImportOption';
import { useOptions } from './use-options';

type Props = {
  slug: string;
  features: readonly { type: FeatureType; disabled?: boolean; badge?: ImportOptionBadge }[];
  /** The handler of each import option. */
  handlers: Partial<Record<FeatureType, () => void>>;
};

/** Lists the import options of a source. */
export const OptionCards = ({ slug, features, handlers }: Props) => {
  const { t } = useTranslation();
  const options = useOptions();
  return (
    <View style={styles.cards}>
      <Typography.Headline headingLevel={1} size="large">
        {t('portfolio_import:import_options')}
      </Typography.Headline>
      {features.filter(isAvailable).map(({ type, disabled, badge }) => (
        <ImportOption
          key={type}
          badge={badge}
          disabled={disabled}
          {...options[type]}
          onSelect={handlers[type]}
          slug={slug}
          testID={getTestId(`IMPORT_TYPE_${type}`)}
          type={type}
        />
      ))}
    </View>
  );
};

const styles = RStyleSheet.create({
  // The gap leaves space for the badges.
  cards: { gap: 24, paddingHorizontal: 16, paddingVertical: 24 },
});
