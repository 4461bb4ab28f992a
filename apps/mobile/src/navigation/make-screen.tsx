import { getDisplayName } from '@korvane/utils';
import { type ComponentType, Fragment, memo } from 'react';
import { StyleSheet } from 'react-native';
import { ErrorBoundary, type ErrorBoundaryProps } from './ErrorBoundary';
import { KeyboardAvoiding } from './KeyboardAvoiding';
import { EDGES, SafeAreaView, type SafeAreaViewProps } from './SafeAreaView';

type Options = {
  boundaryProps?: ErrorBoundaryProps;
  /** With `skip`, the component also covers the area of the system's bars. */
  safeAreaProps?: Pick<SafeAreaViewProps, 'edges'> & { skip?: boolean };
  /** Whether all fields of the screen are in a page of another website. */
  isWebPage?: boolean;
};

/**
 * Wraps a screen in an error boundary and a safe area, which ends above an open keyboard. The
 * component gets the parameters of its route as props.
 */
export const makeScreen = <Props extends object>(
  Component: ComponentType<Props>,
  { boundaryProps, isWebPage, safeAreaProps: { skip, ...safeAreaProps } = {} }: Options = {},
) => {
  const name = getDisplayName(Component);
  const Area = skip ? Fragment : SafeAreaView;
  const { edges = [EDGES.bottom] } = safeAreaProps;
  const hasSafeBottom = !skip && Boolean(edges?.includes(EDGES.bottom));

  const Screen = memo(({ route, ...props }: { route?: { params?: object } }) => (
    <KeyboardAvoiding
      hasSafeBottom={hasSafeBottom}
      isWebPage={isWebPage}
      role="main"
      style={styles.frame}
    >
      <ErrorBoundary {...boundaryProps} screen_name={name}>
        <Area {...safeAreaProps}>
          <Component {...(props as Props)} {...route?.params} />
        </Area>
      </ErrorBoundary>
    </KeyboardAvoiding>
  ));
  Screen.displayName = `Screen_${name}`;
  return Screen;
};

const styles = StyleSheet.create({ frame: { flex: 1 } });
