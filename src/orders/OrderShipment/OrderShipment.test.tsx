/*
 * Checks a rendered shipment in two ways: which progress labels are green for a given status, and
 * whether cancelling is offered. Steps are judged by computed colour, since all four labels are on
 * screen whether taken or not, except when the parcel is cancelled.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { ThemeManager } from "../../theme/ThemeManager";
import type { OrderShipmentData } from "../OrderData";
import { OrderShipment } from "./OrderShipment";

beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});

const navigator = fakeNavigator();
/**
 * The shipment number is a default that a test can override. No statusDisplay is given, so a
 * step's name appears once and the text query doesn't fail on two matches.
 */
const show = (shipment: OrderShipmentData) =>
  render(
    <OrderShipment
      shipment={{ shipmentNr: "S1", ...shipment }}
      number={2}
      orderNumber="N1"
      navigator={navigator}
      onCancelShipmentSuccess={vi.fn()}
      onCancelShipmentFailure={vi.fn()}
      onUpdate={vi.fn()}
    />,
  );

// "confirmed" lights Processing and "partially_delivered" lights Delivered, though neither is a
// step itself: a status between or after the steps lights those up to its rank.
test.each([
  ["ordered", ["Ordered"]],
  ["confirmed", ["Ordered", "Processing"]],
  ["out_for_delivery", ["Ordered", "Processing", "Shipped"]],
  ["partially_delivered", ["Ordered", "Processing", "Shipped", "Delivered"]],
  ["lost", []],
  ["cancelled", []],
])("a parcel that is %s has taken its steps", (status, lit) => {
  show({ status });
  const green = ThemeManager.colors.greenColor();
  // The theme's colour is written to an element and read back, so both sides of the comparison
  // have the notation that the DOM uses.
  const probe = document.createElement("i");
  probe.style.color = green;
  const isLit = (name: string) => {
    const label = screen.queryByText(name);
    // A missing label counts as unlit, which covers the cancelled parcel, where no step has a
    // label.
    return label !== null && getComputedStyle(label).color === probe.style.color;
  };
  expect(["Ordered", "Processing", "Shipped", "Delivered"].filter(isLit)).toEqual(lit);
  expect(screen.queryByText("Cancelled") !== null).toBe(status === "cancelled");
});

test("a shipment can be cancelled once", () => {
  const { unmount } = show({ status: "processing", isCancellable: true });
  fireEvent.click(screen.getByRole("button", { name: "Cancel shipment" }));
  expect(navigator.showOverlay).toHaveBeenCalledWith(
    expect.objectContaining({
      screen: "zarn.CancelShipmentScreen",
      passProps: expect.objectContaining({
        orderNumber: "N1",
        shipment: expect.objectContaining({ shipmentNr: "S1" }),
      }),
    }),
  );
  // The first rendering has to go, or its cancel button would be found by the last query.
  unmount();
  show({ status: "processing", isCancellable: true, isCancellationRequested: true });
  expect(screen.queryByRole("button", { name: "Cancel shipment" })).toBeNull();
});
