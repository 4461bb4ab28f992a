import { type ReactNode, useContext, useEffect, useId } from 'react';
import { LayerContext } from './LayerHost';

type Props = { children: ReactNode };

/**
 * Draws its children above all screens. Their position is measured from the window's lower edge.
 */
export const Layer = ({ children }: Props) => {
  const id = useId();
  const layers = useContext(LayerContext);
  useEffect(() => layers.show(id, children), [layers, id, children]);
  useEffect(() => () => layers.show(id, undefined), [layers, id]);
  return null;
};
