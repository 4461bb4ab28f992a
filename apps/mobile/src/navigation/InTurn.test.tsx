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
const screens = ['COVERED', 'OPEN'].map((name) => ({ name, component: Screen }));

test('a new theme is drawn on the open screen first, and then on those below it', () => {
  const draw = (scheme: 'light' | 'dark') => (
    <ThemeWrapperView activeColorScheme={scheme}>
      <NavigationContainer>
        <NativeStack screens={screens} />
      </NavigationContainer>
    </ThemeWrapperView>
  );
  const { rerender } = render(draw('light'));
  act(() => push('OPEN' as never, {} as never));
  drawn.length = 0;
  rerender(draw('dark'));
  expect(drawn).toEqual(['OPEN dark', 'COVERED dark']);
});
