/*
 * Checks the address form through its whole screen, with a fake server, navigator and platform.
 * The first test covers the values a new address starts with; the others cover what happens after
 * a save, both while the form is still open and after it has been closed.
 */
import { render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer, later } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../account/CustomerActions";
import { configureStore } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { SettingsActions } from "../../marketplace/settings";
import { appStore } from "../../store/appStore";
import { AddressFormScreen } from "./AddressFormScreen";

test("a new address starts with what is known of its customer", () => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
  fakeServer({});
  const store = configureStore();
  appStore.set(store);
  store.dispatch(
    SettingsActions.getSettingsSuccess({
      country: { code: "AE", dial_code: "+971", phone_area_code: ["50"] },
    }),
  );
  const layla = { firstName: "Layla", lastName: "Haddad", primaryPhoneNumber: "+971-50-2345678" };
  // The screen below gets nothing but a position, so the values found in its inputs can only come
  // from this customer.
  store.dispatch(CustomerActions.signInSuccess({ id: "C7", email: "layla@mail.example", ...layla }));
  render(
    <Provider store={store}>
      <AddressFormScreen componentId="form" navigator={fakeNavigator()} address={{ lat: 1, lng: 1 }} />
    </Provider>,
  );
  // The number field holds just "2345678" of "+971-50-2345678"; the codes in front aren't part of
  // that input.
  for (const [name, value] of Object.entries({ "First name": "Layla", "Phone number": "2345678" })) {
    expect(screen.getByLabelText<HTMLInputElement>(name).value).toBe(value);
  }
});

/**
 * Without an id, so saving creates it. The required fields are filled, or the form's checks would
 * stop the save before it reached the server.
 */
const address = {
  ...{ firstName: "Layla", lastName: "Haddad", phone: "+971-50-2345678", streetAddress: "Villa 12" },
  ...{ lat: 1, lng: 1, type: "latlng" },
};

// What `dismissModal` resolves with decides: the name of a closed sheet means no pop, undefined
// means one pop to the tab's first screen.
test.each([
  ["a sheet", "AddressMapScreen", 0],
  ["a tab", undefined, 1],
])("a saved address closes the form in %s", async (_, sheet, pops) => {
  const navigator = fakeNavigator();
  navigator.dismissModal.mockResolvedValue(sheet);
  const { server } = await showScreen(
    AddressFormScreen,
    { address },
    { navigator, marketplace: "rerududire", answers: { "": { data: [{ id: 1 }], idCreated: 1 } } },
  );
  await press("Save address");
  // Counting only the posts leaves out any loading that follows the save.
  expect(server.asked.filter((call) => call.startsWith("post"))).toHaveLength(1);
  expect(navigator.dismissModal).toHaveBeenCalledOnce();
  expect(navigator.popToRoot).toHaveBeenCalledTimes(pops);
});

test("who has closed the form while it was saved isn't led on", async () => {
  // The reply is held back so that the unmount falls between the request and its answer.
  const saved = later();
  const [onCreateAddress, onCreateUnseen] = [vi.fn(), vi.fn()];
  const { navigator, unmount } = await showScreen(
    AddressFormScreen,
    { address, onCreateAddress, onCreateUnseen },
    { marketplace: "rerududire", answers: { "": saved.reply } },
  );
  await press("Save address");
  unmount();
  saved.answer({ data: [{ id: 1 }], idCreated: 1 });
  await settle();
  // The new address is still reported, but to the other callback, and the navigator is left alone.
  expect(onCreateUnseen).toHaveBeenCalledExactlyOnceWith([expect.objectContaining({ id: 1 })], 1);
  expect(onCreateAddress).not.toHaveBeenCalled();
  expect(navigator.popToRoot).not.toHaveBeenCalled();
});
