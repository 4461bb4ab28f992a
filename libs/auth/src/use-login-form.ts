import { useState } from 'react';

export const LoginFormField = { EMAIL: 'email', PASSWORD: 'password' } as const;
export type LoginFormField = (typeof LoginFormField)[keyof typeof LoginFormField];

export type Credentials = Record<LoginFormField, string>;

/** Has no rules: the API checks the input as it was typed. */
export const useLoginForm = (onSubmit: (variables: { payload: Credentials }) => void) => {
  const [state, setState] = useState<Credentials>({ email: '', password: '' });
  return {
    state,
    handleChange: (value: string, field: string) =>
      setState((current) => ({ ...current, [field]: value })),
    handleSubmit: () => onSubmit({ payload: state }),
  };
};
