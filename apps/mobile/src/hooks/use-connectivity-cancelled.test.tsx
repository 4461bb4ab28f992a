import { Analytics } from '@korvane/utils';
import { StackActions } from '@react-navigation/native';
import { act, render } from '@testing-library/react';
import { navigationRef } from '../navigation/service';
import { useNavigation } from '../navigation/use-navigation';
import { Providers, Screens } from '../testing/application';
import { useConnectivityCancelled } from './use-connectivity-cancelled';

let leave: ReturnType<typeof useNavigation>;

const Step = ({ disabled }: { disabled?: boolean }) => {
  leave = useNavigation();
  useConnectivityCancelled('ing', 'PDF', disabled);
  return null;
};
const DisabledStep = () => <Step disabled />;
const Start = () => null;

test.each([
  ['the user goes back', 'STEP', () => leave.goBack(), 1],
  ['the application goes back', 'STEP', () => leave.syntheticGoBack(), 0],
  ['the next step replaces it', 'STEP', () => leave.dispatch(StackActions.replace('START')), 0],
  ['the step is disabled', 'DISABLED', () => leave.goBack(), 0],
])('a step is only counted as cancelled if the user goes back: %s', (_, screen, act_, count) => {
  const log = jest.spyOn(Analytics, 'log').mockImplementation();
  render(
    <Screens
      screens={[
        { name: 'START', component: Start },
        { name: 'STEP', component: Step },
        { name: 'DISABLED', component: DisabledStep },
      ]}
    />,
    { wrapper: Providers },
  );
  act(() => navigationRef.current?.dispatch(StackActions.push(screen)));
  act(act_);
  expect(navigationRef.current?.getCurrentRoute()?.name).toBe('START');
  expect(log.mock.calls).toEqual(
    Array(count).fill(['connectivity_cancelled', { source: 'ing', type: 'IMPORT' }]),
  );
  log.mockRestore();
});
