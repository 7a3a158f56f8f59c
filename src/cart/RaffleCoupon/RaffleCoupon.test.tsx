/*
 * Tests that pressing the button enters the draw only at 100 per cent, whether that arrives as a
 * number or as text, and that a missing percentage counts as not reached.
 */
import { expect, test, vi } from "vitest";
import { press, show } from "../../../shell/testing/showScreen";
import { RaffleCoupon } from "./RaffleCoupon";

test.each([
  [100, true],
  ["100", true],
  [99, false],
  [undefined, false],
])("a draw of which %s per cent are reached can be entered: %s", async (percentage, isOpen) => {
  const enter = vi.fn();
  const raffle = { code: "WIN", progressBar: { percentage } } as object;
  await show(<RaffleCoupon raffleItem={raffle} cartTotal={5} onCouponApply={enter} />);
  await press("Enter the raffle");
  expect(enter.mock.calls).toEqual(isOpen ? [["WIN"]] : []);
});
