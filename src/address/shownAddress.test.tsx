import { expect, test } from "vitest";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { show } from "../../shell/testing/showScreen";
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
  expect(block.container.textContent).toContain(name + place.replace(/^(Home|Locker)/, ""));
});
