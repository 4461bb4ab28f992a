import { IS_WEB } from '@korvane/platform';
import { ScrollView } from 'react-native';

type ScrollEvent = object;

/** Undocumented parts of react-native-web's `ScrollView`. */
interface Scroller {
  isTouching: boolean;
  props: { keyboardDismissMode?: string };
  scrollResponderHandleScroll: (event: ScrollEvent) => void;
}

/**
 * In a list that closes the keyboard when dragged, react-native-web 0.21 removes the focus from a
 * text field at every scroll event, even if a wheel or the application scrolls. This limits it to
 * scrolling with a finger.
 */
export const initKeyboardDismissal = () => {
  if (!IS_WEB) return;
  const { render } = ScrollView as unknown as {
    render: (props: object, ref: null) => { type: { prototype: Scroller } };
  };
  Object.defineProperty(render({}, null).type.prototype, '_handleScroll', {
    configurable: true,
    set(this: Scroller, handleScroll: (event: ScrollEvent) => void) {
      const value = (event: ScrollEvent) => {
        if (this.isTouching) handleScroll(event);
        else this.scrollResponderHandleScroll(event);
      };
      Object.defineProperty(this, '_handleScroll', { value });
    },
  });
};
