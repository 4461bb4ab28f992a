import { waitFor } from '@testing-library/react';
import { addBackHandler } from '../utils/back-handlers';
import './browser';
import { navigationRef } from './service';

test('a sheet that closes before a long task doesn’t take the screen below with it', async () => {
  navigationRef.current = { getRootState: () => undefined } as never;
  const leaveScreen = jest.fn(() => true);
  addBackHandler(leaveScreen);
  const closeSheet = addBackHandler(() => true);
  await waitFor(() => expect(history.state).toEqual({ position: 2 }));

  const moved = new Promise((resolve) => addEventListener('popstate', resolve, { once: true }));
  closeSheet();
  await Promise.resolve();
  const end = Date.now() + 1100;
  while (Date.now() < end);
  await moved;
  expect(leaveScreen).not.toHaveBeenCalled();

  history.back();
  await waitFor(() => expect(leaveScreen).toHaveBeenCalledTimes(1));
});
