/*
 * Renders the two views of an order's address, the card and the block, and compares their text for
 * the same data. A second test follows the phone verification from the button to the modal and
 * back. Both build on one complete address and override single fields.
 */
import { act, screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { press, show } from "../../shell/testing/showScreen";
import { OrderAddress } from "./OrderAddress";
import { ShippingAddress, type ShownAddress } from "./ShippingAddress";

const home: ShownAddress = {
  label: "HOME",
  firstName: "Layla",
  lastName: "Haddad",
  streetAddress: "Villa 7, Palm Street",
  area: "Dubai Marina",
  city: { name: "Dubai" },
  phone: "+971-50-2345678",
};

test.each<[string, ShownAddress, string, string]>([
  ["as the address book has it", home, "Villa 7, Palm Street, Dubai Marina, Dubai", "Layla Haddad"],
  [
    "with texts of the server's",
    { ...home, address: "Villa 7", name: "Layla" },
    "HomeVilla 7\u202D",
    "Layla",
  ],
  [
    "of a collection point, whose street is its area",
    { ...home, streetAddress: "Deira", area: "Deira", collectionPointCode: "c", collectionType: "locker" },
    "LockerDeira, Dubai",
    "Layla Haddad",
  ],
])("an order's address %s", async (_, shippingAddress, place, name) => {
  const card = await show(<ShippingAddress shippingAddress={shippingAddress} />);
  expect(card.container.textContent).toContain(place);
  card.unmount();
  const block = await show(<OrderAddress shippingAddress={shippingAddress} navigator={fakeNavigator()} />);
  // The block shows the name directly before the place and has no label there, so the label is cut
  // off first: "LockerDeira, Dubai" is looked for as "Layla HaddadDeira, Dubai".
  expect(block.container.textContent).toContain(name + place.replace(/^(Home|Locker)/, ""));
});

test("a number that was verified from an order's address counts as verified there", async () => {
  const navigator = fakeNavigator();
  // `isPhoneVerified` stays false throughout, so a vanished button can only come from what the
  // component remembers.
  const address = (phone = home.phone) => (
    <OrderAddress shippingAddress={{ ...home, phone, isPhoneVerified: false }} navigator={navigator} />
  );
  const { rerender } = await show(address());
  await press("Verify phone");
  const [request] = navigator.showModal.mock.lastCall ?? [];
  const { passProps } = request as { passProps: { onVerify: (phone?: string) => void } };
  // Plays the part of the modal reporting success; `act` lets the state change render before the
  // next check.
  act(() => passProps.onVerify(home.phone));
  expect(screen.queryByRole("button", { name: "Verify phone" })).toBeNull();
  // The verification belongs to the number, not to the address: another number brings the button
  // back.
  rerender(address("+971-55-1112223"));
  expect(screen.getByRole("button", { name: "Verify phone" })).toBeTruthy();
});
