import { IS_WEB } from '@korvane/platform';
import { toElement } from '@korvane/ui-kit';
import type { TextInputProps } from 'react-native';

type FocusHandler = NonNullable<TextInputProps['onFocus']>;

/**
 * Selects a field's text when it gets the focus. react-native-web would do so a moment later: a
 * digit that was typed at once would then be selected as well, and replaced by the next one.
 */
export const selectOnFocus = (onFocus: FocusHandler): TextInputProps =>
  IS_WEB
    ? {
        onFocus(event) {
          selectText(toElement<HTMLInputElement>(event.target));
          onFocus(event);
        },
      }
    : { onFocus, selectTextOnFocus: true };

function selectText(input: HTMLInputElement | null) {
  if (!input) return;
  const { value } = input;
  input.select();
  // Safari removes a selection that was made before the press has ended.
  setTimeout(() => {
    if (input.value === value && document.activeElement === input) input.select();
  });
}
