import { Analytics } from '@korvane/utils';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { ROUTE } from '../../navigation/route';
import { navigationRef } from '../../navigation/service';
import { Providers, Screens, store } from '../../testing/application';
import { ExplanatoryStack } from './ExplanatoryStack';

const { AUTH, EXPLANATORY } = ROUTE;
const WIDTH = 375;

const screens = [
  { name: EXPLANATORY.stack, component: ExplanatoryStack },
  { name: AUTH.stack, component: () => null },
];

/** The test document has no layout, so the scroll position is set here. */
const swipeTo = async (slide: number) => {
  const scroller = screen.getAllByRole('heading')[0]?.closest('[tabindex="0"]');
  if (!scroller) throw new Error('The slides are missing.');
  Object.defineProperty(scroller, 'offsetWidth', { value: WIDTH, configurable: true });
  Object.defineProperty(scroller, 'scrollLeft', { value: slide * WIDTH, configurable: true });
  fireEvent.scroll(scroller);
  // The pager handles one scroll event per frame.
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
};

test.each([
  ['without a swipe', [], 'opening.0'],
  ['on the last slide', [3], 'opening.4'],
  ['back on the first', [1, 0], 'opening.1'],
])('finishing %s opens the welcome screen, and logs the slide', async (_, slides, step) => {
  const log = jest.spyOn(Analytics, 'log').mockImplementation();
  render(<Screens screens={screens} />, { wrapper: Providers });
  for (const slide of slides) await swipeTo(slide);
  fireEvent.click(screen.getByRole('button', { name: 'Sign up' }));

  expect(log.mock.calls).toEqual([['onboarding_step_finished', { step, result: null }]]);
  expect(navigationRef.current?.getRootState()).toMatchObject({
    index: 0,
    routes: [{ name: AUTH.stack, params: { screen: AUTH.WELCOME } }],
  });
  expect(store.getState().tracking.explanatoryCompleted).toBe(true);
  log.mockRestore();
});
