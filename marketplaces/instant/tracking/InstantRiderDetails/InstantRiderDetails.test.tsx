/*
 * Checks the rider block and the call question in terms of what a customer sees and presses.
 * Analytics and the system's link opener are replaced by spies shared by all the tests, so calls
 * are recorded and nothing is really dialled. The open helper renders the block with a fake
 * navigator and returns that navigator, on which the overlays asked for can be checked.
 */
import { screen } from "@testing-library/react";
import { Linking } from "react-native";
import { afterEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { press, show, showScreen } from "../../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { InstantCallDriverScreen } from "../InstantCallDriverScreen/InstantCallDriverScreen";
import type { InstantRiderData } from "../InstantOrderTrackingData";
import { InstantRiderDetails } from "./InstantRiderDetails";

const track = vi.spyOn(AnalyticsZAT, "track").mockReturnValue(undefined);
const openURL = vi.spyOn(Linking, "openURL").mockResolvedValue(undefined);
const marketplace = "zarninstant";

// Clearing forgets the recorded calls but keeps the stubbed results, so the spies still stand in
// for the real functions in the next test. The selected marketplace is global state and is put
// back as well.
afterEach(() => {
  track.mockClear();
  openURL.mockClear();
  Marketplace._selectedMarketplace = "zarn";
});

async function open(rider: InstantRiderData) {
  const navigator = fakeNavigator();
  const block = (
    <InstantRiderDetails navigator={navigator} orderNr="Q1" orderStatus="picked_up" rider={rider} />
  );
  return { ...(await show(block, { navigator, marketplace })), navigator };
}
const callModal = {
  title: "On the road",
  cta: [
    { type: "secondary", text: "Wait" },
    { type: "primary", text: "Call" },
  ],
};
/**
 * Expected arguments of the event sent when the call button is pressed, whether or not a question
 * follows.
 */
const launch = ["action_call_da", { sts: "picked_up", oid: "Q1", ac: "launch" }];

test("a rider is called at once, or after a question where the server has one", async () => {
  const { unmount } = await open({ title: "Omar", phone: "+971 50", callModal: {} });
  await press("Call your rider");
  // The first block has to go before the second is opened, or two buttons would carry the same
  // label.
  unmount();
  // An empty callModal counts as no question, so dialling starts at once, and the space in the
  // number is gone from the link.
  expect(openURL).toHaveBeenCalledWith("tel:+97150");
  const { navigator } = await open({ title: "Omar", phone: "+971 50", callModal });
  await press("Call your rider");
  // Still the one call from the first block: the second press opened the question instead of
  // dialling. The event, however, was sent both times.
  expect(openURL).toHaveBeenCalledOnce();
  expect(track.mock.calls).toEqual([launch, launch]);
  expect(navigator.showOverlay).toHaveBeenCalledWith({
    screen: "zarn.InstantCallDriverScreen",
    passProps: { riderPhone: "+971 50", callModal, orderNr: "Q1", status: "picked_up" },
  });
});

// Each row gives the button to press, the ac value that must be reported, and how many times the
// phone is dialled.
test.each([
  ["Wait", "wait", 0],
  ["Call", "force_call", 1],
])("%s: the question ends", async (name, ac, calls) => {
  const props = { callModal, riderPhone: "1", orderNr: "Q1", status: "picked_up" };
  await showScreen(InstantCallDriverScreen, props, { marketplace });
  await press(name);
  expect(track).toHaveBeenCalledExactlyOnceWith("action_call_da", { sts: "picked_up", oid: "Q1", ac });
  expect(openURL).toHaveBeenCalledTimes(calls);
});

test("nobody is shown without a name, and a tip only where it may be given", async () => {
  const postOrderTipDetails = { title: "Thank them", tipOptions: [{ text: "AED 5", amount: 5 }] };
  const { container, unmount } = await open({ phone: "1", isPostOrderTipAllowed: true, postOrderTipDetails });
  expect(container.textContent).toBe("");
  unmount();
  // The tip details are present here but isPostOrderTipAllowed is not, so the status message
  // appears while the amounts stay hidden.
  const closed = await open({
    title: "Omar",
    postOrderTipDetails,
    tipStatus: "done",
    tipStatusMsg: "Thanks",
  });
  expect(screen.getByText("Thanks")).toBeDefined();
  expect(screen.queryByText("AED 5")).toBeNull();
  closed.unmount();
  const { navigator } = await open({ title: "Omar", isPostOrderTipAllowed: true, postOrderTipDetails });
  await press("AED 5");
  expect(navigator.showOverlay).toHaveBeenCalledWith({
    screen: "zarn.InstantPostOrderTipScreen",
    passProps: expect.objectContaining({
      orderNr: "Q1",
      selectedDriverTipOption: { text: "AED 5", amount: 5 },
      isTracking: false,
      parentNavigator: navigator,
    }),
  });
});
