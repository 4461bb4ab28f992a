import { UPLOAD_PROFILE_AVATAR } from '@korvane/profile';
import { gql, upload } from '@korvane/query';
import { Toast } from '@korvane/utils';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { PORTFOLIO_TAB } from '../../navigation/open-portfolio-tab';
import { ROUTE } from '../../navigation/route';
import { goBack, navigate, navigationRef } from '../../navigation/service';
import { TEST_IDS } from '../../test-ids';
import {
  connectSandbox,
  control,
  Providers,
  queryClient,
  Screens,
  signIn,
} from '../../testing/application';
import { PortfolioImportStack } from '../portfolio-import/navigation/PortfolioImportStack';
import { OnboardingStack } from './OnboardingStack';
import { getLatestStatus } from './use-complete-onboarding-step';

connectSandbox();
afterEach(() => jest.restoreAllMocks());

const { MAIN, ONBOARDING } = ROUTE;

const open = async (email: string, initialRouteName: string = ONBOARDING.stack) => {
  await signIn(email);
  const screens = [
    { name: ONBOARDING.stack, component: OnboardingStack },
    { name: MAIN.stack, component: () => null },
    { name: ROUTE.PORTFOLIO_IMPORT.stack, component: PortfolioImportStack },
  ];
  render(<Screens initialRouteName={initialRouteName} screens={screens} />, { wrapper: Providers });
};

/** The member's data on the server. */
const readServer = async () => {
  const query = gql`
    query readServer {
      me {
        first_name
        last_name
        tags
      }
      profile: getMyProfile {
        username
        is_public
        avatarThumbnails(configs: [{ width: 88, height: 88 }]) {
          url
        }
      }
      onboarding: getOnboarding {
        status
      }
    }
  `;
  const options = { fetchPolicy: 'no-cache' } as const;
  return (await queryClient.query<Record<string, unknown>, object>(query, options)).data;
};

const type = (name: string, value: string) =>
  fireEvent.change(screen.getByRole('textbox', { name }), { target: { value } });
const isNextOpen = () =>
  screen.getByRole('button', { name: 'Next' }).getAttribute('aria-disabled') !== 'true';
const pressNext = async () => {
  await waitFor(() => expect(isNextOpen()).toBe(true));
  fireEvent.click(screen.getByRole('button', { name: 'Next' }));
};

test('after failed requests, the interests are still saved, and the profile is created once', async () => {
  await open('fresh@example.com');
  act(() => navigate(ONBOARDING.stack, { screen: ONBOARDING.INTERESTS }));
  fireEvent.click(await screen.findByRole('checkbox', { name: 'News' }));
  fireEvent.click(screen.getByRole('checkbox', { name: 'Value investing' }));
  await control('answers', { operation: 'updaterUser', kind: 'error' });
  await pressNext();

  await screen.findByRole('heading', { name: 'Your profile' });
  type('Username', 'clara.brandt');
  await screen.findByText('This username is taken.');
  await control('answers', { operation: 'checkUsername', kind: 'delay', ms: 400 });
  type('Username', 'mira.n');
  const said: (string | null)[] = [];
  await waitFor(() => {
    said.push(document.body.textContent);
    expect(isNextOpen()).toBe(true);
  });
  expect(said.length).toBeGreaterThan(3);
  expect(said.join()).not.toContain('This username');

  type('Name', ' Mira  Ana Novak');
  const sorry = jest.spyOn(Toast, 'error');
  await control('answers', { operation: 'createProfile', kind: 'network', done: true });
  await pressNext();
  await waitFor(() => expect(sorry).toHaveBeenCalledTimes(1));
  await pressNext();
  await screen.findByRole('heading', { name: 'Create new portfolio' });
  await waitFor(async () =>
    expect(await readServer()).toMatchObject({
      me: { first_name: 'Mira', last_name: 'Ana Novak', tags: ['dividends', 'value_investing'] },
      profile: { username: 'mira.n', is_public: false },
      onboarding: { status: 'CREATE_PROFILE' },
    }),
  );
});

test('while a step is being saved, its fields are locked and its button is busy', async () => {
  await open('fresh@example.com');
  act(() => navigate(ONBOARDING.stack, { screen: ONBOARDING.INTERESTS }));
  const next = () => screen.getByRole('button', { name: 'Next' });
  const crypto = await screen.findByRole('checkbox', { name: 'Crypto' });
  await control('answers', { operation: 'updaterUser', kind: 'delay', ms: 300 });
  await pressNext();
  expect(next().ariaBusy).toBe('true');
  fireEvent.click(crypto);
  expect(crypto.ariaChecked).toBe('false');

  await screen.findByRole('heading', { name: 'Your profile' });
  type('Username', 'mira.n');
  type('Name', 'Mira Novak');
  await control('answers', { operation: 'createProfile', kind: 'error' });
  await pressNext();
  expect(next().ariaBusy).toBe('true');
  const areLocked = () =>
    screen.getAllByRole<HTMLInputElement>('textbox').map(({ readOnly }) => readOnly);
  expect(areLocked()).toEqual([true, true]);
  await waitFor(() => expect(areLocked()).toEqual([false, false]));
});

test('an existing profile is kept as it is', async () => {
  await signIn('fresh@example.com');
  await queryClient.mutate(gql`
    mutation begin {
      createProfile(payload: { username: "mira", is_public: true }) {
        id
      }
    }
  `);
  const picture = new Blob([Buffer.from('\x89PNG\r\n\x1a\n', 'latin1')]);
  const variables = { username: 'mira', file: await upload(queryClient, picture) };
  await queryClient.mutate(UPLOAD_PROFILE_AVATAR, { variables });
  const before = await readServer();

  await open('fresh@example.com');
  await pressNext();
  await screen.findByRole('heading', { name: 'Create new portfolio' });
  expect(before).toMatchObject({ profile: { is_public: true, avatarThumbnails: [{}] } });
  const onboarding = { __typename: 'Onboarding', status: 'CREATE_PROFILE' };
  await waitFor(async () => expect(await readServer()).toEqual({ ...before, onboarding }));
});

test('a step that was completed on another device is skipped', async () => {
  await open('fresh@example.com');
  act(() => navigate(ONBOARDING.stack, { screen: ONBOARDING.INTERESTS }));
  await queryClient.mutate(gql`
    mutation goOnElsewhere {
      updateOnboarding(payload: { status: "CREATE_PROFILE" }) {
        goal
      }
    }
  `);
  await pressNext();
  await screen.findByRole('heading', { name: 'Create new portfolio' });
});

test('a link to the onboarding leaves it again if it is finished', async () => {
  await open('demo@example.com', MAIN.stack);
  act(() => navigate(ONBOARDING.stack));
  await waitFor(() => expect(navigationRef.current?.getCurrentRoute()?.name).toBe(MAIN.stack));
});

/** Hides the page and shows it again. */
const leavePage = () => {
  const state = jest.spyOn(document, 'visibilityState', 'get');
  for (const value of ['hidden', 'visible'] as const) {
    state.mockReturnValue(value);
    act(() => void document.dispatchEvent(new Event('visibilitychange')));
  }
};

test.each([
  [
    'a slow connection whose form was left',
    async () => {
      const { stack, WALLET_CONNECTION_FORM } = ROUTE.PORTFOLIO_IMPORT;
      const { CONNECT_BUTTON, CONNECTION_ADDRESS } = TEST_IDS.PORTFOLIO_IMPORT.WALLETS;
      const params = { slug: 'metamask', name: 'MetaMask' };
      act(() => navigate(stack, { isOnboarding: true, screen: WALLET_CONNECTION_FORM, params }));
      const value = '0x5A9Db0C1e7F4sandbox28aE6c3D7b19F04e8A6C52';
      fireEvent.change(await screen.findByTestId(CONNECTION_ADDRESS), { target: { value } });
      const button = screen.getByTestId(CONNECT_BUTTON);
      await waitFor(() => expect(button.ariaDisabled).not.toBe('true'));
      await control('answers', { operation: 'createWalletConnection', kind: 'delay', ms: 1000 });
      fireEvent.click(button);
      act(() => goBack());
    },
  ],
  [
    'another device',
    async () => {
      const create = gql`mutation { createDashboard(payload: { name: "Mine" }) { uuid } }`;
      await queryClient.mutate(create, { fetchPolicy: 'no-cache' });
      await control('answers', { operation: 'getDashboards', kind: 'error' });
      leavePage();
    },
  ],
])('the last step ends with the first portfolio, also by %s', async (_, connect) => {
  await signIn('fresh@example.com');
  await queryClient.mutate(gql`
    mutation reachLastStep {
      updateOnboarding(payload: { status: "CREATE_PROFILE" }) {
        status
      }
    }
  `);
  await open('fresh@example.com');
  await screen.findByRole('heading', { name: 'Create new portfolio' });
  await connect();
  const portfolios = [{ name: MAIN.stack, params: PORTFOLIO_TAB }];
  await waitFor(
    () => expect(navigationRef.current?.getRootState()?.routes).toMatchObject(portfolios),
    { timeout: 5000 },
  );
});

test.each([
  [null, 'PICK_INTERESTS', 'PICK_INTERESTS'],
  ['PICK_INTERESTS', 'CREATE_PROFILE', 'CREATE_PROFILE'],
  ['CREATE_PROFILE', 'PICK_INTERESTS', 'CREATE_PROFILE'],
  ['COMPLETED', 'CREATE_PROFILE', 'COMPLETED'],
  ['PORTFOLIO_CONNECT', 'PICK_INTERESTS', 'PICK_INTERESTS'],
])('after %s, finishing %s results in %s', (saved, finished, expected) => {
  expect(getLatestStatus(saved, finished)).toBe(expected);
});
