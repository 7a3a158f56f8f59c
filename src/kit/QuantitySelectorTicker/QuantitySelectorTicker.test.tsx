/*
 * Clicks the ticker's buttons and checks which quantities it reports and when it ignores a press.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { QuantitySelectorTicker } from "./QuantitySelectorTicker";

// Minus is clicked before plus and the quantity prop stays as it is, so both count from the same
// number: 1 gives 0, then 2. From 8 with a maximum of 5, minus wants 7 and reports 5, while plus
// is disabled.
test.each([
  [{ quantity: 1, quantityMin: 0, quantityMax: 3 }, [0, 2]],
  [{ quantity: 1, quantityMax: 1 }, []],
  [{ quantity: 8, quantityMax: 5 }, [5]],
  [{ quantity: 2, disabled: true }, []],
  [{ quantity: "2" as never }, [1, 3]],
])("with %j the presses select %j", (props, selected) => {
  const onSelectQuantity = vi.fn();
  render(<QuantitySelectorTicker {...props} onSelectQuantity={onSelectQuantity} />);
  for (const button of screen.getAllByRole("button")) fireEvent.click(button);
  expect(onSelectQuantity.mock.calls.flat()).toEqual(selected);
});

test("a change that asks the server takes no second press until it has ended", async () => {
  // Will hold the reject function of the latest promise, so that the test decides when the change
  // ends.
  let fail: (reason: Error) => void = () => undefined;
  const onSelectQuantity = vi.fn(
    () =>
      new Promise((_resolve, reject) => {
        fail = reject;
      }),
  );
  render(<QuantitySelectorTicker quantity={1} onSelectQuantity={onSelectQuantity} />);
  const more = () => fireEvent.click(screen.getByRole("button", { name: "quantity_more" }));
  more();
  more();
  expect(onSelectQuantity).toHaveBeenCalledOnce();
  // A failure must free the buttons too. Awaiting act lets the state settle before the next press.
  await act(async () => fail(new Error("offline")));
  more();
  expect(onSelectQuantity).toHaveBeenCalledTimes(2);
});
