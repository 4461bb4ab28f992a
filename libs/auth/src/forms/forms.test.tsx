import { refusal } from '@korvane/testing';
import { Toast } from '@korvane/utils';
import { act, renderHook } from '@testing-library/react';
import { createApi } from '../testing/api';
import { useChangeEmailForm } from './use-change-email-form';
import { useChangePasswordForm } from './use-change-password-form';
import { useForgotPasswordForm } from './use-forgot-password-form';
import { useRegistrationForm } from './use-registration-form';
import { useResetPasswordForm } from './use-reset-password-form';

const toast = { success: jest.fn(), error: jest.fn(), byType: jest.fn() };
Toast.use(toast);

const onCompleted = jest.fn();
const onError = jest.fn();
const onLogin = jest.fn(async () => {});

type Form = {
  errors: object;
  type(field: string, text: string): void;
  handleSubmit(): void;
};

const useRegistration = (): Form => {
  const form = useRegistrationForm({
    onLogin,
    onCompleted,
    getReferralCode: async () => 'friend',
  });
  const { handleSubmit, handleChange, asyncError } = form;
  const errors = { ...form.errors, ...(asyncError && { password: asyncError }) };
  return { errors, handleSubmit, type: (field, text) => handleChange(field as 'email')(text) };
};

const useReset = (): Form => {
  const params = { user_id: '7', signature: 's', timestamp: '5' };
  const { handleChange, ...form } = useResetPasswordForm({ params, onCompleted, onError });
  return { ...form, type: (field, text) => handleChange(text, field) };
};

/** Each form with a function that types into a field. */
const FORMS = {
  registration: useRegistration,
  reset: useReset,
  forgotten: () => typeThroughProps(useForgotPasswordForm({ onCompleted, onError })),
  password: () => typeThroughProps(useChangePasswordForm({ onCompleted, onError })),
  email: () => typeThroughProps(useChangeEmailForm({ email: 'a@example.com', onCompleted })),
};

const typeThroughProps = <Fields extends Omit<Form, 'type'>>({
  getFieldProps,
  ...form
}: Fields & {
  getFieldProps(field: string): { onChange(text: string): void };
}): Form => ({ ...form, type: (field, text) => getFieldProps(field).onChange(text) });

const fillIn = async (name: keyof typeof FORMS, values: object, ...answers: object[]) => {
  const api = createApi(...answers);
  const { result } = renderHook(FORMS[name], { wrapper: api.wrapper });
  for (const [field, text] of Object.entries(values)) {
    await act(async () => result.current.type(field, text));
  }
  await act(async () => result.current.handleSubmit());
  return { ...api, form: result.current };
};

const OLD = 'Invest2026!';
const NEW = 'Different1!';

type Case = [form: keyof typeof FORMS, typed: object, errors: object];

const RULES: Case[] = [
  ['registration', {}, { email: 'invalid_mail', password: 'password_digits' }],
  [
    'registration',
    { email: 'a@example.com', password: ' 123456 ' },
    { password: 'password_digits' },
  ],
  ['reset', { password: NEW, repeat_password: OLD }, { repeat_password: 'password_not_matching' }],
  [
    'reset',
    { password: '1234567' },
    {
      password: 'password_too_short',
      repeat_password: 'password_not_matching',
    },
  ],
  ['forgotten', { email: 'nobody' }, { email: 'invalid_mail' }],
  ['registration', { email: 'name@example', password: NEW }, { email: 'invalid_mail' }],
  [
    'password',
    { old_password: 'short', password: 'short', password_confirm: 'short' },
    {
      password: 'password_too_short',
    },
  ],
  [
    'password',
    { old_password: OLD, password: OLD, password_confirm: OLD },
    {
      password: 'password_same',
    },
  ],
  [
    'password',
    {},
    {
      old_password: 'required',
      password: 'password_too_short',
      password_confirm: 'password_not_matching',
    },
  ],
  ['email', {}, { email: 'same_email', password: 'password_required' }],
  ['email', { email: 'a@example.com ', password: OLD }, { email: 'same_email' }],
  ['email', { email: '', password: OLD }, { email: 'email_required' }],
  ['email', { email: 'b@', password: OLD }, { email: 'invalid_mail' }],
];

test.each(RULES)(
  'doesn’t submit the form “%s” with %j, and shows %j',
  async (name, typed, errors) => {
    const { form, requests } = await fillIn(name, typed);
    expect(form.errors).toEqual(withNamespace(errors));
    expect(requests).toEqual([]);
  },
);

const SHORT = { password: ['min_length_error', 'secure_error'] };
const GUESSABLE = { password: 'secure_error' };
const TAKEN = { email: 'in use' };

const FILLED: Record<keyof typeof FORMS, object> = {
  registration: { email: 'b@example.com ', password: NEW },
  reset: { password: NEW, repeat_password: NEW },
  forgotten: { email: 'b@example.com' },
  password: { old_password: OLD, password: NEW, password_confirm: NEW },
  email: { email: 'b@example.com ', password: OLD },
};

const REFUSALS: [form: keyof typeof FORMS, body: object, errors: object, told: object[]][] = [
  ['registration', { ...TAKEN, ...SHORT }, {}, [onLogin]],
  ['registration', SHORT, { password: 'password_digits' }, []],
  ['registration', GUESSABLE, { password: 'password_not_secure' }, []],
  ['registration', {}, {}, [toast.error]],
  ['reset', SHORT, { password: 'password_digits' }, []],
  ['reset', GUESSABLE, { password: 'password_not_secure' }, []],
  ['reset', { signature: 'used' }, {}, [onError]],
  ['forgotten', TAKEN, {}, [onError]],
  ['password', { old_password: 'wrong' }, { old_password: 'password_invalid' }, [onError]],
  [
    'password',
    { old_password: 'wrong', ...SHORT },
    { old_password: 'password_invalid', password: 'password_digits' },
    [],
  ],
  [
    'email',
    { ...TAKEN, password: 'wrong' },
    { email: 'invalid_mail', password: 'incorrect_password' },
    [],
  ],
  ['email', {}, {}, [toast.error]],
];

test.each(REFUSALS)(
  'when the API refuses %s with %j, shows %j',
  async (name, body, errors, told) => {
    const { form } = await fillIn(name, FILLED[name], refusal(body));
    expect(form.errors).toEqual(withNamespace(errors));
    const called = [onLogin, toast.error, onError, onCompleted].filter(
      ({ mock }) => mock.calls.length,
    );
    expect(called).toEqual(told);
  },
);

const WRONG = refusal({ old_password: 'wrong' });
const CHANGED = { data: { changePassword: null } };
/** The server's answer never arrives. */
const LOST = new Error('no network');

type LostAnswers = [
  state: string,
  answers: object[],
  told: object[],
  next?: string,
  errors?: object,
];

test.each<LostAnswers>([
  ['was changed', [LOST, CHANGED], [onCompleted]],
  ['was changed and can’t be changed to itself', [LOST, refusal(GUESSABLE)], [onCompleted]],
  ['was changed before the second press', [LOST, LOST, WRONG, CHANGED], [onError, onCompleted]],
  ['is still the old one', [LOST, WRONG], [onError]],
  [
    'was changed, but not to the one typed next',
    [LOST, LOST, WRONG, refusal(GUESSABLE)],
    [onError],
    'Another1!',
    { password: 'password_not_secure' },
  ],
])(
  'shows the right result after a lost answer, when the password %s',
  async (_, answers, told, next = NEW, errors = {}) => {
    const api = createApi(...answers);
    const { result } = renderHook(FORMS.password, { wrapper: api.wrapper });
    for (const password of [NEW, next]) {
      if (api.requests.length === answers.length) break;
      const typed = { old_password: OLD, password, password_confirm: password };
      for (const [field, text] of Object.entries(typed)) {
        await act(async () => result.current.type(field, text));
      }
      await act(async () => result.current.handleSubmit());
    }
    expect([onError, onCompleted].filter(({ mock }) => mock.calls.length)).toEqual(told);
    expect(result.current.errors).toEqual(withNamespace(errors));
  },
);

test('a refusal is shown until the form is edited; leaving a field doesn’t remove it', async () => {
  const late = Promise.withResolvers<object>();
  const { result } = renderHook(() => useChangePasswordForm({}), createApi(WRONG, late.promise));
  const getProps = (field: string) => result.current.getFieldProps(field as 'password');
  for (const [field, text] of Object.entries(FILLED.password)) {
    act(() => getProps(field).onChange(text));
  }
  await act(async () => result.current.handleSubmit());
  act(() => getProps('password_confirm').onBlur());
  expect(result.current.errors).toEqual({ old_password: 'validations:password_invalid' });
  act(() => getProps('old_password').onChange('Almost1!'));
  expect(result.current.errors).toEqual({});

  await act(async () => result.current.handleSubmit());
  act(() => getProps('old_password').onChange('Remembered1!'));
  await act(async () => late.resolve(WRONG));
  expect(result.current).toMatchObject({ errors: {}, isSubmitting: false, isValid: true });
});

const ACCEPTED = {
  registerUser: null,
  resetPassword: null,
  sendResetPasswordLink: null,
  changePassword: null,
  changeEmail: null,
};

test('each form sends the input as it was typed, but no blank after a new address', async () => {
  const sent = [];
  for (const name of Object.keys(FORMS) as (keyof typeof FORMS)[]) {
    const { requests } = await fillIn(name, FILLED[name], { data: ACCEPTED });
    sent.push(requests[0]?.variables.payload);
  }
  expect(sent).toEqual([
    { email: 'b@example.com', password: NEW, name: 'b@example.com', referral: 'friend' },
    { password: NEW, user_id: '7', signature: 's', timestamp: 5 },
    FILLED.forgotten,
    FILLED.password,
    { email: 'b@example.com', password: OLD },
  ]);
  expect(onCompleted).toHaveBeenCalledTimes(sent.length);
});

const withNamespace = (errors: object) =>
  Object.fromEntries(Object.entries(errors).map(([field, key]) => [field, `validations:${key}`]));
