import { ImportFileFormat, usePortfolioImportContext } from '@korvane/connections';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import { View } from 'react-native';
import { Bold } from '../../../controls/Bold';
import { openURL } from '../../../navigation/open-url';
import { CSV_TEMPLATE_URL } from '../../../utils/app-constants';
import { TargetSelect } from './TargetSelect';
import { UploadButton, type UploadButtonProps } from './UploadButton';

type Props = UploadButtonProps & { format: ImportFileFormat };

/** Explains which files can be imported, and lets the user choose them. */
export const ImportCta = ({ format, ...uploadProps }: Props) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  const { portfolioUUID } = usePortfolioImportContext();
  const explanation =
    format === ImportFileFormat.CSV
      ? CSV_TEMPLATE_URL
      : t('help_articles:how_to_import_portfolio_via_pdf');
  return (
    <View style={styles.content}>
      <Typography.Headline headingLevel={1} size="large">
        {t(`portfolio_import:${format}_import_screen_title`)}
      </Typography.Headline>
      <Bold
        boldProps={{
          onPress: () => openURL(explanation),
          role: 'link',
          style: { color: palette.linkActive },
        }}
        i18nKey={`portfolio_import:${format}_import_screen_description`}
      />
      {portfolioUUID && <TargetSelect />}
      <View style={styles.button}>
        <UploadButton {...uploadProps} type="filled" />
      </View>
    </View>
  );
};

const styles = RStyleSheet.create({
  content: { flexGrow: 1, gap: 16, padding: 16 },
  button: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: 16 },
});
