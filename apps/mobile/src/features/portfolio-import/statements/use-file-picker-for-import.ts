import { type FileItem, useParseBrokerStatement } from '@korvane/connections';
import { deleteCopy, type PickedDocument, pickDocuments } from '@korvane/platform';
import { Logger, Toast } from '@korvane/utils';
import { useState } from 'react';
import { generateRNFile } from '../../../utils/files';

const TYPES = ['text/csv', 'text/comma-separated-values', 'application/pdf'];

/** Returns an empty list if the user cancels or the files can't be read. */
export const pickFiles = async (onChosen: () => void) => {
  try {
    return await pickDocuments(TYPES, onChosen);
  } catch (error) {
    Logger.error(error);
    Toast.error();
    return [];
  }
};

/** Lets the user choose files, and sends them to the server to be read. */
export const useFilePickerForImport = () => {
  const parse = useParseBrokerStatement();
  const [isFileParsing, setFileParsing] = useState(false);

  const read = async (document: PickedDocument): Promise<FileItem> => {
    const { uri, name, type } = document;
    const { data } = await parse({ variables: { file: generateRNFile(uri, { name, type }) } });
    // The server has read it. What is left after a sign-out is deleted then.
    deleteCopy(uri).catch(Logger.error);
    return { ...document, ...data.parseBrokerStatement };
  };

  const processFiles = async () => {
    const documents = await pickFiles(() => setFileParsing(true));
    const items = await Promise.all(documents.map(read));
    setFileParsing(false);
    return items;
  };
  return { processFiles, isFileParsing };
};
