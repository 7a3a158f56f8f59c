/*
 * Tests of the grocery help center and its detail page, run against prepared server replies.
 * `openCenter` shows the center with one shared list of options, and each case swaps only the
 * reply for the order, which decides whether a complaint can begin. The spies on alerts and links
 * are shared by the whole module, so they are cleared before each test to keep their call counts
 * apart.
 */
import { screen } from "@testing-library/react";
import { Alert, Linking } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
import { Refused, type Reply } from "../../../shell/testing/fakeServer";
import { press, showScreen } from "../../../shell/testing/showScreen";
import { EventEmitter } from "../../../src/links/EventEmitter";
import GroceryHelpCenterScreen from "./GroceryHelpCenterScreen";
import GroceryHelpDetailScreen from "./GroceryHelpDetailScreen";

const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
const openLink = vi.spyOn(EventEmitter, "handleDeepLink").mockImplementation(() => undefined);
const openURL = vi.spyOn(Linking, "openURL").mockResolvedValue(undefined as never);
// `mockClear` forgets the recorded calls but keeps the mocked implementations, so an alert or link
// still does nothing real in the next test.
beforeEach(() => {
  for (const spy of [alert, openLink, openURL]) spy.mockClear();
});

const content = { title: "Late?", bodyText: "<p>One</p><p>Two</p>", buttons: [] };
/**
 * Each option is a case of its own. "Both" has content and an action, and the content wins; "Go"
 * has an empty content object, which does not count as a page, so its action is followed.
 */
const options = [
  { text: "Both", action: "exit", content },
  { text: "Complain", action: "report_an_issue" },
  { text: "Neither" },
  { text: "Go", action: "order_details", content: {} },
  { text: "Odd", action: "dance" },
  { text: "Back", action: "order_details" },
  { text: "Leave", action: "exit" },
  { text: "Call", action: "call_cs" },
];
/**
 * The order number holds a slash on purpose. The replies are keyed by its encoded form, `..%2FD1`,
 * so the number has to stay one segment of the path.
 */
const openCenter = (complaints: Reply) =>
  showScreen(
    GroceryHelpCenterScreen,
    { orderNr: "../D1" },
    {
      marketplace: "daily",
      answers: { "help-center/..%2FD1": { title: "Help", options }, "order/..%2FD1": complaints },
    },
  );

test("an option opens its page, does what it says, or nothing", async () => {
  const { navigator, phone } = await openCenter({});
  await press("Both");
  expect(navigator.push).toHaveBeenCalledWith(
    expect.objectContaining({ passProps: { content, orderNr: "../D1", headerTitle: "Help" } }),
  );
  // No action, an unknown action and `call_cs` all have to leave the customer where they are.
  for (const name of ["Neither", "Odd", "Call"]) await press(name);
  for (const spy of [openLink, openURL, navigator.dismissModal]) expect(spy).not.toHaveBeenCalled();
  await press("Back");
  await press("Go");
  // One dismissal comes from "Back" and one from "Go".
  expect(navigator.dismissModal).toHaveBeenCalledTimes(2);
  await press("Leave");
  expect(phone.navigation.dismissAllModals).toHaveBeenCalledOnce();
  expect(openLink).toHaveBeenCalledWith({ link: "/", payload: "inAppDeepLink" });
});

// An empty list of orders still opens the first step; a reply without a list is treated like a
// refusal and ends in an alert.
test.each<[string, Reply, boolean]>([
  ["items", { complainableOrders: [{ orderItems: [{ sku: "A" }] }], complaintReasons: [] }, true],
  ["no orders", { complainableOrders: [] }, true],
  ["no list", {}, false],
  ["a refusal", new Refused("No"), false],
])("a complaint begins with %s: %s", async (_, complaints, isOpened) => {
  const { navigator, server } = await openCenter(complaints);
  await press("Complain");
  expect(navigator.showModal).toHaveBeenCalledTimes(isOpened ? 1 : 0);
  expect(alert).toHaveBeenCalledTimes(isOpened ? 0 : 1);
  if (isOpened) return;
  await press("Try again");
  // The center's own content is asked for once on opening and once more by "Try again".
  expect(server.asked.filter((path) => path.includes("help-center"))).toHaveLength(2);
});

// With three buttons only the first is shown, while one or two are shown in full.
test.each<[number, string[]]>([
  [0, []],
  [1, ["A"]],
  [2, ["A", "B"]],
  [3, ["A"]],
])("a page with %s buttons shows %s, and keeps its text where a complaint fails", async (count, shown) => {
  const buttons = ["A", "B", "C"].slice(0, count).map((text) => ({ text, action: "report_an_issue" }));
  const props = { content: { ...content, buttons }, orderNr: "D1", headerTitle: "Help" };
  await showScreen(GroceryHelpDetailScreen, props, {
    marketplace: "daily",
    answers: { "order/D1": new Refused("Down", 500) },
  });
  const names = ["A", "B", "C"].filter((name) => screen.queryByRole("button", { name }));
  expect(names).toEqual(shown);
  if (count > 0) await press("A");
  // A failed complaint raises one alert; with no buttons nothing is pressed, so `Math.min(1, 0)`
  // expects none.
  expect(alert).toHaveBeenCalledTimes(Math.min(1, count));
  expect(screen.getByText("Late?")).toBeDefined();
});
