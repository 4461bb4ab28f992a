/** Loaded while the API answers, so that it delays no request. */
export { describeInstrument } from './instrument';
export { readLook } from './look';
export { createCounts, describePerson } from './person';
export { describePost } from './post';
export { showPreview } from './preview';
