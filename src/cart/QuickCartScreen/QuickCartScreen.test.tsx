/*
 * Follows the sheet through the choice of a plan: it leaves, the plans open from the page beneath,
 * and a new sheet is shown after that page has gone and come back. The events of the page are
 * fired by hand, so each stage can be checked by itself.
 */
import { act, screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { SnackBarActions } from "../../snackbar/snackBar";
import { QuickCartScreen } from "./QuickCartScreen";

test("the sheet makes way for the choice of a plan, and comes back with the page", async () => {
  const page = fakeNavigator();
  const options = [{ sku: "p", offer_code: "p", title: "2 years", price: 99 }];
  const product = { attachments: { a: [{ code: "care", name: "Care", options }] } };
  const props = { title: "Phone", offerCode: "a", quantity: 1, product } as never;
  const { navigator, store } = await showScreen(QuickCartScreen, {
    ...(props as object),
    parentNavigator: page,
  } as never);
  // What is saved from the products in it is confirmed over it.
  act(() => void store.dispatch(SnackBarActions.show("Saved to Mine")));
  expect(screen.getByText("Saved to Mine")).toBeTruthy();
  await press(/plan/i);
  // The plans open only through `leaveFor`, so the sheet is given time to go first.
  await settle(400);
  expect(navigator.dismissOverlay).toHaveBeenCalledOnce();
  expect(page.showModal.mock.lastCall?.[0]).toMatchObject({ screen: "zarn.DigitalAttachScreen" });
  page.disappear();
  // The disappearance alone must not bring the sheet back.
  expect(page.showOverlay).not.toHaveBeenCalled();
  // The page appears twice, yet one overlay is expected. A listener that failed to remove itself
  // would add a second call, and the arrays would differ in length.
  for (const _time of [1, 2]) page.appear();
  expect(page.showOverlay.mock.calls).toMatchObject([
    [{ screen: "zarn.QuickCartScreen", passProps: { offerCode: "a", parentNavigator: page } }],
  ]);
});
