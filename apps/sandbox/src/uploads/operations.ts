import { randomUUID } from 'node:crypto';
import type { Subject } from '../api/subject.ts';
import type { Upload } from './upload.ts';
import { uploadAddress } from './uploads.ts';

const LONGEST_WAIT_MS = 3_600_000;

export const uploads: Subject = {
  signedIn: {
    createFileUpload(_, { account, clock, origin, store }) {
      const now = clock.now();
      const isAwaited = ({ created, type }: Upload) =>
        type !== null || now.getTime() - Date.parse(created) < LONGEST_WAIT_MS;
      const id = randomUUID();
      const upload = { id, created: now.toISOString(), owner: account.id, type: null };
      store.change((state) => {
        state.uploads = [...state.uploads.filter(isAwaited), upload];
      });
      return { upload_id: id, upload_url: uploadAddress(origin, id) };
    },
  },
};
