/** Expo's constants and classes are capitalised; the rest is what JavaScript probes any object for. */
const NOT_A_METHOD = /^([A-Z_$]|then$|toJSON$)/;

/** A native module on which every method that it does not define succeeds and does nothing. */
export function stub<Module extends object>(module: Module): Module {
  return new Proxy(module, {
    get(target, name) {
      if (name in target || typeof name !== 'string' || NOT_A_METHOD.test(name)) {
        return Reflect.get(target, name);
      }
      return () => (name.endsWith('Async') ? Promise.resolve() : undefined);
    },
  });
}
