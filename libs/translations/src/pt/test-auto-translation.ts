export const testAutoTranslation = {
  key1: 'Inscrever-se com {{provider}}',
  key2: 'Não tem uma conta?',
};
