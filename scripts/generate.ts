import { provideEditorPage } from './editor-page.ts';
import { ended, startNode, tool } from './processes.ts';

await provideEditorPage();
const generator = tool('@graphql-codegen/cli', 'graphql-codegen');
process.exitCode = await ended(startNode([generator, '--config', 'codegen.ts']));
