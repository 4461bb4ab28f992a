/** For modules with many orders and few answers: whatever else is called does nothing. */
export const withSilence = <Module extends object>(module: Module): Module =>
  new Proxy(module, { get: (target, name) => Reflect.get(target, name) ?? (() => {}) });
