export const testAutoTranslation = {
  key1: "S'inscrire avec {{provider}}",
  key2: "Vous n'avez pas de compte ?",
};
