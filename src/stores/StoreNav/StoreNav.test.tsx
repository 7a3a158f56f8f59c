/*
 * Checks the store header through the whole screen harness: its logo, its shared address, and when
 * following a store makes the pages load again. The last needs a fixed order: press, sign in,
 * perhaps leave, and only then the server's answer.
 */
import { act } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { later } from "../../../shell/testing/fakeServer";
import { press, show } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../account/CustomerActions";
import { EventEmitter } from "../../links/EventEmitter";
import { SettingsActions } from "../../marketplace/settings";
import { StoreNav } from ".";

test("a store has its logo, and an address that others can open", async () => {
  const storeInfo = { storeUrl: "/store/noor", settings: { name: "Noor", logo: "brand/noor" } };
  // The backslash keeps ${path} as literal text in the address, for the image key to be filled in
  // later.
  const { container, phone } = await show(<StoreNav storeInfo={storeInfo} navigator={fakeNavigator()} />, {
    actions: [SettingsActions.getSettingsSuccess({ cdn: { "cms-v1": `https://cdn.example/\${path}` } })],
  });
  expect(container.querySelector("img[src*='brand/noor']")).not.toBeNull();
  await press("Share");
  // The shared address is the production base, the locale and storeUrl joined together.
  expect(phone.sharing.open.mock.lastCall?.[0]).toMatchObject({
    title: "Noor",
    url: "https://www.zarn.example/en-ae/store/noor",
  });
});

test.each([
  [1, "a guest's sign-in has replaced the page", false, true],
  [0, "a guest is still on the page", false, false],
  [0, "a customer has left the page", true, true],
])(
  "pages load again %i times where %s before a store is followed",
  async (reloads, _, isCustomer, isGone) => {
    // Held back, so that the page can go while the request is still under way.
    const answer = later();
    const navigator = fakeNavigator();
    const reload = vi.fn();
    const subscription = EventEmitter.onCatalogReload(reload);
    const storeInfo = { storeCode: "noor", settings: { name: "Noor" } };
    const { unmount } = await show(<StoreNav storeInfo={storeInfo} navigator={navigator} />, {
      answers: { "following/create": answer.reply },
      actions: [isCustomer ? CustomerActions.signInSuccess({ id: 1 }) : CustomerActions.signOutSuccess()],
    });
    await press("Follow");
    // Without a modal the request is undefined, and the call below does nothing.
    const [request] = navigator.showModal.mock.lastCall ?? [];
    await act(async () =>
      (request as { passProps: { onSuccess: () => void } } | undefined)?.passProps.onSuccess(),
    );
    // Has to come before the answer, since follow asks whether it is still here just after it.
    if (isGone) unmount();
    await act(async () => answer.answer({}));
    expect(reload).toHaveBeenCalledTimes(reloads);
    // Otherwise this row's listener would go on hearing the reloads of later rows.
    subscription.remove();
  },
);
