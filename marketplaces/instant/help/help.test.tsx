/*
 * Tests the order help and the refund sheet by rendering them against a fake server and pressing
 * what they show. openHelp and openRefund each open a screen with a given reply; the tests then
 * look at the text, the calls to the navigator and the requests that went out. Timers are faked
 * for each test, and the marketplace is set back afterwards.
 */
import { screen } from "@testing-library/react";
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Refused, type Reply, silence } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { Marketplace } from "../../../src/marketplace/Marketplace";
import InstantOrderHelpScreen from "./InstantOrderHelpScreen";
import InstantRefundInfoScreen from "./InstantRefundInfoScreen";

/**
 * Clearing before each test forgets the calls but keeps this empty implementation, so it has to be
 * set only once.
 */
const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
beforeEach(() => {
  vi.useFakeTimers();
  alert.mockClear();
});
// The marketplace is a static that outlives a test, so without this the next one would start from
// what the last one left.
afterEach(() => {
  vi.useRealTimers();
  Marketplace._selectedMarketplace = "zarn";
});
/**
 * Read anew on each call, because the text changes between the checks.
 */
const page = () => document.body.textContent ?? "";
const marketplace = "zarninstant";

const openHelp = (reply: Reply, props = {}) =>
  showScreen(
    InstantOrderHelpScreen,
    { orderNr: "Q1", ...props },
    { marketplace, answers: { "help/get-page": reply } },
  );

test("every further page is a screen of its own, which leads back to the one before it", async () => {
  const openTracking = vi.fn();
  const index = { type: "index", options: [{ title: "Late", pageCode: "late" }] };
  const { navigator, server, unmount } = await openHelp(index, { dismissOnBack: true, openTracking });
  await press("Late");
  // orderNr and openTracking go along, but dismissOnBack doesn't: only the first page closes the
  // whole modal, and further ones go back by a pop.
  expect(navigator.push).toHaveBeenCalledExactlyOnceWith({
    screen: "zarn.InstantOrderHelpScreen",
    passProps: { orderNr: "Q1", pageCode: "late", openTracking },
  });
  await press("Close");
  expect(navigator.dismissModal).toHaveBeenCalledOnce();
  // A single request, for the option only pushes a screen and doesn't load its page here.
  expect(server.bodies).toEqual([{ orderNr: "Q1" }]);
  // Taken down so that its buttons aren't found together with those of the next screen.
  unmount();
  const next = await openHelp(index, { pageCode: "late" });
  expect(next.server.bodies).toEqual([{ orderNr: "Q1", pageCode: "late" }]);
  await press("Go back");
  expect(next.navigator.pop).toHaveBeenCalledOnce();
});

test("a button closes the help before it opens another page of the order", async () => {
  const steps: string[] = [];
  const ctas = [
    { type: "track", title: "Follow it" },
    { type: "call_da", title: "Call" },
    { type: "dance", title: "Dance" },
  ];
  const { navigator } = await openHelp(
    { type: "info", ctas },
    { openTracking: () => steps.push("tracking") },
  );
  // Writes to the same list as openTracking, so that the list shows which of the two came first.
  navigator.dismissModal.mockImplementation(async () => steps.push("closed"));
  // Nobody can be called without a number, and nobody knows how to dance.
  expect(screen.queryByRole("button", { name: /Call|Dance/ })).toBeNull();
  await press("Follow it");
  expect(steps).toEqual(["closed", "tracking"]);
});

/**
 * Only Tea is ticked below, which shows that Milk neither holds the form back nor goes out with
 * it.
 */
const refundForm = {
  type: "refund_form",
  items: [
    { item_code: "a", title: "Tea", paid_price: 5 },
    { item_code: "b", title: "Milk", paid_price: 3 },
  ],
  reasons: [{ code: "broken", title: "Broken" }],
  ctas: [{ type: "submit_refund", title: "Send" }],
};

test("a form goes out once each product has its reason, and is over then", async () => {
  const onRefundFiled = vi.fn();
  const { navigator, server } = await openHelp(refundForm, { pageCode: "refund", onRefundFiled });
  const sendable = () => !screen.getByRole("button", { name: "Send" }).ariaDisabled;
  await press(/Tea/, "checkbox");
  // One product ticked and no reason yet, so there are no entries to match it.
  expect(sendable()).toBe(false);
  // Both products have a button of this name; the first is Tea's.
  const [first] = screen.getAllByRole("button", { name: "What is wrong with it?" });
  first?.click();
  await settle();
  // The overlay itself isn't rendered, so its onSelect is taken from the recorded call and used in
  // its place.
  const [{ passProps }] = navigator.showOverlay.mock.calls[0] as never as [
    { passProps: { onSelect: (reason: object) => void } },
  ];
  passProps.onSelect({ code: "broken", title: "Broken" });
  await settle();
  // The first sending meets silence and the second gets the page, so a single press leads to two
  // requests with the same body.
  const answers: Reply[] = [silence, { type: "info", title: "Sorry" }];
  server.replies["help/get-page"] = () => answers.shift();
  await press("Send");
  const sent = { orderNr: "Q1", pageCode: "refund", items: [{ itemCode: "a", reasonCode: "broken" }] };
  // The slice leaves out the request that loaded the form.
  expect(server.bodies.slice(1)).toEqual([sent, sent]);
  expect(page()).toContain("Sorry");
  expect(onRefundFiled).toHaveBeenCalledOnce();
  await press("Close");
  // dismissOnBack wasn't given, yet the modal closes instead of popping, because an answered form
  // has no page to return to.
  expect(navigator.pop).not.toHaveBeenCalled();
  expect(navigator.dismissModal).toHaveBeenCalledOnce();
});

const openRefund = (reply: Reply) =>
  showScreen(InstantRefundInfoScreen, { orderNr: "Q1" }, { marketplace, answers: { "refund-info": reply } });

test("a refund's facts show, and explain themselves on a press", async () => {
  // The null between the two lines must not stop the lines after it from showing.
  await openRefund({
    prepaidSummary: { note: "Soon" },
    refundDetails: [
      [
        { title: "Number", value: "RF1", copiable: true, description: "For your bank" },
        null,
        { title: "Card" },
      ],
    ],
  });
  expect(page()).toMatch(/Soon.*Your refunds.*Number.*RF1.*Card/);
  // The explanation is no part of the text while folded, so finding it after the press proves that
  // it opened.
  expect(page()).not.toContain("For your bank");
  await press(/Number/);
  expect(page()).toContain("For your bank");
});

// The two fail in different places, the refusal in the request and the web page in the check for a
// record, but both must lead to the same retry.
test.each<[string, Reply]>([
  ["a refusal", new Refused("Down", 500)],
  ["a web page", "<html>"],
])("after %s the refund can be asked for again", async (_, reply) => {
  const { server } = await openRefund(reply);
  // Without refunds there is no heading either, so a successful retry shows by both texts being
  // gone.
  server.replies["refund-info"] = { refundDetails: [] };
  await press("Try again");
  expect(page()).not.toContain("Try again");
  expect(page()).not.toContain("Your refunds");
});
