/*
 * Runs the edit screens against a sandbox server, from opening the route to reading back what was
 * stored. The tests cover refused, lost and delayed answers, where the screen must neither lose
 * text nor send it needlessly. A vanished text field serves as the sign that the screen has closed
 * after a save.
 */
import { CREATE_COMMENT } from '@korvane/activities';
import { parseTextToApi } from '@korvane/delta';
import { CommunityEntity, GET_PROFILE_DETAILS } from '@korvane/profile';
import { Logger } from '@korvane/utils';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { ROUTE } from '../../navigation/route';
import { navigate } from '../../navigation/service';
import {
  connectSandbox,
  control,
  Providers,
  queryClient,
  Screens,
  signIn,
} from '../../testing/application';
import type { EditEntityParams } from './edited-entity';
import { ModerationStack } from './ModerationStack';

connectSandbox();

const { stack, EDIT_ENTITY } = ROUTE.MODERATION;

/**
 * An empty first screen, so that the edit screen has something to go back to.
 */
const Start = () => null;

/**
 * Opens the screen through navigation, as the application does, and resolves once the text field
 * is there.
 */
const edit = (params: EditEntityParams) => {
  render(
    <Screens
      screens={[
        { name: ROUTE.MAIN.stack, component: Start },
        { name: stack, component: ModerationStack },
      ]}
    />,
    { wrapper: Providers },
  );
  act(() => navigate(stack, { screen: EDIT_ENTITY, params }));
  return screen.findByRole<HTMLTextAreaElement>('textbox');
};

/**
 * Bypasses the cache, so the result is what the server has stored and not what the client
 * believes.
 */
const readBio = async (username: string) => {
  const options = { variables: { username }, fetchPolicy: 'network-only' } as const;
  const { data } = await queryClient.query(GET_PROFILE_DETAILS, options);
  return data?.profile?.description;
};

const write = (field: HTMLElement, value: string) => fireEvent.change(field, { target: { value } });
const send = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

test('a bio is stored without markup, and stays on the screen if it was refused', async () => {
  await signIn('moderator@example.com');
  const profile = { username: 'nele.p', description: await readBio('nele.p') };
  const field = await edit({ entityType: CommunityEntity.PROFILE, profile });
  expect(field.value).toBe('Segeln, Statistik, Sparpläne.');
  write(field, '');
  expect(screen.getByRole('button', { name: 'Edit Bio' })).toHaveProperty('disabled', true);

  const log = jest.spyOn(Logger, 'error').mockImplementation();
  // Refuses the first save only: the second press below succeeds with the same text.
  await control('answers', { operation: 'updateProfile', kind: 'error', status: 400 });
  write(field, '<b>Sails</b> and saves');
  send('Edit Bio');
  // The button works again once the failed save has ended.
  await waitFor(() =>
    expect(screen.getByRole('button', { name: 'Edit Bio' })).toHaveProperty('disabled', false),
  );
  // The field keeps the markup, because only the copy to be sent is tidied.
  expect(field.value).toBe('<b>Sails</b> and saves');
  expect(log).toHaveBeenCalledTimes(1);
  send('Edit Bio');
  await waitFor(() => expect(screen.queryByRole('textbox')).toBeNull());
  expect(await readBio('nele.p')).toBe('Sails and saves');
});

test('a mention in a comment is kept after an edit', async () => {
  await signIn('moderator@example.com');
  const message = parseTextToApi('Thanks, @[nele.p](nele.p)');
  const { data } = await queryClient.mutate(CREATE_COMMENT, {
    variables: { payload: { activity: '716711d294', message } },
  });
  const id = data?.comment?.id ?? 0;
  const field = await edit({
    entityType: CommunityEntity.COMMENT,
    profile: null,
    entity: { id, message },
  });
  expect(field.value).toBe('Thanks, @nele.p');
  // Set up after the comment was created, so the first recorded call is the edit.
  const change = jest.spyOn(queryClient, 'mutate');
  write(field, 'Many thanks, @nele.p');
  send('Edit comment');
  await waitFor(() => expect(screen.queryByRole('textbox')).toBeNull());
  const changed = await change.mock.results[0]?.value;
  // The expected message is derived from the stored one, so the mention must come back with its
  // markup intact.
  expect(changed.data.comment.message).toBe(message.replace('Thanks', 'Many thanks'));
});

// The last value counts the mutations. After the lost answer the server has "Sails". Saving
// "Sails" again finds it stored and sends nothing, which leaves 1. Saving "Sails and saves" finds
// the text that was sent before, so no question appears and a second mutation follows.
test.each([
  ['is not sent again', 'Sails', 1],
  ['can be continued without a question', 'Sails and saves', 2],
])('a text that was stored although its answer was lost %s', async (_, next, requests) => {
  await signIn('moderator@example.com');
  const profile = { username: 'nele.p', description: await readBio('nele.p') };
  const field = await edit({ entityType: CommunityEntity.PROFILE, profile });
  // Clears calls that earlier tests have left on the same spy.
  const log = jest.spyOn(Logger, 'error').mockImplementation().mockClear();
  const change = jest.spyOn(queryClient, 'mutate').mockClear();
  // The server carries out the change, but the client sees a network error.
  await control('answers', { operation: 'updateProfile', kind: 'network', done: true, times: 1 });
  write(field, 'Sails');
  send('Edit Bio');
  await waitFor(() => expect(log).toHaveBeenCalled());
  write(field, next);
  await waitFor(() =>
    expect(screen.getByRole('button', { name: 'Edit Bio' })).toHaveProperty('disabled', false),
  );
  send('Edit Bio');
  await waitFor(() => expect(screen.queryByRole('textbox')).toBeNull());
  expect(change).toHaveBeenCalledTimes(requests);
  expect(await readBio('nele.p')).toBe(next);
});

test('the screen stays open if more was written while the text was being saved', async () => {
  await signIn('moderator@example.com');
  const profile = { username: 'nele.p', description: await readBio('nele.p') };
  const field = await edit({ entityType: CommunityEntity.PROFILE, profile });
  // The delay leaves time to write more while the first save is still running.
  await control('answers', { operation: 'updateProfile', kind: 'delay', ms: 1000, times: 1 });
  const change = jest.spyOn(queryClient, 'mutate').mockClear();
  write(field, 'Sails');
  send('Edit Bio');
  // Without this wait, the longer text could already be part of the first request.
  await waitFor(() => expect(change).toHaveBeenCalled());
  write(field, 'Sails and saves');
  await waitFor(async () => expect(await readBio('nele.p')).toBe('Sails'));
  await waitFor(() =>
    expect(screen.getByRole('button', { name: 'Edit Bio' })).toHaveProperty('disabled', false),
  );
  // The first save has stored "Sails" but found a newer text in the field, so it didn't close the
  // screen. The second press sends the rest.
  expect(field.value).toBe('Sails and saves');
  send('Edit Bio');
  await waitFor(() => expect(screen.queryByRole('textbox')).toBeNull());
  expect(await readBio('nele.p')).toBe('Sails and saves');
});
