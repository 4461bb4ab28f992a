import { start } from './start';

// The options aren't a part of this script, so that it is always the same: the web application only
// runs inline scripts whose hashes it knows.
start(JSON.parse(document.getElementById('options')?.textContent ?? '{}'));
