/** Adds functions that do nothing for all missing members of a module. */
export const withNoops = <Module extends object>(module: Module): Module =>
  new Proxy(module, { get: (target, name) => Reflect.get(target, name) ?? (() => {}) });
