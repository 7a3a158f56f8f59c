/*
 * Checks the tracking screen against a fake server: the order of the news, the offer to change the
 * address, and how often the addresses are asked for. Each test goes through open, which renders
 * the screen within a store and waits for the shipment. The server's replies can be replaced
 * afterwards to play a change.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer, Refused } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { ApiClient } from "../../api/ApiClient";
import { rootReducer } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { ReturnsShipmentTrackingScreen } from "./ReturnsShipmentTrackingScreen";

// The tests look for English wording, so the texts have to be in place before anything renders.
beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});

const home = { id: 1, streetAddress: "Palm Street 12", area: "Marina", city: { name: "Dubai" } };
const work = { id: 2, streetAddress: "Tower 3", area: "Business Bay", city: { name: "Dubai" } };
/**
 * The track runs from old to new with a null in between, so one fixture shows both the reversal
 * and the dropping of gaps. The delivered event has no location, which brings up the "With you"
 * wording.
 */
const parcel = {
  isAllowAddressChange: true,
  rtcRequestNr: "Q1",
  address: home,
  track: [
    { status: "pkg_ready", location: "Marina", timestamp: "2026-12-21T09:05:00" },
    null,
    { status: "delivered", location: "", timestamp: "2026-12-23T10:00:00" },
  ],
};

/**
 * replies is spread last, so a case can override the answer for the addresses.
 */
async function open(shipment: object, props = {}, replies = {}) {
  const server = fakeServer({ "shipments/W1": shipment, "addresses/v2": { data: [home, work] }, ...replies });
  const navigator = fakeNavigator();
  render(
    <Provider store={legacy_createStore(rootReducer)}>
      <ReturnsShipmentTrackingScreen
        componentId="parcel"
        navigator={navigator}
        rtcAwbNr="W1"
        returnNumber="R1"
        {...props}
      />
    </Provider>,
  );
  // Waits for the shipment's own address, which doesn't depend on the second request.
  await screen.findByText("Palm Street 12, Marina, Dubai");
  return { server, navigator };
}
/**
 * A query gives null instead of throwing, so the button's absence can be tested too.
 */
const change = () => screen.queryByRole("button", { name: /^Change/ });

test("the newest news stand first, and another address shows once it is taken", async () => {
  const get = vi.spyOn(ApiClient, "get");
  const { server, navigator } = await open(parcel);
  // Picks the lines by the slash between place and date. Three entries in the track give two
  // lines.
  const news = screen.getAllByText(/ \/ /).map((one) => one.textContent);
  expect(news).toEqual(["With you / Dec 23, 2026 at 10:00", "Marina / Dec 21, 2026 at 09:05"]);

  // The button needs the addresses as well, and they arrive after the shipment.
  await waitFor(() => expect(change()).not.toBeNull());
  expect(get.mock.calls.at(-1)?.[1]?.params).toEqual({
    filterChangeableAddress: true,
    isReturnShipmentTracking: true,
  });
  fireEvent.click(change() as HTMLElement);
  const [{ passProps }] = navigator.showModal.mock.calls[0] as [
    { passProps: { shippingAddresses: object[]; rtcRequestNumber: string; onUpdateAddress: () => void } },
  ];
  expect(passProps).toMatchObject({ rtcRequestNumber: "Q1", shippingAddresses: [{ id: 1 }, { id: 2 }] });
  // From now on the server tells of a change to work; the callback's reload has to bring it onto
  // the screen in place of home.
  server.replies["shipments/W1"] = { ...parcel, addressChange: work };
  act(() => passProps.onUpdateAddress());
  await screen.findByText("Tower 3, Business Bay, Dubai");
  // The reload brings new data, which runs the effect again, but the addresses are already there:
  // still one request.
  expect(server.asked.filter((one) => one.endsWith("addresses/v2"))).toHaveLength(1);
});

// The last two columns are the number of address requests and whether the change is offered. A
// refusal counts as one request and leaves no button.
test.each([
  ["it is too late", { ...parcel, isAllowAddressChange: false }, {}, {}, 0, false],
  ["the addresses are known", parcel, { addresses: [work] }, {}, 0, true],
  ["the addresses can't be had", parcel, {}, { "addresses/v2": new Refused("No") }, 1, false],
])("where %s", async (_case, shipment, props, replies, asked, canChange) => {
  const { server } = await open(shipment, props, replies);
  // Lets pending answers settle; otherwise a missing button might only mean that it was too early
  // to look.
  await act(async () => undefined);
  expect(server.asked.filter((one) => one.endsWith("addresses/v2"))).toHaveLength(asked);
  expect(change() !== null).toBe(canChange);
});
