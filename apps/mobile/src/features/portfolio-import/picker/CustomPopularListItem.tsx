/*
 * Draws the outlined tile that starts a portfolio without a bank or broker. A press reports the
 * slug CustomSlug.KORVANE with the features beside it, not inside a payload. PortfolioImport
 * recognises that slug and hands the features to the custom selection.
 */
import { CustomSlug, type ListedFeature } from '@korvane/connections';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { EditOutlined } from '@korvane/ui-kit/icons/EditOutlined';
import { SvgContainer } from '../../../controls/SvgContainer';
import { TEST_IDS } from '../../../test-ids';
import type { ImportChoice } from './choices';
import { Tile } from './Tile';

type Props = {
  /**
   * Their number decides what a press leads to: a single feature is started at once, while none or
   * several open the list of alternatives.
   */
  features: readonly ListedFeature[];
  onPress: (choice: ImportChoice) => void;
};

/** Creates a portfolio by hand or from a file. */
export const CustomPopularListItem = ({ features, onPress }: Props) => {
  const { t } = useTranslation();
  return (
    <Tile
      onPress={() => onPress({ slug: CustomSlug.KORVANE, features })}
      outlined
      style={styles.tile}
      testID={TEST_IDS.PORTFOLIO_IMPORT.MANUAL_IMPORT_CTA}
    >
      <SvgContainer size={28}>
        <EditOutlined />
      </SvgContainer>
      <Typography.Headline align="center" size="medium" style={styles.name}>
        {t('portfolio_import:manual_portfolio')}
      </Typography.Headline>
    </Tile>
  );
};

const styles = RStyleSheet.create({
  tile: { gap: 12 },
  name: { paddingHorizontal: 12 },
});
