/*
 * Draws a shipment that has no dates, first with onEdit and then without, and expects the other
 * promise only in the first case. Pressing the main callout in between must be tracked.
 */
import { screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { press, show } from "../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { CheckoutV2Shipment } from "./CheckoutV2Shipment";

test("a faster delivery is offered also where there are no dates to choose from", async () => {
  const track = vi.spyOn(AnalyticsZAT, "track").mockReturnValue(undefined);
  const shipment = {
    id: "S1",
    mainCallout: { message: "Arrives tomorrow" },
    altPromiseCallout: { message: "Get it today" },
  };
  const parcel = { shipment, shipmentIndex: 0, length: 1, navigator: fakeNavigator() };
  const { unmount } = await show(<CheckoutV2Shipment {...parcel} onEdit={vi.fn()} />);
  expect(screen.getByText("Get it today")).toBeTruthy();
  await press("Arrives tomorrow");
  // Neither collapse prop is given, so the block starts open: isCollapsed is false, and the press
  // reports its opposite, true.
  expect(track).toHaveBeenCalledWith("faster_shipping_click", { status: true });
  // If the first copy stayed mounted, its text would still be found below.
  unmount();
  await show(<CheckoutV2Shipment {...parcel} />);
  expect(screen.queryByText("Get it today")).toBeNull();
});
