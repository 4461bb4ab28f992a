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
  ['goes back', 'STEP', () => leave.goBack(), 1],
  ['is led back by the flow itself', 'STEP', () => leave.syntheticGoBack(), 0],
  ['is led on', 'STEP', () => leave.dispatch(StackActions.replace('START')), 0],
  ['has nothing to cancel', 'DISABLED', () => leave.goBack(), 0],
])('who %s is counted as the case may be', (_, screen, act_, count) => {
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
