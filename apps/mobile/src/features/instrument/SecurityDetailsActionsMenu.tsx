import type { InstrumentDetails } from '@korvane/instruments';
import { ComposerButton } from '../../components/composer/ComposerButton';
import { openComposerAbout } from '../../components/composer/open-composer';
import { TEST_IDS } from '../../test-ids';

/** Opens a new post about the instrument. */
export const SecurityDetailsActionsMenu = ({ instrument }: { instrument: InstrumentDetails }) => {
  const { category, logo, logo_dark, name, short_name, symbol, ticker } = instrument;
  return (
    <ComposerButton
      onPress={() =>
        openComposerAbout({ category, logo, logo_dark, name, short_name, symbol, ticker })
      }
      position="absolute"
      testID={TEST_IDS.SECURITY_DETAILS.CREATE_POST_BUTTON}
    />
  );
};
