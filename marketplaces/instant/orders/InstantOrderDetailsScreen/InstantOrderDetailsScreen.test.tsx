/*
 * Tests the order's page against a fake server, from polling and returns to the texts it shows for
 * incomplete data. `open` mounts the screen with one reply for the order, and a test can put
 * another in `server.replives` before the next question. Time is faked throughout, so `settle`
 * decides when a poll falls due.
 */
import { act, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { bringToForeground, sendToBackground } from "../../../../shell/react-native/AppState";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { later, Refused, type Reply } from "../../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import type { InstantOrderDetailsData } from "../InstantOrderDetailsData";
import { InstantReturnItemDetailsScreen } from "../InstantReturnItemDetailsScreen/InstantReturnItemDetailsScreen";
import { InstantOrderDetailsScreen } from "./InstantOrderDetailsScreen";

/**
 * Both spies do nothing but keep their calls, which the hook below clears before each test.
 */
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
beforeEach(() => {
  vi.useFakeTimers();
  track.mockClear();
  alert.mockClear();
});
// The screens are shown in the instant marketplace, and the choice is a static field that would
// otherwise outlast the test.
afterEach(() => {
  vi.useRealTimers();
  Marketplace._selectedMarketplace = "zarn";
});

/**
 * `props` come after the order's number, so a test can add a return to open or replace the number
 * itself.
 */
async function open(reply: Reply, props = {}) {
  const shown = await showScreen(
    InstantOrderDetailsScreen,
    { orderNr: "Q1", ...props },
    { marketplace: "zarninstant", answers: { "order/get": reply } },
  );
  // Counts the questions put to the server so far, the first one on opening included.
  const count = () => shown.server.asked.filter((one) => one.endsWith("order/get")).length;
  return { ...shown, count };
}
const page = () => document.body.textContent ?? "";

const moving: InstantOrderDetailsData = { status: "Packing", shouldStillPoll: true };

test("an order is asked about at the server's pace, also beneath other pages, but not behind other apps", async () => {
  // The order doesn't name a pace, so the screen uses its own: by 4100 ms the second question has
  // gone out, although another page lies on top.
  const { count, server, navigator, unmount } = await open(moving);
  act(() => navigator.disappear());
  await settle(4100);
  expect(count()).toBe(2);
  // The third question falls due at the old pace and brings the new one of 10 seconds, so the 9000
  // ms after it pass without a fourth.
  server.replies["order/get"] = { ...moving, pollFreqMs: 10_000 };
  await settle(4100);
  await settle(9000);
  expect(count()).toBe(3);
  // A minute behind other apps would be room for six questions, and none is asked.
  act(sendToBackground);
  await settle(60_000);
  expect(count()).toBe(3);
  server.replies["order/get"] = { status: "Delivered" };
  // Coming back asks at once, without waiting for the timer. The answer no longer has
  // `shouldStillPoll`, so the next minute stays quiet.
  await act(async () => bringToForeground());
  await settle(60_000);
  expect(count()).toBe(4);
  // It may have been rated or returned elsewhere.
  act(sendToBackground);
  await act(async () => bringToForeground());
  expect(count()).toBe(5);
  // Once unmounted, the screen must no longer listen to the app's state, or this return would make
  // a sixth question.
  unmount();
  act(sendToBackground);
  act(bringToForeground);
  expect(count()).toBe(5);
});

const returned = { returnRequests: [{ returnNr: "R1", sku: "t", title: "Tea" }] };
// The number arrives as text in the props but may be a number in the order, so 41 has to match
// "41".
test.each<unknown>(["R1", 41])(
  "who comes for the return %j sees it, also after a failure",
  async (returnNr) => {
    // The first answer fails, so the wish to see the return has to survive until the order is
    // there.
    const { server, navigator } = await open(new Refused("Down", 500), { returnNr: String(returnNr) });
    expect(page()).toContain("Down");
    const item = { returnNr, sku: "t", title: "Tea" };
    server.replies["order/get"] = { returnRequests: [item], shouldStillPoll: true };
    await press("Try again");
    // Long enough for further polls, each bringing the same return again; the sheet and the page's
    // report may still come only once.
    await settle(10_000);
    expect(navigator.showOverlay).toHaveBeenCalledExactlyOnceWith({
      screen: "zarn.InstantReturnItemDetailsScreen",
      passProps: { orderNr: "Q1", item, parentNavigator: navigator },
    });
    expect(track).toHaveBeenCalledExactlyOnceWith("page_order_details");
  },
);

test("a return doesn't open over what a link has opened before the order came", async () => {
  // Holds the answer back, so that the page can be covered before the order comes.
  const order = later();
  const { navigator } = await open(order.reply, { returnNr: "R1" });
  navigator.disappear();
  order.answer(returned);
  await settle();
  expect(navigator.showOverlay).not.toHaveBeenCalled();
  // The sheet is put off and not dropped: it opens as soon as the page is in sight again.
  navigator.appear();
  expect(navigator.showOverlay).toHaveBeenCalledOnce();
});

test("a return that the order doesn't know is told, and the order stays", async () => {
  // The order holds only R1, so R7 finds nothing.
  await open({ ...returned, status: "Delivered" }, { returnNr: "R7" });
  expect(alert).toHaveBeenCalledOnce();
  expect(page()).toContain("Delivered");
});

// Each row gives an order, some words and whether the page must contain them. The `as never` casts
// let in values of another type than declared, such as a total of "1,250.50", which must be shown
// and not break the page. "202" would be the start of a year, so its absence shows that no date
// was made up.
test.each<[string, InstantOrderDetailsData | null | "", string, boolean]>([
  ["nothing", null, "Order", true],
  ["no date", { orderTotal: 5 }, "202", false],
  ["a total in a text", { orderTotal: "1,250.50" as never }, "1,250.50", true],
  [
    "amounts in texts",
    { orderWalletCaptured: "-5.00" as never, orderPaymentAmount: "1,250.50" as never },
    "Credits",
    true,
  ],
  ["a card's digits in a number", { creditCardType: "VISA", creditCardMask: 4242 as never }, "4242", true],
  ["an invoice and no products", { isInvoiceReady: true }, "See the invoice", true],
  ["no invoice", {}, "See the invoice", false],
  ["no returns", { returnRequests: [] }, "Returns", false],
  ["no refund", { refundInfoText: "" }, "refund", false],
  ["a brand", { itemSections: [{ items: [{ sku: "t", brand: "Ahmad", title: "Tea" }] }] }, "Ahmad Tea", true],
  [
    "what was chosen of a product without a choice",
    { itemSections: [{ items: [{ sku: "t", customizationSubtitle: "Hot" }] }] },
    "Hot",
    false,
  ],
  ["pages of help", { helpMode: "cs_workflow" }, "Chat with us", false],
  ["a chat", { helpMode: "direct_chat" }, "Need help? Chat with us", true],
  ["no word on help", {}, "Need help? Chat with us", true],
])("an order with %s", async (_, order, words, isShown) => {
  await open(order);
  expect(page().includes(words)).toBe(isShown);
});

test("a return has a button of its own beside its product's press", async () => {
  const { navigator } = await open(returned);
  await press("See the return");
  expect(track).toHaveBeenLastCalledWith("view_return", { rId: "R1" });
  expect(navigator.showOverlay).toHaveBeenCalledOnce();
  // A press so soon after it would count as a second finger.
  await settle(600);
  await press(/Tea/);
  expect(navigator.showOverlay).toHaveBeenLastCalledWith(
    expect.objectContaining({ screen: "zarn.InstantProductDetailsScreen" }),
  );
});

test("a return leads to its credit note, also where nothing is said of one", async () => {
  // Stands for the page beneath the sheet: the credit note is pushed there, not on the sheet's own
  // navigator.
  const navigator = fakeNavigator();
  const item = { returnNr: "R1", sku: "t", title: "Tea" };
  const props = { orderNr: "Q1", item, parentNavigator: navigator };
  await showScreen(InstantReturnItemDetailsScreen, props, { marketplace: "zarninstant" });
  await press("Credit note");
  await settle(1000);
  expect(navigator.push).toHaveBeenCalledWith(expect.objectContaining({ screen: "zarn.PDFViewerScreen" }));
});

test("the sheet of what is missing says why, and tells each choice", async () => {
  // The second section has no tooltip and so gets no button, which leaves exactly one to press.
  // The first section's products and tooltip go to the sheet unchanged.
  const items = [{ sku: "t", itemCode: "t1", title: "Tea", customizationSubtitle: "Hot" }];
  const toolTip = { title: "Sold out" };
  const { navigator } = await open({
    itemSections: [{ title: "Missing", items, toolTip }, { title: "Here" }],
  });
  expect(screen.getAllByRole("button", { name: "How it works" })).toHaveLength(1);
  await press("How it works");
  expect(navigator.showOverlay).toHaveBeenCalledExactlyOnceWith({
    screen: "zarn.InstantCancelledItemsScreen",
    passProps: { cancelledItems: items, toolTip },
  });
});
