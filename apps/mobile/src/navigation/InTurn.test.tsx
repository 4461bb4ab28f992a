import { useTheme } from '@korvane/ui-kit';
import { act, render } from '@testing-library/react';
import { useLayoutEffect } from 'react';
import { ThemeWrapperView } from '../theme/ThemeWrapperView';
import { NativeStack } from './NativeStack';
import { NavigationContainer } from './NavigationContainer';
import { push } from './service';

const drawn: string[] = [];
const Screen = ({ route }: { route: { name: string } }) => {
  const { colorScheme } = useTheme();
  useLayoutEffect(() => void drawn.push(`${route.name} ${colorScheme}`), [route, colorScheme]);
  return null;
};
const screens = ['LOWEST', 'COVERED', 'OPEN'].map((name) => ({ name, component: Screen }));

test('a new theme is drawn on the open screen first, and then on those below it, one at a time', () => {
  jest.useFakeTimers();
  const draw = (scheme: 'light' | 'dark') => (
    <ThemeWrapperView activeColorScheme={scheme}>
      <NavigationContainer>
        <NativeStack screens={screens} />
      </NavigationContainer>
    </ThemeWrapperView>
  );
  const { rerender } = render(draw('light'));
  for (const name of ['COVERED', 'OPEN']) act(() => push(name as never, {} as never));
  const drawnInTask = (task: () => void) => {
    drawn.length = 0;
    act(task);
    return [...drawn];
  };
  expect(drawnInTask(() => rerender(draw('dark')))).toEqual(['OPEN dark']);
  const later = Array.from({ length: 20 }, () => drawnInTask(jest.advanceTimersToNextTimer));
  expect(later.filter((names) => names.length > 0)).toEqual([['LOWEST dark'], ['COVERED dark']]);
});
