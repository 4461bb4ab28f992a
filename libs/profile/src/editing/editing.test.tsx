import { initUseConfirmation, Toast } from '@korvane/utils';
import { act, renderHook, waitFor } from '@testing-library/react';
import { getFullName, getShortFullName, useMyBaseProfile, useRelation, useReportSystem } from '..';
import { UPDATE_PROFILE } from '../documents/editing';
import { CHECK_USERNAME } from '../documents/profiles';
import { connectCommunity, control, enter } from '../testing/community';
import type { ProfileInformationField } from '../vocabulary';
import {
  useDeleteProfileImages,
  useProfileInformationForm,
  useProfileInformationUpdate,
  useUploadProfileAvatar,
} from '.';

connectCommunity();

/** Confirms every question at once. */
initUseConfirmation(({ accept }) => [null, () => accept?.(), () => {}, false]);

const useEditing = () => {
  const profile = useMyBaseProfile();
  const save = useProfileInformationUpdate(profile?.username ?? '');
  return {
    profile,
    form: useProfileInformationForm({ profile, onCompleted: save }),
    uploadAvatar: useUploadProfileAvatar({ username: profile?.username ?? '' }),
    deleteImages: useDeleteProfileImages({ username: profile?.username ?? '' }),
  };
};

const setUp = async (email?: string) => {
  const api = await enter(email);
  const { result } = renderHook(useEditing, api);
  const type = (field: ProfileInformationField, value: string) =>
    act(async () => void (await result.current.form.setFieldValue(field, value)));
  return { ...api, result, type };
};

test('a username is checked by the form’s rules and by the server', async () => {
  const { result, type } = await setUp();
  const faults: [name: string, fault: string | undefined][] = [
    ['  ', 'validations:username_required'],
    ['ab', 'validations:username_too_short'],
    [' Henrik.Lund ', 'validations:username_taken'],
    ['clara brandt', 'validations:username_invalid'],
    ['Clara.Brandt', undefined],
    [' clara.b ', undefined],
  ];
  for (const [name, fault] of faults) {
    await type('username', name);
    await waitFor(() => expect([name, result.current.form.errors.username]).toEqual([name, fault]));
  }
  await type('description', 'x'.repeat(401));
  await waitFor(() =>
    expect(result.current.form.errors).toEqual({ description: 'validations:max_characters' }),
  );
});

test('an empty form shows no errors before something is typed', async () => {
  const options = { profile: undefined, onCompleted: jest.fn() };
  const { result } = renderHook(() => useProfileInformationForm(options), await enter());
  expect(result.current.errors).toEqual({});
});

test('a free username isn’t shown as taken while the server checks it', async () => {
  const { result, type } = await setUp();
  await type('username', 'henrik.lund');
  await waitFor(() => expect(result.current.form.isValid).toBe(false));
  await control('answers', { operation: 'checkUsername', kind: 'delay', ms: 200 });
  await type('username', 'clara.b');
  await type('name', 'Clara B.');
  expect(result.current.form.errors).toEqual({});
});

test('a username is saved without surrounding blanks and leads to the same profile', async () => {
  const { meet, result, store, type } = await setUp();
  await type('name', ' Clara  Maria   Brandt ');
  await type('username', ' clara.b ');
  await type('description', 'Long <b>term</b>');
  await waitFor(() => expect(result.current.form.isValid).toBe(true));
  await act(async () => result.current.form.handleSubmit());
  await waitFor(() => expect(result.current.profile?.username).toBe('clara.b'));
  expect(await meet('clara.b')).toMatchObject({
    first_name: 'Clara',
    last_name: 'Maria Brandt',
    description: 'Long term',
  });
  expect(store.getState().auth.user).toMatchObject({ last_name: 'Maria Brandt' });
  await waitFor(() => expect(result.current.form.dirty).toBe(false));
});

test('saving a name keeps the description and visibility that another window has changed', async () => {
  const { meet, result, type } = await setUp();
  const other = await enter();
  const profile = { description: 'Dividends', is_public: false };
  const variables = { username: 'clara.brandt', profile };
  await other.queryClient.mutate(UPDATE_PROFILE, { variables });
  await type('name', 'Clara Sophie');
  await act(async () => result.current.form.handleSubmit());
  expect(await meet('clara.brandt')).toMatchObject({ last_name: 'Sophie', ...profile });
});

test('after a partly refused change, the form shows what was saved and keeps what was typed', async () => {
  const { queryClient, result, type } = await setUp();
  await type('name', 'Clara Sophie');
  await type('username', 'clara.b');
  const check = { query: CHECK_USERNAME, variables: { username: 'clara.b' } };
  await waitFor(() => expect(queryClient.readQuery(check)?.checkUsername?.exists).toBe(false));
  // Another member takes the username after the check.
  const other = await enter('new@example.com');
  const variables = { username: 'jonas.keller', profile: { username: 'clara.b' } };
  await other.queryClient.mutate(UPDATE_PROFILE, { variables });

  await act(async () => result.current.form.handleSubmit());
  await waitFor(() => expect(result.current.profile?.last_name).toBe('Sophie'));
  await waitFor(() => expect(result.current.form.isSubmitting).toBe(false));
  expect(result.current.profile?.username).toBe('clara.brandt');
  expect(result.current.form.values.username).toBe('clara.b');
});

test('a typed bio stays after another device has changed the username and the bio', async () => {
  const { result, type } = await setUp();
  const other = await enter();
  const profile = { username: 'clara.s', description: 'Dividends' };
  const variables = { username: 'clara.brandt', profile };
  await other.queryClient.mutate(UPDATE_PROFILE, { variables });
  await type('description', 'Growth');
  await act(async () => result.current.form.handleSubmit());
  await waitFor(() => expect(result.current.profile).toMatchObject(profile));
  expect(result.current.form.values).toMatchObject({ username: 'clara.s', description: 'Growth' });
  await act(async () => result.current.form.handleSubmit());
  await waitFor(() => expect(result.current.profile?.description).toBe('Growth'));
});

test('text typed while the form is being saved stays and can be saved too', async () => {
  const { result, type } = await setUp();
  await type('name', 'Clara Sophie');
  await type('username', 'clara.s');
  await waitFor(() => expect(result.current.form.isValid).toBe(true));
  await control('answers', { operation: 'updateProfile', kind: 'delay', ms: 300 });
  await act(async () => result.current.form.handleSubmit());
  // The same name as before the form was sent.
  await type('name', 'Clara Brandt');
  await type('description', 'Dividends');
  await waitFor(() => expect(result.current.profile?.username).toBe('clara.s'));
  await waitFor(() => expect(result.current.form.isSubmitting).toBe(false));
  expect(result.current.form.values).toEqual({
    name: 'Clara Brandt',
    username: 'clara.s',
    description: 'Dividends',
  });
  await act(async () => result.current.form.handleSubmit());
  await waitFor(() => expect(result.current.profile?.description).toBe('Dividends'));
  expect(result.current.profile?.last_name).toBe('Brandt');
});

test('a new picture is shown at once and disappears when it is deleted', async () => {
  const { result } = await setUp('moderator@example.com');
  const getUrl = () => result.current.profile?.thumbnail?.avatar?.small?.url;
  expect(getUrl()).toMatch(/\/faces\//);
  const file = new Blob(['\x89PNG\r\n\x1a\n'].map((text) => Buffer.from(text, 'latin1')));
  await act(async () => void (await result.current.uploadAvatar({ file })));
  await waitFor(() => expect(getUrl()).toMatch(/\/uploads\//));
  await act(() => result.current.deleteImages[0]());
  await waitFor(() => expect(getUrl()).toBeUndefined());
});

const names: [first: string, last: string, username: string, full: string, short: string][] = [
  ['Ada', 'Brun', 'ada', 'Ada Brun', 'Ada B.'],
  ['Ada', '.', 'ada', 'Ada', 'Ada'],
  ['', '', 'ada', 'ada', 'ada'],
  ['A'.repeat(45), 'Brun', '', `${'A'.repeat(45)} Brun`, `${'A'.repeat(37)}... B.`],
];

test.each(names)('the full name of %s %s (%s) is %s, the short one %s', (...name) => {
  const [first_name, last_name, username, full, short] = name;
  const profile = { first_name, last_name, username };
  expect([getFullName(profile), getShortFullName({ profile })]).toEqual([full, short]);
});

test('a report is shown at once, and the thanks only after the server’s answer', async () => {
  const { meet, ...api } = await enter();
  const { id } = await meet('brunofalk');
  const { result } = renderHook(() => {
    const reported = useRelation(id, 'reported');
    const [, report] = useReportSystem({
      contentId: id,
      contentType: 'community.profile',
      reported,
    });
    return { report, reported };
  }, api);
  const thanks = jest.spyOn(Toast, 'byType');
  const sorry = jest.spyOn(Toast, 'error');
  await control('answers', { operation: 'reportContent', kind: 'error' });
  act(() => result.current.report());
  await waitFor(() => expect(sorry).toHaveBeenCalledTimes(1));
  await waitFor(() => expect(result.current.reported).toBe(false));
  expect(thanks).not.toHaveBeenCalled();

  await control('answers', { operation: 'reportContent', kind: 'delay', ms: 300 });
  act(() => result.current.report());
  await waitFor(() => expect(result.current.reported).toBe(true));
  expect(thanks).not.toHaveBeenCalled();
  await waitFor(() => expect(thanks).toHaveBeenCalledTimes(1));
  expect((await meet('brunofalk')).reported).toBe(true);
  act(() => result.current.report());
  expect(sorry).toHaveBeenCalledTimes(1);
});
