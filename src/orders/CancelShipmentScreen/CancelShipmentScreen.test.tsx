/*
 * Runs the cancel screen against a fake server and checks which callback is told. Each row gives
 * the reply to the cancel call, the order that a later read would find, and the arguments expected
 * by onSuccess, or undefined where onFailure must be called instead.
 */
import { expect, test, vi } from "vitest";
import { Refused, silence } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import CancelShipmentScreen from ".";

const order = (status: string) => ({ orderNr: "N1", shipments: [{ shipmentNr: "S1", status }] });

test.each([
  ["the order", order("cancelled"), undefined, [order("cancelled")]],
  ["only a yes", () => null, undefined, [undefined]],
  ["a no", new Refused("On its way"), order("shipped"), undefined],
  ["nothing, but it is cancelled", silence, order("cancelled"), [order("cancelled")]],
  ["nothing, and it is on its way", silence, order("shipped"), undefined],
])("a cancellation answered with %s", async (_, answer, read, succeeded) => {
  const [onSuccess, onFailure] = [vi.fn(), vi.fn()];
  await showScreen(
    CancelShipmentScreen,
    { orderNumber: "N1", shipment: { shipmentNr: "S1" }, onSuccess, onFailure },
    { answers: { cancel_shipment: answer, "order/N1": read } },
  );
  await press("YES, CANCEL");
  await settle();
  // A bare yes expects [[undefined]], one call without an order; a failure expects no call at all.
  expect(onSuccess.mock.calls).toEqual(succeeded ? [succeeded] : []);
  expect(onFailure).toHaveBeenCalledTimes(succeeded ? 0 : 1);
});
