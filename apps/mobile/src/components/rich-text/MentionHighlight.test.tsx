import { type MentionData, MentionType } from '@korvane/delta';
import { fireEvent, render, screen } from '@testing-library/react';
import { Text, View } from 'react-native';
import { Providers as wrapper } from '../../testing/application';
import { MentionHighlight } from './MentionHighlight';

const openUrl = jest.spyOn(window, 'open').mockReturnValue(null);

test('makes mentions and addresses in rendered text clickable, and leaves the text unchanged', () => {
  const mentions: MentionData[] = [
    { type: MentionType.PROFILE, props: { username: 'anna' } },
    { type: MentionType.PROFILE, props: { username: 'example' } },
  ];
  const question = 'Ask @anna';
  const { container } = render(
    <MentionHighlight linkTextProps={{ testID: 'LINK' }} mentions={mentions}>
      <View>
        {question}
        <Text>or me@example.com, @anna.</Text>
        <View />
      </View>
    </MentionHighlight>,
    { wrapper },
  );
  expect(container.textContent).toBe('Ask @annaor me@example.com, @anna.');
  const links = screen.getAllByTestId('LINK');
  expect(links.map(({ textContent }) => textContent)).toEqual(['@anna', 'me@example.com', '@anna']);
  fireEvent.click(screen.getByText('me@example.com'));
  expect(openUrl).toHaveBeenCalledWith('mailto:me@example.com', '_self', 'noopener');
});
