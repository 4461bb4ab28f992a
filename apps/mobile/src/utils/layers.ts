/** What lies above the screens, such as open sheets: the functions that close them. */
const layers = new Set<() => void>();

export const addLayer = (close: () => void) => {
  layers.add(close);
  return () => void layers.delete(close);
};

/** Closes all layers, the latest first, so that the user sees the screen that opens. */
export const closeLayers = () => {
  for (const close of [...layers].reverse()) close();
};
