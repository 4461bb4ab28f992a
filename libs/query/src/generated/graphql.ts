import { createLookup } from '@korvane/gql/src/lookup';
import UPLOAD from './documents/UPLOAD';

export const graphql = createLookup({
  "\n  mutation ($filename: String!) {\n    upload: createFileUpload(filename: $filename) {\n      upload_url\n      upload_id\n    }\n  }\n": UPLOAD,
});
