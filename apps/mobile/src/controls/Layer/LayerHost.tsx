/*
 * Keeps the content of the layers in a small store outside React state and draws it in a full-size
 * view after the host's children. A `Layer` reaches the store through the context and calls
 * `show`, which replaces the map and tells the listeners. `Drawn` listens and renders again, while
 * the host and its children needn't.
 */
import { createContext, Fragment, type ReactNode, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

interface Layers {
  show(id: string, content: ReactNode): void;
  watch(tell: () => void): () => void;
  list(): ReadonlyMap<string, ReactNode>;
}

const createLayers = (): Layers => {
  let layers: ReadonlyMap<string, ReactNode> = new Map();
  const listeners = new Set<() => void>();
  return {
    show(id, content) {
      // Builds a new map, because `useSyncExternalStore` notices a change by identity. Content
      // shown again moves to the end, above the others; `undefined` removes it.
      const others = [...layers].filter(([other]) => other !== id);
      layers = new Map(content === undefined ? others : [...others, [id, content]]);
      for (const tell of listeners) tell();
    },
    watch(tell) {
      listeners.add(tell);
      return () => void listeners.delete(tell);
    },
    list: () => layers,
  };
};

export const LayerContext = createContext(createLayers());

/** Draws the content of each `Layer` inside above all other children, on phones. */
export const LayerHost = ({ children }: { children: ReactNode }) => {
  const [layers] = useState(createLayers);
  return (
    <LayerContext value={layers}>
      {children}
      <Drawn layers={layers} />
    </LayerContext>
  );
};

const Drawn = ({ layers }: { layers: Layers }) => {
  const shown = useSyncExternalStore(layers.watch, layers.list);
  return (
    shown.size > 0 && (
      <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
        {[...shown].map(([id, content]) => (
          <Fragment key={id}>{content}</Fragment>
        ))}
      </View>
    )
  );
};
