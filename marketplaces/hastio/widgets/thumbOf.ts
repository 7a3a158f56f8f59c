/** A tenth of the list stands for all of it. */
const SCALE = 0.1;

/** Where the thumb of a list's indicator is, for a list of this width that shows so much of its content. */
export function thumbOf(shown: number, content: number, scrolled: number) {
  const visible = content > shown ? (shown * shown) / content : shown;
  const travel = shown > visible ? shown - visible : 1;
  const moved = shown && content ? (scrolled * shown) / content : 0;
  return { width: SCALE * visible, offset: SCALE * Math.min(travel, Math.max(0, moved)) };
}
