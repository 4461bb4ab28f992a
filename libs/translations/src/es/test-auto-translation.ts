export const testAutoTranslation = {
  key1: 'Inscríbete en {{provider}}',
  key2: '¿No tiene cuenta?',
};
