import { usePortfolioRename } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { Loader } from '../../../controls/Loader';
import { TextInput } from '../../../controls/TextInput';
import { TEST_IDS } from '../../../test-ids';

/** Renames a portfolio, and shows a loader while saving. */
export const PortfolioNameInput = ({ name, uuid }: { name: string; uuid: string }) => {
  const { t } = useTranslation();
  const { updating, ...field } = usePortfolioRename(uuid, name);
  return (
    <TextInput
      {...field}
      aria-label={t('dashboard:portfolio_name')}
      autoCorrect={false}
      classes={{ container: styles.field }}
      name="portfolio-name"
      testID={TEST_IDS.DASHBOARD_SETTINGS.PORTFOLIO_NAME_EDITOR}
    >
      {updating && <Loader borderWidth={2} classes={{ container: styles.loader }} size={20} />}
    </TextInput>
  );
};

const styles = RStyleSheet.create({
  field: { marginTop: 16, marginBottom: 24 },
  loader: { marginRight: 16 },
});
