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

/** Steers from the screen around the caller. */
export const useNavigation = () => {
  const navigation = useScreenNavigation<ScreenNavigation>();
  return {
    ...navigation,
    push: navigation.push ?? push,
    /**
     * For what an answer leads to. It may come late, and whoever has left the screen by then would
     * lose what they are doing.
     */
    ifStillHere:
      <Answer extends unknown[]>(goOn: (...answer: Answer) => void) =>
      (...answer: Answer) => {
        if (navigation.isFocused()) goOn(...answer);
      },
    /** Tells screens that ask before they are left that nobody is cancelling. */
    syntheticGoBack: (payload?: object) =>
      navigation.dispatch({
        ...CommonActions.goBack(),
        payload: { synthetic: true, ...payload },
      }),
  };
};
