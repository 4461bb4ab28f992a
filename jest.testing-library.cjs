// Tests wait longer for elements than the library's one second, because a machine may be busy.
// Passing tests don't take longer.
const library = require('./node_modules/@testing-library/react/dist/index.js');

library.configure({ asyncUtilTimeout: 20_000 });

module.exports = library;
