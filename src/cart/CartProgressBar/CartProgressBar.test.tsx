/*
 * Checks at which totals the bar gives way to the words about free delivery.
 */
import { screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { show } from "../../../shell/testing/showScreen";
import { CartProgressBar } from "./CartProgressBar";

// Amounts come as numbers or as formatted text; "1,250.00" must count as 1250, above 200.
test.each([
  [9, 100, 0],
  [100, 100, 1],
  ["9.00", "100.00", 0],
  ["1,250.00", "200.00", 1],
])(
  "with %s of %s in the cart, %i times it says that delivery is free",
  async (fbzItemsTotal, threshold, times) => {
    await show(<CartProgressBar progress={{ fbzItemsTotal, threshold } as object} />);
    expect(screen.queryAllByText(/delivered for free/)).toHaveLength(times);
    expect(screen.queryAllByRole("progressbar")).toHaveLength(1 - times);
  },
);
