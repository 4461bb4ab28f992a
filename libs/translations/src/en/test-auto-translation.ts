export const testAutoTranslation = {
  key1: 'Sign up with {{provider}}',
  key2: "Don't have an account?",
};
