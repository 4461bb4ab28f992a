import { useTranslation } from '@korvane/translations';
import { useEffect, useState } from 'react';
import { ImportLoader } from '../../../components/ImportLoader';

const PATIENCE_MS = 20_000;

/** Covers the screen while files are read or imported, and explains itself when that takes long. */
export const PDFImportLoader = () => {
  const { t } = useTranslation();
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <ImportLoader
      title={t(`transactions:${isLong ? 'pdf_import_big_file_processing' : 'import_process'}`)}
    />
  );
};
