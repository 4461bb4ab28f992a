import { fireEvent, render, screen } from '@testing-library/react';
import { Providers as wrapper } from '../../testing/application';
import { MentionableTextContainer } from './MentionableTextContainer';

// The test document lays nothing out, so here each written line takes one row.
jest.mock('../../utils/get-text-measure', () => ({
  getTextMeasure: ({ line }: { line: number }) => ({
    lineCount: 1,
    lineInfo: line < 1 ? { start: 0 } : undefined,
  }),
}));

const openUrl = jest.spyOn(window, 'open').mockReturnValue(null);

test('what a comment names answers to a press, and so does the rest of it', async () => {
  const onPress = jest.fn();
  const props = { contentPadding: 0, numberOfLines: 2, onPress };
  const text = 'Ask me@example.com, <b>or\n<profile:anna>\nor me';
  const { container } = render(<MentionableTextContainer {...props} description={text} />, {
    wrapper,
  });
  expect(container.textContent).toBe('Ask me@example.com, <b>or@anna... Show more');
  fireEvent.click(screen.getByTestId('TEXT_MAIL_BUTTON'));
  expect(openUrl).toHaveBeenCalledWith('mailto:me@example.com', '_self', 'noopener');
  fireEvent.click(screen.getByText('... Show more'));
  expect(container.textContent).toBe('Ask me@example.com, <b>or@annaor me');
  expect(onPress).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText('or me'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
