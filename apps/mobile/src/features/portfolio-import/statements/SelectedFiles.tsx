import type { FileItem } from '@korvane/connections';
import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { FileList } from './FileList';
import { UploadButton, type UploadButtonProps } from './UploadButton';

type Props = UploadButtonProps & {
  list: readonly FileItem[];
  importDisabled: boolean;
  importFilesHandler: () => void;
  deleteAllFilesHandler: () => void;
  deleteSingleFileHandler: (index: number) => void;
};

/** Lists the chosen files, and imports them. */
export const SelectedFiles = ({
  list,
  importDisabled,
  importFilesHandler,
  deleteAllFilesHandler,
  deleteSingleFileHandler,
  ...uploadProps
}: Props) => {
  const { t } = useTranslation();
  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <Typography.Headline headingLevel={1} size="large" style={styles.title}>
          {t('transactions:pdf_uploaded_files')}
        </Typography.Headline>
        <Button color="link" onPress={deleteAllFilesHandler} type="plaintext">
          {t('transactions:pdf_remove_all')}
        </Button>
      </View>
      <FileList list={list} onDelete={deleteSingleFileHandler} />
      <View style={styles.buttons}>
        <UploadButton {...uploadProps} type="outlined" />
        <Button block disabled={importDisabled} onPress={importFilesHandler} size="large">
          {t('transactions:pdf_importing')}
        </Button>
      </View>
    </View>
  );
};

const styles = RStyleSheet.create({
  page: { flex: 1, gap: 16 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1 },
  buttons: { gap: 12 },
});
