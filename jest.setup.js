// A failed test is tried once more, and listed at the end of `npm test`.
jest.retryTimes(1, { logErrorsBeforeRetry: true });

// The test document lacks media queries, which Reanimated and the colour scheme need, and observers
// for sizes and visibility.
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

// It also has no size, without which all scaled lengths would be 0.
if (typeof document !== 'undefined') {
  Object.defineProperties(document.documentElement, {
    clientWidth: { value: 390 },
    clientHeight: { value: 844 },
  });
}

// It has no `fetch`, which the API's client needs when it is created.
globalThis.fetch ??= async () => {
  throw new Error('Nothing answers here.');
};

// The phones' JavaScript engine lacks these, so the application must work without them.
for (const name of ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat']) {
  delete Intl[name];
}
for (const { prototype } of [Intl.DateTimeFormat, Intl.NumberFormat]) {
  delete prototype.formatToParts;
}
