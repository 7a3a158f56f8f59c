import { expect, test } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { QuickCartScreen } from "./QuickCartScreen";

test("the sheet makes way for the choice of a plan, and comes back with the page", async () => {
  const page = fakeNavigator();
  const options = [{ sku: "p", offer_code: "p", title: "2 years", price: 99 }];
  const product = { attachments: { a: [{ code: "care", name: "Care", options }] } };
  const props = { title: "Phone", offerCode: "a", quantity: 1, product } as never;
  const { navigator } = await showScreen(QuickCartScreen, {
    ...(props as object),
    parentNavigator: page,
  } as never);
  await press(/plan/i);
  await settle(400);
  expect(navigator.dismissOverlay).toHaveBeenCalledOnce();
  expect(page.showModal.mock.lastCall?.[0]).toMatchObject({ screen: "zarn.DigitalAttachScreen" });
  page.disappear();
  expect(page.showOverlay).not.toHaveBeenCalled();
  for (const _time of [1, 2]) page.appear();
  expect(page.showOverlay.mock.calls).toMatchObject([
    [{ screen: "zarn.QuickCartScreen", passProps: { offerCode: "a", parentNavigator: page } }],
  ]);
});
