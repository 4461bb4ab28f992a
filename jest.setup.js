// The test document has no media queries; Reanimated and the colour scheme ask for them. Nothing in
// it changes its size.
if (typeof window !== 'undefined') {
  window.ResizeObserver ??= class {
    observe() {}
    unobserve() {}
    disconnect() {}
  };
  window.matchMedia ??= (media) => ({
    media,
    matches: false,
    addListener() {},
    removeListener() {},
  });
}

// Nor has it a size; without one, every scaled length would be 0.
if (typeof document !== 'undefined') {
  Object.defineProperties(document.documentElement, {
    clientWidth: { value: 390 },
    clientHeight: { value: 844 },
  });
}
