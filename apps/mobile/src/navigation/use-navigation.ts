import {
  CommonActions,
  type NavigationProp,
  type ParamListBase,
  useNavigation as useScreenNavigation,
} from '@react-navigation/native';
import type { ParamsArgument, RouteName } from './route-params';
import { push } from './service';

export { useRoute } from '@react-navigation/native';

type Open = <Name extends RouteName>(name: Name, ...params: ParamsArgument<Name>) => void;
type ScreenNavigation = Omit<NavigationProp<ParamListBase>, 'navigate'> & {
  navigate: Open;
  push?: Open;
};

/** Navigates from the screen that contains the calling component. */
export const useNavigation = () => {
  const navigation = useScreenNavigation<ScreenNavigation>();
  return {
    ...navigation,
    push: navigation.push ?? push,
    /**
     * Wraps a callback so that it does nothing once another screen is open. For navigation after a
     * request, which would otherwise interrupt the user there.
     */
    ifStillHere:
      <Answer extends unknown[], Result>(goOn: (...answer: Answer) => Result) =>
      (...answer: Answer) =>
        navigation.isFocused() ? goOn(...answer) : undefined,
    /** Goes back from code. Screens that ask before the user cancels don't ask then. */
    syntheticGoBack: (payload?: object) =>
      navigation.dispatch({
        ...CommonActions.goBack(),
        payload: { synthetic: true, ...payload },
      }),
  };
};
