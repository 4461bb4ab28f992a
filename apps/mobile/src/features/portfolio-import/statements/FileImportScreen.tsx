import { ImportFileFormat, useFileImport, usePortfolioImportContext } from '@korvane/connections';
import { FeatureType } from '@korvane/gql';
import { IS_WEB } from '@korvane/platform';
import { isAggregated } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { useDynamicEffect } from '@korvane/utils';
import { useLayoutEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { useConnectivityCancelled } from '../../../hooks/use-connectivity-cancelled';
import { makeScreen } from '../../../navigation/make-screen';
import type { ROUTE } from '../../../navigation/route';
import { useDiscardQuestion } from '../../../navigation/use-discard-question';
import { useNavigation } from '../../../navigation/use-navigation';
import { useCurrency } from '../../../store/selectors/settings';
import { DuplicatedTransactions } from './DuplicatedTransactions';
import { FileImportWrapper } from './FileImportWrapper';
import { ImportCta } from './ImportCta';
import { PDFImportLoader } from './PDFImportLoader';
import { SelectedFiles } from './SelectedFiles';
import { useFilePickerForImport } from './use-file-picker-for-import';
import { useStatementImport } from './use-statement-import';

type Props = {
  slug?: string | null;
  /** The name of the broker. */
  name?: string | null;
  format?: ImportFileFormat;
};

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.PORTFOLIO_IMPORT.FILE]: Props;
  }
}

/** Imports transactions from the files of banks and brokers. */
const FileImport = ({ slug, name, format = ImportFileFormat.PDF }: Props) => {
  const { t } = useTranslation();
  const { setOptions } = useNavigation();
  const { portfolioUUID } = usePortfolioImportContext();
  const [files, actions] = useFileImport({
    currency: useCurrency(),
    dashboardUuid: portfolioUUID,
  });
  const { fileItems, importDisabled, isImporting } = files;
  const { duplicates, importFiles, review } = useStatementImport(files, actions, slug);
  const { processFiles, isFileParsing } = useFilePickerForImport();
  const isBusy = isFileParsing || isImporting;

  useConnectivityCancelled(slug, FeatureType.PDF);
  const question = useDiscardQuestion({ isBusy, isUnsaved: duplicates.length > 0 });
  useLayoutEffect(() => {
    const key = format === ImportFileFormat.CSV ? 'csv' : 'pdf';
    setOptions({ title: t(`transactions:${key}_import_screen_title`) });
  }, [format, setOptions, t]);

  const uploadButton = useRef<HostInstance>(null);
  // Restores the focus after it was lost with a removed button.
  useDynamicEffect(() => {
    if (IS_WEB && document.activeElement === document.body) uploadButton.current?.focus();
  }, [fileItems.length]);

  const upload = {
    ref: uploadButton,
    count: fileItems.length + 1,
    disabled: isAggregated(portfolioUUID ?? ''),
    async pickFilesHandler() {
      const picked = await processFiles();
      actions.setFileItems((items) => [...items, ...picked]);
    },
  };
  const getContent = () => {
    if (duplicates.length > 0) {
      return (
        <DuplicatedTransactions
          ignoreAll={review.onIgnoreAll}
          ignoreSingle={review.onIgnoreSingle}
          importAll={review.onImportAll}
          importSingle={review.onImportSingle}
          transactions={duplicates}
        />
      );
    }
    if (fileItems.length === 0) return <ImportCta {...upload} format={format} />;
    return (
      <SelectedFiles
        {...upload}
        deleteAllFilesHandler={actions.onDeleteAllFiles}
        deleteSingleFileHandler={actions.onDeleteSingleFile}
        importDisabled={importDisabled}
        importFilesHandler={importFiles}
        list={fileItems}
      />
    );
  };
  return (
    <>
      <FileImportWrapper name={name} slug={slug} withWrapper={fileItems.length === 0}>
        {getContent()}
      </FileImportWrapper>
      {isBusy && <PDFImportLoader />}
      {question}
    </>
  );
};

export const FileImportScreen = makeScreen(FileImport);
