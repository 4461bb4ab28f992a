import { act, render, screen } from '@testing-library/react';
import { useLayoutEffect } from 'react';
import { Providers } from '../../testing/application';
import { PageFrame } from './PageFrame';
import { WebView } from './WebView';

const onNavigate = jest.fn((address: string) => !address.endsWith('/end'));

beforeEach(() => onNavigate.mockClear());

const open = async (uri: string) => {
  render(<WebView onNavigate={onNavigate} source={{ uri }} title="A bank" />, {
    wrapper: Providers,
  });
  return screen.findByTitle<HTMLIFrameElement>('A bank');
};

const requests: [url: string, isFollowed: boolean][] = [
  ['https://bank.example/next', true],
  ['https://bank.example/end', false],
  ['javascript:alert(1)', false],
  ['plaidlink://exit', false],
];

test.each(requests)('a page that requests %s is sent there: %s', async (url, isFollowed) => {
  const { contentWindow } = await open('https://bank.example/');
  const replace = jest.fn();
  const page = new Proxy(contentWindow as Window, {
    get: (_, name) => (name === 'location' ? { replace } : undefined),
  });
  const frame = screen.getByTitle('A bank');
  Object.defineProperty(frame, 'contentWindow', { value: page });
  const ask = (source: MessageEventSource) => {
    const event = new MessageEvent('message', { data: { type: 'navigate', url } });
    Object.defineProperty(event, 'source', { value: source });
    act(() => void window.dispatchEvent(event));
  };
  ask(window);
  expect(onNavigate).not.toHaveBeenCalled();
  ask(page);
  expect(onNavigate.mock.calls).toEqual([[url]]);
  expect(replace.mock.calls).toEqual(isFollowed ? [[url]] : []);
});

test('an address that isn’t http or https is never opened', async () => {
  render(<WebView source={{ uri: 'javascript:alert(1)' }} title="A bank" />, {
    wrapper: Providers,
  });
  await screen.findByText('Something went wrong.');
  expect(screen.queryByTitle('A bank')).toBeNull();
});

const onMessage = jest.fn();

const EarlyPage = () => {
  useLayoutEffect(() => {
    const event = new MessageEvent('message', { data: 'ready', origin: 'null' });
    const { contentWindow } = screen.getByTitle<HTMLIFrameElement>('A field');
    Object.defineProperty(event, 'source', { value: contentWindow });
    window.dispatchEvent(event);
  }, []);
  return <PageFrame onMessage={onMessage} source={{ html: '' }} title="A field" />;
};

test('receives a message that the page sends at once', () => {
  render(<EarlyPage />, { wrapper: Providers });
  expect(onMessage.mock.calls).toEqual([['ready']]);
});
