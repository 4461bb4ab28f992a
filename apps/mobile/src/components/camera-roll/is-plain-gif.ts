/** Start of the block in a GIF that contains metadata, such as the location. */
const NOTES = 'XMP Data';

const hasText = (file: Uint8Array, text: string, start: number) =>
  [...text].every((letter, index) => file[start + index] === letter.charCodeAt(0));

/** Whether a file is a GIF without metadata. Redrawing a GIF would remove its animation. */
export const isPlainGif = async (path: string) => {
  try {
    const file = new Uint8Array(await (await fetch(path)).arrayBuffer());
    if (!hasText(file, 'GIF8', 0)) return false;
    const first = NOTES.charCodeAt(0);
    let place = file.indexOf(first);
    while (place >= 0 && !hasText(file, NOTES, place)) place = file.indexOf(first, place + 1);
    return place < 0;
  } catch {
    return false;
  }
};
