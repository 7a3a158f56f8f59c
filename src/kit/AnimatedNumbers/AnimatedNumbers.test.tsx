/*
 * Renders one `AnimatedNumbers` through a series of values and reads back which digit each column
 * is moved to.
 */
import { render } from "@testing-library/react";
import { expect, test } from "vitest";
import { AnimatedNumbers } from "./AnimatedNumbers";

/** The characters in sight: a column of digits shows the one that it was moved to. */
const seen = (container: HTMLElement) =>
  [...(container.querySelector("[aria-hidden]")?.children ?? [])].map((entry) => {
    // Signs and commas are plain text without a child element; a digit has its moving column
    // inside.
    const column = entry.firstElementChild;
    if (!(column instanceof HTMLElement)) return entry.textContent;
    // This reads the offset as the digit itself, which holds while the row height is its initial
    // 1: -7 means 7.
    return String(-Number.parseFloat(column.style.transform.slice("translateY(".length)) || 0);
  });

test("each change shows its digits, also where a comma takes the place of one", () => {
  const { container, rerender } = render(<AnimatedNumbers animateToNumber={0} includeComma />);
  for (const [number, characters] of [
    [999, "999"],
    [1000, "1,000"],
    [1_234_567, "1,234,567"],
    [-42, "-42"],
  ] as const) {
    rerender(<AnimatedNumbers animateToNumber={number} includeComma />);
    expect(seen(container)).toEqual([...characters]);
  }
});
