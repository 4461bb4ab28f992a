/** Comes while the API is answering, so that it keeps no question waiting. */
export { describeInstrument } from './instrument';
export { readLook } from './look';
export { createCounts, describePerson } from './person';
export { describePost } from './post';
export { showPreview } from './preview';
