import { Analytics } from '@korvane/utils';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { NavigationContainer } from '../../navigation/NavigationContainer';
import { navigationRef } from '../../navigation/service';
import { saveRedirect } from '../../store/helpers-slice';
import { store, Providers as wrapper } from '../../testing/application';
import { GlobalBottomSheetProvider } from '../sheets/GlobalBottomSheetProvider';
import { useAuthBottomContext } from './auth-bottom-sheet';

const Stack = createNativeStackNavigator();
const redirect = { name: 'POST_DETAILS', params: { id: 7 } };

const Post = () => {
  const [, invite] = useAuthBottomContext();
  return <Text onPress={invite}>Like</Text>;
};

/** A link has opened the post above the sign-in, which is the first screen for guests. */
const initialState = { index: 1, routes: [{ name: 'AUTH' }, redirect] };

const inviteGuest = async () => {
  store.dispatch(saveRedirect(redirect));
  render(
    <NavigationContainer initialState={initialState}>
      <GlobalBottomSheetProvider>
        <Stack.Navigator>
          <Stack.Screen component={Post} name={redirect.name} />
          <Stack.Screen name="AUTH">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </GlobalBottomSheetProvider>
    </NavigationContainer>,
    { wrapper },
  );
  fireEvent.click(screen.getByText('Like'));
  await screen.findByRole('dialog');
};

const getRedirect = () => store.getState().helpers.redirect;
const isClosed = () => (screen.queryByRole('dialog') as HTMLElement | null)?.inert ?? true;

test('the close button clears the saved screen, a press outside keeps it', async () => {
  const log = jest.spyOn(Analytics, 'log').mockImplementation();
  await inviteGuest();
  fireEvent.click(screen.getByRole('dialog').firstElementChild ?? document.body);
  expect([isClosed(), getRedirect()]).toEqual([true, redirect]);
  expect(log).not.toHaveBeenCalled();

  fireEvent.click(screen.getByText('Like'));
  fireEvent.click(screen.getByTestId('COMMON_BUTTONS_BOTTOM_SHEET_CLOSE'));
  expect([isClosed(), getRedirect()]).toEqual([true, undefined]);
  expect(log.mock.calls).toEqual([['login_prompt', redirect]]);
});

test.each([
  ['LOGIN_PROMPT_BUTTON', 'WELCOME'],
  ['Log in', 'LOGIN'],
])('%s opens %s and keeps the saved screen', async (control, target) => {
  await inviteGuest();
  fireEvent.click(screen.queryByTestId(control) ?? screen.getByText(control));
  expect(navigationRef.current?.getRootState()?.routes).toMatchObject([
    { name: 'AUTH' },
    redirect,
    { name: 'AUTH', params: { screen: target } },
  ]);
  expect([isClosed(), getRedirect()]).toEqual([true, redirect]);
});
