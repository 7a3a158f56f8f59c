/*
 * Shows the payment section of the checkout in the gallery, with local state in place of the
 * parent that would keep the chosen method and the use of credits. Cards and settings aren't
 * passed in, since the component reads them from the store.
 */
import { useState } from "react";
import type { Story } from "../../kit/gallery";
import { galleryNavigator } from "../../kit/galleryNavigator";
import { PaymentMethods } from "../PaymentMethods";
import { PaymentMethod } from "./PaymentMethod";

/** All but the wallet, whose balance the server would be asked for. */
const offered = Object.values(PaymentMethods).filter((method) => method !== PaymentMethods.ZARN_PAY_WALLET);

function Choice({ first, ...rest }: { first: string; disabled?: boolean }) {
  const [method, setMethod] = useState(first);
  const [isCreditUsed, setCreditUsed] = useState(true);
  // The amounts are fixed: 500 less 20 of credits leaves 480. Turning the credits off doesn't
  // recalculate them; it only hides the line on how far the credits go.
  return (
    <PaymentMethod
      {...rest}
      validPaymentMethods={offered}
      currentPaymentMethod={method}
      onChange={setMethod}
      navigator={galleryNavigator()}
      invoice={{ total: 480, taxableTotal: 500, discountCredit: 20, feePayment: 12 }}
      availableZarnCredit={20}
      zarnCreditsEnabled={isCreditUsed}
      onZarnCreditChange={setCreditUsed}
      bnplMaxInstallments={4}
    />
  );
}

export default {
  title: "PaymentMethod",
  isWide: true,
  states: [
    { name: "By card, with credits", render: () => <Choice first={PaymentMethods.CC} /> },
    {
      name: "While the order is looked at again",
      // With cash chosen, the fee of 12 is also spelled out in the note of its row.
      render: () => <Choice first={PaymentMethods.COD} disabled />,
    },
  ],
} satisfies Story;
