/*
 * Drives the stepper hook through two real buttons, with the server replaced by a mock and time by
 * fake timers. Presses go into the wishes of a basket that the steppers of a test share, and come
 * out as calls of the mock once the pause is over, or at once where there is none. A request stays
 * open until the test calls back, so each test decides when the server has answered. What counts
 * is both the numbers asked for and the text on the screen, where "…" marks a stepper that is
 * busy.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Marketplace } from "../marketplace/Marketplace";
import { type StepperSettings, useStepper } from "./useStepper";
import { Wishes } from "./Wishes";

const [MINUS, PLUS] = ["-", "+"];
const change = vi.fn<StepperSettings["change"]>();
let basket: { wishes: Wishes };

// A fresh basket for each test, since wishes outlive the components and would be counted on in the
// next one.
beforeEach(() => {
  vi.useFakeTimers();
  change.mockReset();
  basket = { wishes: new Wishes() };
});
// The last test spies on the marketplace, which has to be undone here for whatever runs after it.
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/**
 * The settings are spread last, so even an explicit undefined replaces the default: that is how a
 * case gets rid of the quantity of 2.
 */
function Stepper(settings: Partial<StepperSettings>) {
  const { count, isBusy, add, take } = useStepper({
    basket,
    line: "milk",
    quantity: 2,
    change,
    ...settings,
  });
  return (
    <>
      <button type="button" onClick={take}>
        {MINUS}
      </button>
      <output>{isBusy ? `${count}…` : count}</output>
      <button type="button" onClick={add}>
        {PLUS}
      </button>
    </>
  );
}

const press = (...names: string[]) => {
  // In one go, as two fingers would, before anything is drawn again.
  act(() => {
    // Where several steppers are drawn, the first one is pressed.
    for (const name of names) fireEvent.click(screen.getAllByText(name)[0] as HTMLElement);
  });
};
/**
 * As long as the pause that the tests set, so that one call lets it run out.
 */
const wait = (time = 500) => act(() => vi.advanceTimersByTime(time));
/**
 * An output element has the role "status" of itself, so this gives one text for each stepper in
 * the order they are drawn.
 */
const shown = () => screen.getAllByRole("status").map(({ textContent }) => textContent);
const asked = () => change.mock.calls.map(([wanted]) => wanted);
/**
 * Answers the request with that index, counted from 0, by calling the onEnd that the mock was
 * given.
 */
const end = (request = 0) => act(() => change.mock.calls[request]?.[1]());

// With a least of 2, the first minus leads from 2 to 1, which is too few and becomes 0; the second
// finds nothing left to take. Where presses don't show at once, both count from 2, so 3 is asked
// for and 2 stays on the screen.
test.each([
  ["become one change", {}, ["+", "+", "+"], "5…", [5]],
  ["stop at the most there is", { most: 3 }, ["+", "+", "+"], "3…", [3]],
  ["may come to nothing", {}, ["+", "-"], "2", []],
  ["below the least take everything out", { least: 2 }, ["-", "-"], "0…", [0]],
  ["count on from a number in a text", { quantity: "2" as never }, ["+"], "3…", [3]],
  ["begin with one where no number is named", { quantity: undefined }, ["+"], "1…", [1]],
  ["start with the least", { quantity: 0, least: 3 }, ["+"], "3…", [3]],
  ["count as one where they don't show at once", { isAhead: () => false }, ["+", "+"], "2…", [3]],
])("quick presses %s", (_, settings, presses, text, wanted) => {
  render(<Stepper pause={500} {...settings} />);
  press(...presses);
  expect(asked()).toEqual([]);
  wait();
  expect(asked()).toEqual(wanted);
  // The mock doesn't answer, so what was asked for stays busy. Plus and minus lead back to 2,
  // which ends without a request and so without the "…".
  expect(shown()).toEqual([text]);
});

test("no press is taken while the server is asked, and its number is the last word", () => {
  const { rerender } = render(<Stepper pause={500} />);
  press("+");
  wait();
  // Dropped, because the request for 3 is still open; otherwise a 4 would follow.
  press("+");
  wait();
  expect(asked()).toEqual([3]);
  rerender(<Stepper pause={500} quantity={1} />);
  end();
  expect(shown()).toEqual(["1"]);
  // Counts from the server's 1 and not from the 3 that was wished for, which makes 2.
  press("+");
  wait();
  expect(asked()).toEqual([3, 2]);
});

test("without a pause each press goes by itself, counted from the one before", () => {
  const { rerender } = render(<Stepper />);
  press("+", "+", "-");
  expect(asked()).toEqual([3, 4, 3]);
  end(0);
  rerender(<Stepper quantity={3} />);
  end(1);
  // The second answer is in, but the third request is still open, so the stepper stays busy.
  expect(shown()).toEqual(["3…"]);
  end(2);
  expect(shown()).toEqual(["3"]);
});

test("what was asked outlives the tile, and counts for every tile of the same line", () => {
  const first = render(<Stepper pause={500} />);
  press("+");
  // Unmounted within the pause: the wish for 3 is kept by the basket, not by the component.
  first.unmount();
  render(
    <>
      <Stepper pause={500} />
      <Stepper pause={500} />
      <Stepper pause={500} line="bread" />
    </>,
  );
  expect(shown()).toEqual(["3", "3", "2"]);
  press("+");
  wait();
  // One request for both milk steppers, counted on from the 3 that the unmounted one left.
  expect(asked()).toEqual([4]);
  expect(shown()).toEqual(["4…", "4…", "2"]);
});

test.each([
  ["another customer's", () => basket.wishes.forget()],
  ["another marketplace's", () => vi.spyOn(Marketplace, "getSelectedMarketplace").mockReturnValue("food")],
])("a press that still waits never reaches %s basket", (_, leave) => {
  render(<Stepper pause={500} />);
  press("+");
  // Happens within the pause, while the press is still waiting. The void keeps what leave returns
  // away from act.
  act(() => void leave());
  wait();
  expect(asked()).toEqual([]);
  expect(shown()).toEqual(["2"]);
});
