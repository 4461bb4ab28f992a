import { Logger } from '@korvane/utils';
import { act, renderHook } from '@testing-library/react';
import { Activity, type ReactNode, useState } from 'react';
import { GraphqlClient, gql, QueryClient, QueryProvider, useFragment, useFragmentWhere } from '.';

const PROFILE = gql`
  fragment Profile on Profile {
    id
    ...Names
  }
  fragment Names on Profile {
    username
    motto
  }
`;
type Profile = { id: number; username: string; motto: string };

/** Makes a change, and waits until the cache has notified its watchers. */
const change = (update: () => void) =>
  act(async () => {
    update();
    await new Promise((resolve) => setTimeout(resolve));
  });

const setUp = () => {
  globalThis.fetch = jest.fn();
  const screen = { show: (_isVisible: boolean) => {} };
  const queryClient = new QueryClient(new GraphqlClient('/'));
  const cache = queryClient.getCache();
  /** Stores the given fields of a profile. */
  const write = (profile: Partial<Profile>) =>
    change(() => {
      const fields = Object.keys(profile).join(' ');
      cache.writeFragment({
        id: cache.identify({ __typename: 'Profile', id: profile.id }),
        fragment: gql(`fragment Given${fields.replaceAll(' ', '')} on Profile { ${fields} }`),
        data: { __typename: 'Profile', ...profile },
      });
    });
  const wrapper = ({ children }: { children: ReactNode }) => {
    const [isVisible, show] = useState(true);
    screen.show = show;
    return (
      <QueryProvider queryClient={queryClient}>
        <Activity mode={isVisible ? 'visible' : 'hidden'}>{children}</Activity>
      </QueryProvider>
    );
  };
  return { cache, write, wrapper, screen };
};

const ada = { id: 1, username: 'ada', motto: 'count' };
const from = (id?: number) => ({ __typename: 'Profile', id });

test('follows an object, also after another component has stopped following it', async () => {
  const { write, wrapper } = setUp();
  await write(ada);
  const watch = () =>
    renderHook(() => useFragment<Profile>({ from: from(1), fragment: PROFILE }).data, { wrapper });
  const [one, other] = [watch(), watch()];
  expect(one.result.current).toMatchObject(ada);
  other.unmount();
  await write({ id: 1, motto: 'compute' });
  expect(one.result.current?.motto).toBe('compute');
  expect(fetch).not.toHaveBeenCalled();
});

test('a screen that was hidden for a while receives later changes', async () => {
  const { write, wrapper, screen } = setUp();
  await write(ada);
  const { result } = renderHook(
    () => useFragment<Profile>({ from: from(1), fragment: PROFILE }).data,
    { wrapper },
  );
  await change(() => screen.show(false));
  await change(() => screen.show(true));
  await write({ id: 1, motto: 'compute' });
  expect(result.current?.motto).toBe('compute');
});

test('returns an object without one of its fields only if partial data are allowed', async () => {
  const { write, wrapper } = setUp();
  const read = (returnPartialData?: boolean) =>
    renderHook(
      () => useFragment<Profile>({ from: from(1), fragment: PROFILE, returnPartialData }).data,
      { wrapper },
    ).result.current;
  expect(read(true)).toBeNull();
  await write({ id: 1, username: 'ada' });
  expect(read()).toBeNull();
  expect(read(true)).toMatchObject({ username: 'ada' });
});

test('warns once about an object without its key', () => {
  const warn = jest.spyOn(Logger, 'warn').mockImplementation();
  const { wrapper } = setUp();
  const watch = () => useFragment<Profile>({ from: from(), fragment: PROFILE }).data;
  const { result, rerender } = renderHook(watch, { wrapper });
  rerender();
  expect(result.current).toBeNull();
  expect(warn).toHaveBeenCalledWith('cache is not able to identify cacheId from: Profile');
});

test('finds a matching object as objects are added, changed and removed', async () => {
  const { cache, write, wrapper } = setUp();
  const { result } = renderHook(
    () =>
      useFragmentWhere<Profile>({
        __typename: 'Profile',
        fragment: PROFILE,
        filter: { username: 'ada' },
      }).data,
    { wrapper },
  );
  expect(result.current).toBeNull();
  await write({ id: 2, username: 'grace', motto: '' });
  expect(result.current).toBeNull();
  await write(ada);
  expect(result.current).toMatchObject(ada);
  await write({ id: 1, username: 'lovelace' });
  expect(result.current).toBeNull();
  await write({ id: 2, username: 'ada' });
  expect(result.current?.id).toBe(2);
  await change(() => cache.evict({ id: 'Profile:2' }));
  expect(result.current).toBeNull();
});
