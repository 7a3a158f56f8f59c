/*
 * Shows the payment preview in the gallery in three states: a card with credits, a card with
 * instalments, and cash. The two card states share one method code and differ in their brand.
 */
import type { Story } from "../../kit/gallery";
import { PaymentMethodPreview } from "./PaymentMethodPreview";

export default {
  title: "PaymentMethodPreview",
  isWide: true,
  states: [
    {
      name: "A card and credits",
      render: () => (
        <PaymentMethodPreview
          paymentMethodCode="cc_zarnpay"
          cardType="VISA"
          cardMask="411111******4242"
          isZarnCredit
        />
      ),
    },
    {
      name: "In instalments",
      // This mask shows just the last four digits, while the one above also shows the first six.
      render: () => (
        <PaymentMethodPreview
          paymentMethodCode="cc_zarnpay"
          cardType="MASTERCARD"
          cardMask="************9010"
          emi={{ installment: 200 }}
        />
      ),
    },
    { name: "Cash", render: () => <PaymentMethodPreview paymentMethodCode="cod" /> },
  ],
} satisfies Story;
