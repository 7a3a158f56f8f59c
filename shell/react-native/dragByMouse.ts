/** The view's own methods of these names count as phones do. */
const scroll: (this: Element, options: ScrollToOptions) => void = Element.prototype.scroll;
const tremble = 6;
/** Of a slide: a shorter drag falls back. */
const enoughToTurn = 0.15;

const isSnapping = (row: HTMLElement) => getComputedStyle(row).scrollSnapType !== "none";

/** Where a row of slides comes to rest: the next slide in the direction of the drag, or the old one. */
function restOf(row: HTMLElement, from: number): number {
  const [first, second] = row.firstElementChild?.children ?? [];
  const step =
    second && first ? Math.abs(second.getBoundingClientRect().x - first.getBoundingClientRect().x) : 0;
  if (!step) return row.scrollLeft;
  const moved = (row.scrollLeft - from) / step;
  const slides =
    Math.abs(moved) < enoughToTurn ? 0 : Math.sign(moved) * Math.max(1, Math.round(Math.abs(moved)));
  return from + slides * step;
}

/** Moves a row with the mouse, as a finger does on a phone. A press that became a drag is no click. */
export function dragByMouse(row: HTMLElement): () => void {
  const events = new AbortController();
  const { signal } = events;
  let start: { x: number; left: number } | undefined;
  let isDragging = false;

  const swallowClick = (event: Event) => {
    event.preventDefault();
    event.stopPropagation();
  };
  const move = (event: MouseEvent) => {
    if (!start) return;
    const distance = event.clientX - start.x;
    if (!isDragging && Math.abs(distance) < tremble) return;
    isDragging = true;
    row.style.userSelect = "none";
    row.style.scrollSnapType = "none";
    row.scrollLeft = start.left - distance;
  };
  const release = () => {
    if (start && isDragging) {
      row.addEventListener("click", swallowClick, { capture: true, once: true });
      setTimeout(() => row.removeEventListener("click", swallowClick, { capture: true }));
      row.style.userSelect = "";
      row.style.scrollSnapType = "";
      if (isSnapping(row)) {
        row.style.scrollSnapType = "none";
        scroll.call(row, { left: restOf(row, start.left), behavior: "smooth" });
        setTimeout(() => {
          row.style.scrollSnapType = "";
        }, 500);
      }
    }
    start = undefined;
    isDragging = false;
  };

  row.addEventListener(
    "mousedown",
    (event) => {
      if (event.button === 0 && row.scrollWidth > row.clientWidth)
        start = { x: event.clientX, left: row.scrollLeft };
    },
    { signal },
  );
  row.addEventListener("dragstart", (event) => event.preventDefault(), { signal });
  window.addEventListener("mousemove", move, { signal });
  window.addEventListener("mouseup", release, { signal });
  return () => events.abort();
}
