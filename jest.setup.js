// The test document has no media queries; Reanimated and the colour scheme ask for them.
if (typeof window !== 'undefined') {
  window.matchMedia ??= (media) => ({
    media,
    matches: false,
    addListener() {},
    removeListener() {},
  });
}
