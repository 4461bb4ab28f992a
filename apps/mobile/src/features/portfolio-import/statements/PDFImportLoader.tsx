import { useTranslation } from '@korvane/translations';
import { useEffect, useState } from 'react';
import { ImportLoader } from '../../../components/ImportLoader';

const BIG_FILE_DELAY_MS = 20_000;

/**
 * Covers the screen while files are read or imported, and explains after a while why it takes long.
 */
export const PDFImportLoader = () => {
  const { t } = useTranslation();
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), BIG_FILE_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <ImportLoader
      title={t(`transactions:${isLong ? 'pdf_import_big_file_processing' : 'import_process'}`)}
    />
  );
};
