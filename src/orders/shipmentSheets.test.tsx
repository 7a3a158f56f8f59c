/*
 * Tests the sheets that cancel a shipment and that move its delivery to another day. Both are
 * rendered with a fake server whose answers are refused, held back or lost, and the checks are on
 * what was sent and what the opener was told. The main rules are that two presses send one
 * request, that a lost answer is settled by asking for the order, and that the opener hears of the
 * outcome through one of its callbacks.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { fakeServer, later, Refused, silence } from "../../shell/testing/fakeServer";
import { fakePlatform } from "../../shell/testing/fakes";
import { texts } from "../app/texts";
import { I18n } from "../i18n/I18n";
import CancelShipmentScreen from "./CancelShipmentScreen";
import ShipmentRescheduleScreen from "./ShipmentRescheduleScreen";

beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});

/**
 * Made anew for each test, so that no calls are carried over.
 */
const screenProps = () => ({ componentId: "sheet", navigator: fakeNavigator() });

test("a shipment is cancelled once, and its opener hears of it even after the sheet was closed", async () => {
  // Holds the answer back, so that the presses below all fall into the time of the request.
  const slow = later();
  const server = fakeServer({ cancel_shipment: slow.reply });
  const onSuccess = vi.fn();
  render(
    <CancelShipmentScreen
      {...screenProps()}
      shipment={{ shipmentNr: "S1" }}
      orderNumber="N1"
      onSuccess={onSuccess}
    />,
  );
  const confirm = screen.getByRole("button", { name: "YES, CANCEL" });
  fireEvent.click(confirm);
  fireEvent.click(confirm);
  // Closes the sheet while the cancellation is under way. "CANCEL" is the way out here, and "YES,
  // CANCEL" the one that confirms.
  fireEvent.click(screen.getByRole("button", { name: "CANCEL" }));
  await act(async () => slow.answer({ orderNr: "N1" }));
  // The whole list of requests is compared: one for two presses, and none for the order, as the
  // answer itself brings it.
  expect(server.asked).toEqual(["post /order/api/order/N1/cancel_shipment"]);
  expect(server.bodies).toEqual([{ shipmentNr: "S1" }]);
  expect(onSuccess).toHaveBeenCalledExactlyOnceWith({ orderNr: "N1" });
});

// Each row has the shipments that the order still lists, and how many successes are expected.
test.each([
  ["cancelled", [], 1],
  ["on its way", [null, { shipmentNr: "S1", status: "dispatched" }], 0],
])("where the answer is lost, the order says that the shipment is %s", async (_, shipments, successes) => {
  // The cancellation gets no answer, so the order decides. A shipment that is no longer listed
  // counts as cancelled; S1 with the status "dispatched" is still coming. The null in the second
  // row is a gap that the search must get over.
  fakeServer({ cancel_shipment: silence, "order/N1": { orderNr: "N1", shipments } });
  const props = { ...screenProps(), onSuccess: vi.fn(), onFailure: vi.fn() };
  render(<CancelShipmentScreen {...props} shipment={{ shipmentNr: "S1" }} orderNumber="N1" />);
  fireEvent.click(screen.getByRole("button", { name: "YES, CANCEL" }));
  await waitFor(() => expect(props.onSuccess).toHaveBeenCalledTimes(successes));
  // Exactly one callback is called: 1 successes leaves 0 failures, and 0 leaves 1. A wait for zero
  // calls passes at once, so the real waiting is done by the other line.
  await waitFor(() => expect(props.onFailure).toHaveBeenCalledTimes(1 - successes));
});

test("a refused cancellation is told to the opener alone", async () => {
  fakeServer({ cancel_shipment: new Refused("Too late") });
  const props = { ...screenProps(), onSuccess: vi.fn(), onFailure: vi.fn() };
  render(<CancelShipmentScreen {...props} orderNumber="N1" />);
  fireEvent.click(screen.getByRole("button", { name: "YES, CANCEL" }));
  // The opener learns that it failed but not why: no arguments are passed.
  await waitFor(() => expect(props.onFailure).toHaveBeenCalledExactlyOnceWith());
  expect(props.onSuccess).not.toHaveBeenCalled();
  // The reason isn't shown on the sheet either.
  expect(screen.queryByText("Too late")).toBeNull();
});

const dates = { dates: [{ date: "2026-12-25", text: "Fri, 25 Dec" }] };
/**
 * Picks the one day on offer and presses SAVE twice, so each test that uses this also covers the
 * double press.
 */
const choose = async () => {
  fireEvent.click(await screen.findByRole("radio", { name: "Fri, 25 Dec" }));
  fireEvent.click(screen.getByRole("button", { name: "SAVE" }));
  fireEvent.click(screen.getByRole("button", { name: "SAVE" }));
};

test("who makes the change is told the day, and nothing is sent", async () => {
  const server = fakeServer({ reschedule_dates: dates });
  const onDeliveryDateChanged = vi.fn();
  // With a `source` the sheet just reports the day, as the order actions use it, and leaves the
  // change to its opener.
  const props = { source: "listing", orderNumber: "N1", onDeliveryDateChanged } as const;
  render(<ShipmentRescheduleScreen {...screenProps()} {...props} />);
  await choose();
  await waitFor(() => expect(onDeliveryDateChanged).toHaveBeenCalledExactlyOnceWith("2026-12-25"));
  // The single request is the one for the dates.
  expect(server.asked).toHaveLength(1);
});

// Each row has the answer to the change and the calls expected of the two callbacks. On success
// the opener gets the order, not the day as in the test above; on a refusal it gets a call without
// arguments.
test.each([
  ["gets the order as it is now", {}, [[{ orderNr: "N1" }]], []],
  ["hears that the day stays", new Refused("Too late"), [], [[]]],
])("for others the change is made once: the opener %s", async (_, answer, changed, failed) => {
  const server = fakeServer({
    reschedule_dates: dates,
    reschedule_order: answer,
    "order/N1": { orderNr: "N1" },
  });
  // No `source` here, and so the sheet makes the change itself.
  const props = { orderNumber: "N1", onDeliveryDateChanged: vi.fn(), onFailure: vi.fn() };
  render(<ShipmentRescheduleScreen {...screenProps()} {...props} />);
  await choose();
  // An empty list matches at once, so in the first row the next line does the waiting.
  await waitFor(() => expect(props.onFailure.mock.calls).toEqual(failed));
  await waitFor(() => expect(props.onDeliveryDateChanged.mock.calls).toEqual(changed));
  // Requests for the dates and for the order end differently and are left out; what remains is the
  // change, sent once for two presses.
  expect(server.asked.filter((one) => one.endsWith("reschedule_order"))).toHaveLength(1);
});
