import { expect, test } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { press, show } from "../../../shell/testing/showScreen";
import { SettingsActions } from "../../marketplace/settings";
import { StoreNav } from ".";

test("a store has its logo, and an address that others can open", async () => {
  const storeInfo = { storeUrl: "/store/noor", settings: { name: "Noor", logo: "brand/noor" } };
  const { container, phone } = await show(<StoreNav storeInfo={storeInfo} navigator={fakeNavigator()} />, {
    actions: [SettingsActions.getSettingsSuccess({ cdn: { "cms-v1": `https://cdn.example/\${path}` } })],
  });
  expect(container.querySelector("img[src*='brand/noor']")).not.toBeNull();
  await press("Share");
  expect(phone.sharing.open.mock.lastCall?.[0]).toMatchObject({
    title: "Noor",
    url: "https://www.zarn.example/en-ae/store/noor",
  });
});
