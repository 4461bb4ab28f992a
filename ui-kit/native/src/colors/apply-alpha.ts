/** Adds an alpha from 0 (invisible) to 1 (solid) to a colour of six hexadecimal digits. */
export function applyAlpha(color: string, alpha: number): string;
export function applyAlpha(color: string): (alpha: number) => string;
export function applyAlpha(color: string, alpha?: number) {
  if (alpha === undefined) return (later: number) => applyAlpha(color, later);
  if (alpha >= 1) return color;
  const level = Math.round(255 * Math.max(0, alpha));
  return color + level.toString(16).padStart(2, '0');
}
