const controls = "button,a,[role=button],[role=link],[role=checkbox],[role=radio],[role=switch],[role=tab]";
/** Whatever covers the page behind it. */
const layers = "[data-screen],[role=dialog],[aria-modal=true]";

/** From a point to the nearest edge; nothing from within. */
function distance(box: DOMRect, { clientX: x, clientY: y }: MouseEvent): number {
  return Math.hypot(Math.max(box.left - x, 0, x - box.right), Math.max(box.top - y, 0, y - box.bottom));
}

const surrounds = (outer: DOMRect, inner: DOMRect) =>
  outer.left <= inner.left &&
  outer.top <= inner.top &&
  outer.right >= inner.right &&
  outer.bottom >= inner.bottom;

const isOpaque = (element: Element) =>
  !/^(transparent|rgba\(.*, 0(\.\d+)?\))$/.test(getComputedStyle(element).backgroundColor);

/**
 * Small controls take presses beside their edges, and lie over each other there. A press belongs to the one that is
 * nearest, so that between two neighbours the areas end half-way.
 */
function findNearest(pressed: Element, press: MouseEvent): Element {
  const own = pressed.getBoundingClientRect();
  let nearest = { control: pressed, away: distance(own, press) };
  if (nearest.away === 0) return pressed;
  const layer = pressed.closest(layers);
  for (const element of document.elementsFromPoint(press.clientX, press.clientY)) {
    const control = element.closest(controls);
    if (control && control !== pressed && control.closest(layers) === layer) {
      const box = control.getBoundingClientRect();
      const away = distance(box, press);
      // A card with a heart on it is no neighbour of the heart.
      if (away < nearest.away && !surrounds(box, own)) nearest = { control, away };
    }
    if (isOpaque(element)) break;
  }
  return nearest.control;
}

/** Hands each press to the control that is nearest to it. */
export function pressNearest(): void {
  document.addEventListener(
    "click",
    (press) => {
      // Keys and scripts press without a finger, and mean what they press.
      if (press.detail === 0 || !(press.target instanceof Element)) return;
      const pressed = press.target.closest(controls);
      const nearest = pressed && findNearest(pressed, press);
      if (!nearest || nearest === pressed) return;
      press.preventDefault();
      press.stopImmediatePropagation();
      if (nearest instanceof HTMLElement) nearest.click();
    },
    true,
  );
}
