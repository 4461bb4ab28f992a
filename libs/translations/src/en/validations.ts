export const validations = {
  invalid_login: 'Invalid email or password',
  standard_error: 'Something went wrong. Please try again!',
};
