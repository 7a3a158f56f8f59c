/*
 * Sample states of OrderAddress for the gallery, which between them bring out its optional rows:
 * the change button, the verify link, the gift's recipient, the collection point and the delivery
 * warning.
 */
import type { Story } from "../../kit/gallery";
import { galleryNavigator } from "../../kit/galleryNavigator";
import { OrderAddress } from "./OrderAddress";

/**
 * Says nothing of isPhoneVerified, since each state that spreads it sets its own.
 */
const home = {
  label: "HOME",
  name: "Layla Haddad",
  address: "Villa 12, Palm Street, Dubai Marina, Dubai",
  phone: "+971-50-2345678",
};

export default {
  title: "OrderAddress",
  states: [
    {
      name: "To be changed, with a phone to verify",
      // The link needs exactly false; without the field there would be neither link nor mark.
      render: () => (
        <OrderAddress
          navigator={galleryNavigator()}
          title="Delivery address"
          shippingAddress={{ ...home, isPhoneVerified: false }}
          onEditAddress={() => undefined}
          editAddressTitle="Update"
        />
      ),
    },
    {
      name: "A gift",
      // Has neither title nor edit handler, so the title row is left out.
      render: () => (
        <OrderAddress
          navigator={galleryNavigator()}
          shippingAddress={{
            ...home,
            type: "gift",
            isPhoneVerified: true,
            recipientName: "Omar",
            recipientPhone: "+971-55-1112223",
          }}
        />
      ),
    },
    {
      name: "A locker, with a warning",
      // Without label, name and phone their rows drop out.
      render: () => (
        <OrderAddress
          navigator={galleryNavigator()}
          shippingAddress={{
            address: "Deira, Dubai",
            collectionPointCode: "AE-1",
            collectionType: "locker",
            deliveryWarning: { title: "Bring your order number." },
          }}
        />
      ),
    },
  ],
} satisfies Story;
