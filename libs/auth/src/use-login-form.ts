import { useState } from 'react';

export const LoginFormField = { EMAIL: 'email', PASSWORD: 'password' } as const;
export type LoginFormField = (typeof LoginFormField)[keyof typeof LoginFormField];

export type Credentials = Record<LoginFormField, string>;

/** What is typed goes to the API as it is, which decides whether it will do. */
export const useLoginForm = (onSubmit: (variables: { payload: Credentials }) => void) => {
  const [state, setState] = useState<Credentials>({ email: '', password: '' });
  return {
    state,
    handleChange: (value: string, field: string) =>
      setState((current) => ({ ...current, [field]: value })),
    handleSubmit: () => onSubmit({ payload: state }),
  };
};
