// The test document has no media queries; Reanimated and the colour scheme ask for them. Nothing in
// it changes its size, or comes into sight.
if (typeof window !== 'undefined') {
  window.ResizeObserver ??= class {
    observe() {}
    unobserve() {}
    disconnect() {}
  };
  window.IntersectionObserver ??= class {
    observe() {}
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

// It can ask nobody either, and the API's client wants to have something to ask with when it is made.
globalThis.fetch ??= async () => {
  throw new Error('Nothing answers here.');
};

// The engine of phones has none of these, so nothing may need them.
for (const name of ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat']) {
  delete Intl[name];
}
for (const { prototype } of [Intl.DateTimeFormat, Intl.NumberFormat]) {
  delete prototype.formatToParts;
}
