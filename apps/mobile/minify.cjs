const { transform } = require('esbuild');

/**
 * Minifies a module of the web build. Metro's default minifier needs so much time that it delays each
 * build by minutes. There are no source maps, because the web build has none.
 */
module.exports = async ({ code }) => {
  // An older target would add helpers outside of the module, where those of others have the same names.
  const options = { charset: 'utf8', legalComments: 'none', minify: true, target: 'es2022' };
  const result = await transform(code, options);
  return { code: result.code.trimEnd() };
};
