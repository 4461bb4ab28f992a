import type { Subject } from '../api/subject.ts';
import { removeUpload } from '../uploads/uploads.ts';
import { readApart } from './reading.ts';

export const statements: Subject = {
  signedIn: {
    async parseBrokerStatement({ file }: { file: string }, context) {
      const { account, clock, files, store } = context;
      const upload = store.state.uploads.find(
        ({ id, owner }) => id === file && owner === account.id,
      );
      const content = upload ? await files.read(file) : Buffer.alloc(0);
      const parsed = await readApart({ content, now: clock.now(), type: upload?.type });
      if (upload) {
        // Statements tell a lot about their owners, and nobody needs them once they are read.
        await removeUpload(context, file);
      }
      return parsed;
    },
  },
};
