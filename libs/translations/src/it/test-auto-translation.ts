export const testAutoTranslation = {
  key1: 'Iscriviti con {{provider}}',
  key2: 'Non avete un account?',
};
