/*
 * Presses inside the second of two stacked buttons at several heights and checks which button
 * hears a click. The boxes and the list of elements under the point are supplied by hand, so no
 * real layout is needed.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { pressNearest } from "./pressNearest";

/** Two links 20 high with 4 between them; the touch area of the second reaches 12 further on every side. */
const boxes = { track: new DOMRect(0, 0, 200, 20), cancel: new DOMRect(0, 24, 200, 20) };
const pressed = vi.fn();

// Called once for the file: the listener sits on the document and outlives the markup that is
// replaced before each test.
pressNearest();
beforeEach(() => {
  pressed.mockClear();
  document.body.innerHTML = `<div data-screen="order"><button id="track"></button><button id="cancel"><i></i></button></div>`;
  for (const [id, box] of Object.entries(boxes)) {
    const control = document.getElementById(id) as HTMLElement;
    control.getBoundingClientRect = () => box;
    control.addEventListener("click", () => pressed(id));
  }
  document.elementsFromPoint = () => [...document.querySelectorAll("i, #cancel, #track, [data-screen]")];
});

// At 21 the first box is 1 away and the second 3; at 23 it is the reverse.
test.each([
  ["the middle of the first", 13, "track"],
  ["nearer to the first", 21, "track"],
  ["nearer to the second", 23, "cancel"],
  ["the second", 30, "cancel"],
  ["below both", 50, "cancel"],
])("a press on %s counts for the nearest", (_, clientY, expected) => {
  const area = document.querySelector("i");
  area?.dispatchEvent(new MouseEvent("click", { bubbles: true, detail: 1, clientX: 50, clientY }));
  expect(pressed.mock.calls).toEqual([[expected]]);
});
