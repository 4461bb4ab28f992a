import { type ReactNode, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import { Provider } from 'react-redux';
import { useStoreInSight } from './use-store-in-sight';

/** Phones have no `IntersectionObserver`, so the place on the screen is measured. */
export const WhileInSight = ({ children }: { children: ReactNode }) => {
  const view = useRef<ViewInstance>(null);
  const store = useStoreInSight(() => view.current?.getBoundingClientRect());
  return (
    <View ref={view}>
      <Provider store={store}>{children}</Provider>
    </View>
  );
};
