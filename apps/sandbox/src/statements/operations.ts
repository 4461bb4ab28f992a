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
        // Deleted after reading, because statements contain private data.
        await removeUpload(context, file);
      }
      return parsed;
    },
  },
};
