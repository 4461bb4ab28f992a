import { IS_WEB } from '@korvane/platform';
import { ScrollView } from 'react-native';

type ScrollEvent = object;

/** What react-native-web's component for scrolling has besides its documented methods. */
interface Scroller {
  isTouching: boolean;
  props: { keyboardDismissMode?: string };
  scrollResponderHandleScroll: (event: ScrollEvent) => void;
}

/**
 * react-native-web 0.21 takes the focus from a text field at every scroll event of a list that closes
 * the keyboard on a drag, also where a wheel or the application scrolls. Here only a finger does.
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
