export const auth = {
  email: 'Email',
  log_in_register: 'Log in',
  login: 'Login',
  password: 'Password',
};
