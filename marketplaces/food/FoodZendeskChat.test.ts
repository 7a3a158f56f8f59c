/*
 * Checks which support department a country and a writing direction lead to, and what a support
 * chat is started with. The second test fills the platform, the texts and the app's store first,
 * because startChat itself is given little more than the order and an extra tag: the name, email
 * and phone that it sends come from the store.
 */
import { Alert } from "react-native";
import { legacy_createStore } from "redux";
import { expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import { rootReducer } from "../../src/app/configureStore";
import { texts } from "../../src/app/texts";
import { I18n } from "../../src/i18n/I18n";
import { appStore } from "../../src/store/appStore";
import { FoodZendeskChat } from "./FoodZendeskChat";

test.each([
  ["AE", false, "English Support"],
  ["AE", true, "Arabic Support"],
  ["SA", false, "Food KSA English Support"],
  ["SA", true, "Food KSA Arabic Support"],
])("in %s, Arabic: %s, the %s answers", (country, isRTL, department) => {
  expect(FoodZendeskChat.getDepartment(country, isRTL)).toBe(department);
});

test("agents learn who asks about which order, once the customer has agreed", () => {
  const phone = fakePlatform();
  providePlatform(phone);
  I18n.configure(...texts);
  const start = legacy_createStore(rootReducer).getState();
  const customer = { ...start.customer, firstName: "Layla", lastName: "Haddad", email: "layla@mail.example" };
  const address = { ...start.address, addresses: [{ phone: "+97150" }] };
  // The reducer returns this one state whatever is dispatched, so the customer and the address
  // stay as they are set here.
  appStore.set(legacy_createStore(() => ({ ...start, customer, address })));
  const ask = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);

  FoodZendeskChat.startChat("F1", undefined, ["is_vip"]);
  expect(phone.zendeskChat.startChat).not.toHaveBeenCalled();
  // The mocked alert shows nothing, so the test presses the last button of the newest alert
  // itself. That press stands for the customer's consent, without which the chat isn't started.
  ask.mock.lastCall?.[2]?.at(-1)?.onPress?.();
  expect(phone.zendeskChat.startChat).toHaveBeenCalledExactlyOnceWith({
    name: "Layla Haddad",
    email: "layla@mail.example",
    phone: "+97150",
    tags: ["en", start.settings.country.code, "is_vip"],
    tagsToRemove: ["ar"],
    department: "English Support",
    initialMessage: "I need help with my order F1",
  });
});
