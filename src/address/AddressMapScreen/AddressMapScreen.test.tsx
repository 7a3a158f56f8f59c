/*
 * Runs the map and the address form together against a fake server, for a customer who returns to
 * the map while the first save is under way. Every row picks a place, saves, goes back, picks
 * again and saves again. The first answer is held back, so that a row can let it in before or
 * after the first form is gone. The request methods, the callbacks and the catalog reloads then
 * show whether the second save changed the first address or added another.
 */
import { fireEvent, screen } from "@testing-library/react";
import { expect, onTestFinished, test, vi } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { later } from "../../../shell/testing/fakeServer";
import { press, settle, show } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../account/CustomerActions";
import { EventEmitter } from "../../links/EventEmitter";
import { AddressFormScreen, type AddressFormScreenProps } from "../AddressFormScreen/AddressFormScreen";
import type { MapProps } from "../Map";
import { AddressMapScreen } from "./AddressMapScreen";

const place = { lat: 1, lng: 1 };
const point = { ...place, type: "collection", collectionPointCode: "P1", collectionType: "locker" };
// Two buttons take the place of the map. The point behind "Locker" has no id, so the screen treats
// it as new and goes on to the form instead of choosing an existing entry.
vi.mock("../Map", () => ({
  Map: ({ onConfirmLatLng, onConfirmCollectionPoint }: MapProps) => (
    <>
      <button type="button" aria-label="Home" onClick={() => onConfirmLatLng?.(place)} />
      <button type="button" aria-label="Locker" onClick={() => onConfirmCollectionPoint?.(point, [])} />
    </>
  ),
}));

const home = { id: 1, type: "latlng" };
const locker = { id: 2, type: "collection" };

// After the title a row holds the button for the second pick, whether the first answer arrives
// while the form is still there, the expected request methods, and the expected calls of
// `onCreateAddress` as book size and id.
test.each([
  ["changes that address", "Home", false, ["post", "put"], [[1, 1]]],
  [
    "changes it where the form was just closing",
    "Home",
    true,
    ["post", "put"],
    [
      [1, 1],
      [1, 1],
    ],
  ],
  ["adds a collection point, which it can't turn into", "Locker", false, ["post", "post"], [[2, 2]]],
])("who goes back to the map while an address is saved, and saves again, %s", async (...row) => {
  const [, pick, isClosing, calls, told] = row;
  const reload = vi.fn();
  const subscription = EventEmitter.onCatalogReload(reload);
  onTestFinished(() => subscription.remove());
  const [navigator, onCreateAddress, onCreateUnseen, first] = [fakeNavigator(), vi.fn(), vi.fn(), later()];
  // The map stays mounted while the form comes and goes, as it would beneath it in a stack. Its
  // refs with the draft and the unseen id have to survive for the second save.
  const screens = (form?: AddressFormScreenProps) => (
    <>
      <AddressMapScreen componentId="map" {...{ navigator, onCreateAddress, onCreateUnseen }} />
      {form && <AddressFormScreen {...form} />}
    </>
  );
  const layla = { id: "C7", firstName: "Layla", lastName: "Haddad", primaryPhoneNumber: "+971-50-2345678" };
  const { server, rerender } = await show(screens(), {
    navigator,
    actions: [CustomerActions.signInSuccess(layla)],
    answers: { "customer/addresses": first.reply, "addresses/1": { data: [home], selected: { id: 1 } } },
  });
  // The fake navigator only records a push, so the form is rendered here with the props of the
  // latest one.
  const openForm = async (name: string) => {
    await press(name);
    const [form] = navigator.push.mock.lastCall as unknown as [{ passProps: AddressFormScreenProps }];
    rerender(screens({ ...form.passProps, componentId: "form", navigator }));
  };
  await openForm("Home");
  fireEvent.change(screen.getByLabelText("Street and building"), { target: { value: "Villa 12" } });
  await press("Save address");
  const answer = async () => {
    first.answer({ data: [home], selected: { id: 1 }, idCreated: 1 });
    await settle();
  };
  // Answered now, the first form is still mounted and tells `onCreateAddress`. Answered after the
  // rerender and the second pick, it has been left and tells `onCreateUnseen` instead.
  if (isClosing) await answer();
  rerender(screens());
  await openForm(pick);
  if (!isClosing) await answer();
  expect(onCreateUnseen).toHaveBeenCalledTimes(isClosing ? 0 : 1);

  // Only a second post gets this reply, hence [2, 2] for the locker. A put goes to "addresses/1",
  // whose book has one entry, hence [1, 1].
  server.replies["customer/addresses"] = { data: [home, locker], selected: { id: 1 }, idCreated: 2 };
  await press("Save address");
  const changes = server.asked.filter((call) => /^(post|put) .*\/addresses/.test(call));
  expect(changes.map((call) => call.split(" ")[0])).toEqual(calls);
  expect(onCreateAddress.mock.calls.map(([book, id]) => [book.length, id])).toEqual(told);
  // For the first address, and where it has moved.
  expect(reload).toHaveBeenCalledTimes(pick === "Home" ? 2 : 1);
});
