/*
 * Checks how many amounts Donation offers and how many are marked as chosen for different current
 * donations.
 */
import { screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { show } from "../../../shell/testing/showScreen";
import { Donation } from "./Donation";

// Nothing and "0.00" add no amount, "10.00" merges with the usual 10, and 15 becomes a fifth
// choice.
test.each([
  [undefined, 4, 0],
  ["0.00", 4, 0],
  ["10.00", 4, 1],
  [15, 5, 1],
])("who gives %j chooses among %i amounts, with %i of them chosen", async (given, offered, chosen) => {
  await show(
    <Donation
      charity={{ name: "Books for All" }}
      currentDonation={given as number}
      navigator={fakeNavigator()}
      onChange={() => undefined}
    />,
  );
  expect(screen.getAllByRole("radio")).toHaveLength(offered);
  // The query variant returns an empty list where none is checked; getAllByRole would throw in the
  // rows that expect 0.
  expect(screen.queryAllByRole("radio", { checked: true })).toHaveLength(chosen);
});
