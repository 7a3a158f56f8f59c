/*
 * Sample states of ShippingAddress for the gallery: with a change button, with a shadow and a
 * warning, and as a borderless collection point.
 */
import type { Story } from "../../kit/gallery";
import { ShippingAddress } from "./ShippingAddress";

/**
 * Does nothing, but must be a function: the change button and the warning row are left out without
 * one.
 */
const press = () => undefined;
const home = {
  label: "HOME",
  address: "Villa 12, Palm Street, Dubai Marina, Dubai",
  phone: "+971-50-2345678",
  isPhoneVerified: true,
};

export default {
  title: "ShippingAddress",
  states: [
    {
      name: "To be changed",
      render: () => <ShippingAddress title="Deliver to" shippingAddress={home} onEditAddress={press} />,
    },
    {
      name: "With a warning and an unverified phone",
      // The spread comes first, so that false replaces the true from home.
      render: () => (
        <ShippingAddress
          showShadow
          shippingAddress={{
            ...home,
            isPhoneVerified: false,
            deliveryWarning: { title: "Large items come a day later." },
          }}
          onDeliveryWarningPress={press}
        />
      ),
    },
    {
      name: "A pick-up point without a border",
      // The collectionPointCode switches the icon and adds the heading for the collectionType.
      render: () => (
        <ShippingAddress
          hideBorder
          shippingAddress={{
            address: "Deira, Dubai",
            collectionPointCode: "AE-1",
            collectionType: "pickup_point",
          }}
        />
      ),
    },
  ],
} satisfies Story;
