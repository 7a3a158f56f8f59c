/*
 * Tests messages, sheets, the button and the tags as a customer meets them. A message isn't drawn
 * by the fake navigator: the tests take the request it was given and show `HTOverlayScreen` with
 * those props. The selected marketplace is a static field that outlives a test, so tests whose
 * outcome hangs on it set it before they speak.
 */
import { fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { pressBack } from "../../../shell/react-native/backHandler";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { press, settle, show, showScreen } from "../../../shell/testing/showScreen";
import { Marketplace } from "../../../src/marketplace/Marketplace";
import { isTelling, tellFailure } from "../tellFailure";
import { HTButton } from "./HTButton";
import HTOverlayScreen, { type HTOverlayScreenProps } from "./HTOverlayScreen";
import { HTTag, type HTTagProps } from "./HTTag";
import { showFeedBack } from "./showFeedBack";

/** Says it, and opens what the navigator was asked to. */
async function say(
  ...[msg, ...rest]: Parameters<typeof showFeedBack> extends [unknown, ...infer R] ? R : never
) {
  // Set before the message, which would otherwise be dropped without reaching the navigator.
  Marketplace._selectedMarketplace = "rerududire";
  const navigator = fakeNavigator();
  showFeedBack(navigator, msg, ...rest);
  // This call clears away an older overlay. Closing the sheet itself is counted on the navigator
  // that `showScreen` returns.
  expect(navigator.dismissOverlay).toHaveBeenCalledOnce();
  const [request] = navigator.showOverlay.mock.calls[0] as [{ passProps: HTOverlayScreenProps }];
  return showScreen(HTOverlayScreen, request.passProps, { marketplace: "rerududire" });
}

test("a message with nothing but an OK closes, and then tells its caller", async () => {
  const onDismiss = vi.fn();
  // In order: text, title, action, label and `onDismiss`. Without an action or a label, the button
  // still says OK.
  const { navigator } = await say("Closed today", "", undefined, "", onDismiss);
  screen.getByText("Closed today");
  await press("OK");
  // Gives the closing time to finish before its effects are counted.
  await settle(400);
  expect(navigator.dismissOverlay).toHaveBeenCalledOnce();
  expect(onDismiss).toHaveBeenCalledOnce();
});

test("a refusal is told again once its sheet has gone, also where a link has taken it away", async () => {
  const navigator = fakeNavigator();
  const refusal = { response: { data: { error: "Not today" } } };
  Marketplace._selectedMarketplace = "food";
  tellFailure(navigator, refusal);
  // Nothing was told in the other marketplace, so nothing may be remembered as being told; the
  // next refusal would be swallowed otherwise.
  expect(isTelling(navigator)).toBe(false);
  Marketplace._selectedMarketplace = "rerududire";
  tellFailure(navigator, refusal);
  const [request] = navigator.showOverlay.mock.calls[0] as [{ passProps: HTOverlayScreenProps }];
  const sheet = await showScreen(HTOverlayScreen, request.passProps, { marketplace: "rerududire" });
  // The same refusal while its sheet stands: the count stays at one.
  tellFailure(navigator, refusal);
  expect(navigator.showOverlay).toHaveBeenCalledOnce();
  // Removes the sheet without a press on its button, as a link does. The next refusal must then
  // bring the count to two.
  sheet.unmount();
  tellFailure(navigator, refusal);
  expect(navigator.showOverlay).toHaveBeenCalledTimes(2);
});

test("a sheet that closes by itself can't be closed before", async () => {
  const props = { hideCloseButton: true, renderContent: () => null };
  const { navigator } = await showScreen(HTOverlayScreen, props, { marketplace: "rerududire" });
  expect(screen.queryByRole("button", { name: "Close" })).toBeNull();
  pressBack();
  // Waits as long as a normal closing gets in these tests, so that a late one would be noticed
  // too.
  await settle(400);
  expect(navigator.dismissOverlay).not.toHaveBeenCalled();
});

test("a question runs the answer that was given", async () => {
  const [retry, cancel] = [vi.fn(), vi.fn()];
  await say("", "Not paid", retry, "Retry", undefined, "Cancel", cancel);
  await press("Cancel");
  // The first answer never ran and the second ran once.
  expect([retry.mock.calls.length, cancel.mock.calls.length]).toEqual([0, 1]);
});

test("nothing is said in another marketplace, or without a screen", () => {
  const navigator = fakeNavigator();
  Marketplace._selectedMarketplace = "food";
  showFeedBack(navigator, "Late news");
  Marketplace._selectedMarketplace = "rerududire";
  // The navigator is missing here, so this call only has to return without throwing. The
  // expectations below concern the first call, which mustn't even clear away an overlay that is
  // already open.
  showFeedBack(undefined, "Late news");
  expect(navigator.dismissOverlay).not.toHaveBeenCalled();
  expect(navigator.showOverlay).not.toHaveBeenCalled();
});

test("a button is pressed while it is busy, but not while it is disabled", async () => {
  const onPress = vi.fn();
  const { rerender } = await show(<HTButton title="Add" isLoading onPress={onPress} />);
  fireEvent.click(screen.getByRole("button"));
  expect(onPress).toHaveBeenCalledOnce();
  rerender(<HTButton title="Add" disabled onPress={onPress} />);
  fireEvent.click(screen.getByRole("button"));
  // Both presses count on one mock, so "once" here means that the disabled button added nothing.
  expect(onPress).toHaveBeenCalledOnce();
});

// Each row gives the props and the whole text they draw. "discount" has a component but no place
// in the table, and "constructor" must not find an inherited member. Free delivery ignores `text`,
// `mini` leaves only the icon, and a review without a status falls back to choosing.
test.each<[HTTagProps, string]>([
  [{ type: "discount", text: "40" }, ""],
  [{ type: "constructor", text: "40" }, ""],
  [{ text: "40" }, ""],
  [{ type: "free-delivery", text: "40" }, "Free delivery"],
  [{ type: "limit-tag", text: "5" }, "Limit: 5"],
  [{ type: "order-status", status: "canceled" }, "Cancelled"],
  [{ type: "order-status", status: "canceled", mini: true }, ""],
  [{ type: "review-order-status", reviewStatus: "approveQty" }, "Approve the new quantity"],
  [{ type: "review-order-status" }, "Choose a replacement"],
])("the tag %o says '%s'", async (props, text) => {
  const { container } = await show(<HTTag {...props} />);
  expect(container.textContent).toBe(text);
});
