/*
 * Applies the coupon TEN on the coupons screen against a fake server, once for each way the
 * request can end. What counts is how often the cart is reported as changed and which celebration
 * is asked for.
 */
import { fireEvent, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { Refused, silence } from "../../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../../shell/testing/showScreen";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { InstantCouponsScreen } from "./InstantCouponsScreen";

afterEach(() => {
  Marketplace._selectedMarketplace = "zarn";
});

const taken = { title: "AED 10 off" };
// The columns are the case's name, the server's answer, the expected calls of
// onCouponActionSuccess and the expected reports. A lost answer expects one call and no report:
// the coupon may have been applied, but nobody can say so.
test.each([
  ["that is taken is celebrated", taken, 1, [taken]],
  ["that has no time of its own, too", { ...taken, durationMs: null }, 1, [taken]],
  ["of which nothing is said, too", {}, 1, [{ title: "Applied", subtitle: "TEN" }]],
  ["that is refused changes nothing", new Refused("Too late", 409), 0, []],
  ["whose answer is lost has the cart looked at", silence, 1, []],
])("a coupon %s", async (_, answer, loads, celebrations) => {
  const onCouponActionSuccess = vi.fn();
  const onCouponAppliedSuccess = vi.fn();
  await showScreen(
    InstantCouponsScreen,
    { onCouponActionSuccess, onCouponAppliedSuccess },
    {
      marketplace: "zarninstant",
      answers: { "session/coupons": { coupons: [{ couponCode: "TEN" }] }, "apply-coupon": answer },
    },
  );
  fireEvent.change(screen.getByLabelText(/coupon/i, { selector: "input" }), { target: { value: "TEN" } });
  await press("Apply TEN");
  await settle(20);
  expect(onCouponActionSuccess).toHaveBeenCalledTimes(loads);
  // Mock calls are lists of arguments, so each report is wrapped in one. An empty list means the
  // callback was never called.
  expect(onCouponAppliedSuccess.mock.calls).toEqual(celebrations.map((report) => [report]));
  if (answer instanceof Refused) expect(screen.getByText("Too late")).toBeDefined();
});
