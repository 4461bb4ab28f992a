import { transformSync } from '@babel/core';

test.each([
  ['makeScreen(Login, options)', 'Object.assign(Login, { displayName: "Login" })'],
  ['makeStack(function Auth() {})', '{ displayName: "Auth" })'],
  ['makeScreen(makeModal(Editor))', 'makeScreen(makeModal(Object.assign(Editor'],
  ['const make = (Component) => makeStack(Component)', 'makeStack(Component)'],
])('%s', (code, expected) => {
  const plugins = [require.resolve('./component-names.cjs')];
  const compiled = transformSync(code, { babelrc: false, configFile: false, plugins })?.code;
  expect(compiled?.replace(/\s+/g, ' ')).toContain(expected);
});
