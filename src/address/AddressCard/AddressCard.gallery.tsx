/*
 * Shows the address card in four states, drawn from one home address of which two of them override
 * some fields.
 */
import type { Story } from "../../kit/gallery";
import { galleryNavigator } from "../../kit/galleryNavigator";
import { AddressActions } from "../AddressActions";
import { AddressCard, type AddressCardProps } from "./AddressCard";

const home = {
  id: 1,
  type: "latlng",
  label: "HOME",
  firstName: "Layla",
  lastName: "Haddad",
  streetAddress: "Villa 12, Palm Street",
  area: "Dubai Marina",
  city: { name: "Dubai" },
  phone: "+971-50-2345678",
  isPhoneVerified: true,
  defaultShipping: true,
};
/**
 * A state's props are spread last, so they replace the defaults, the address included.
 */
const card = (props: Partial<AddressCardProps>) => (
  <AddressCard address={home} navigator={galleryNavigator()} addressActions={AddressActions} {...props} />
);
/**
 * The card draws a radio row as soon as `onSelectAddress` is there, so an empty handler is enough.
 */
const choice = { isSelectable: true, onSelectAddress: () => undefined };

export default {
  title: "AddressCard",
  states: [
    { name: "In the address book", render: () => card({}) },
    { name: "Chosen", render: () => card({ ...choice, isSelected: true }) },
    {
      name: "A gift that no trade-in is fetched from",
      // `isSelectable: false` has to follow the spread, which sets it to true. Without a label the
      // title comes from the type.
      render: () =>
        card({
          ...choice,
          isSelectable: false,
          notAvailableForTradeIn: true,
          address: { ...home, type: "gift", label: undefined, recipientName: "Omar", defaultShipping: false },
        }),
    },
    {
      name: "A locker, with a phone to verify",
      // The verify button needs `requiresPhoneVerification` and an `isPhoneVerified` of exactly
      // false, which the home address has as true.
      render: () =>
        card({
          address: {
            ...home,
            type: "collection",
            collectionType: "locker",
            label: undefined,
            streetAddress: "Deira",
            area: "Deira",
            requiresPhoneVerification: true,
            isPhoneVerified: false,
            defaultShipping: false,
          },
        }),
    },
  ],
} satisfies Story;
