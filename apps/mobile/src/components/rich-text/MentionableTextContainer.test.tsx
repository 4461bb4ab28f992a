import { fireEvent, render, screen } from '@testing-library/react';
import { Providers as wrapper } from '../../testing/application';
import { MentionableTextContainer } from './MentionableTextContainer';

// The test document has no layout, so each line of a text takes one row.
jest.mock('../../utils/get-text-measure', () => ({
  getTextMeasure: ({ line }: { line: number }) => ({
    lineCount: 1,
    lineInfo: line < 1 ? { start: 0 } : undefined,
  }),
}));

const openUrl = jest.spyOn(window, 'open').mockReturnValue(null);

test('mentions and links in a comment are clickable, and so is the text beside them', async () => {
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
