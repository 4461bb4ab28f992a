import { render } from '@testing-library/react';
import { Providers, Screens } from '../../testing/application';
import { YoutubeScreen } from './YoutubeScreen';

type PageProps = { onNavigate(address: string): boolean };
let page: PageProps;
const mockPage = (props: PageProps) => {
  page = props;
  return null;
};
jest.mock('../../components/web-view/WebView', () => ({
  WebView: (props: PageProps) => mockPage(props),
}));

const VIDEO = 'https://youtu.be/dQw4w9WgXcQ';

test.each([
  ['https://m.youtube.com/watch?v=dQw4w9WgXcQ', 'on the screen'],
  ['https://consent.youtube.com/m?continue=x', 'on the screen'],
  ['https://youtube.com.example.com/login', 'outside'],
  ['https://example.com/youtube.com', 'outside'],
])('%s, to which a video’s page leads, opens %s', async (address, place) => {
  const open = jest.spyOn(window, 'open').mockReturnValue(null);
  const params = { title: 'A talk', url: VIDEO };
  render(
    <Screens screens={[{ name: 'YOUTUBE', component: YoutubeScreen, initialParams: params }]} />,
    {
      wrapper: Providers,
    },
  );
  const isFollowed = page.onNavigate(address);
  await new Promise(process.nextTick);
  expect([isFollowed, open.mock.calls.map(([url]) => url)]).toEqual(
    place === 'outside' ? [false, [address]] : [true, []],
  );
  open.mockRestore();
});
