/*
 * Renders the preview for several orders and compares the accessibility labels it produces with
 * the expected ones, covering single payments, payments split with credits, and no payment at all.
 */
import { render } from "@testing-library/react";
import { expect, test } from "vitest";
import { texts } from "../../../../src/app/texts";
import { I18n } from "../../../../src/i18n/I18n";
import { FoodPaymentMethodPreview, type FoodPaymentMethodPreviewProps } from "./FoodPaymentMethodPreview";

// Amounts may arrive as text with thousands separators, and "-1,020.00" must still count as
// negative. In the last row nothing is left to pay, so "Credits" comes from the method itself and
// must appear once.
test.each<[FoodPaymentMethodPreviewProps, string[]]>([
  [{}, []],
  [{ paymentMethodCode: "postpaid" }, ["Cash on delivery"]],
  [{ paymentMethodCode: "prepaid", prepaidPaymentMethodCode: "adcb_touchpoints" }, ["ADCB TouchPoints"]],
  [
    {
      paymentMethodCode: "prepaid",
      creditCardType: "American Express",
      creditCardMask: "**** 8431",
      orderPaymentAmount: 30,
      orderWalletAmount: -20,
    },
    ["Card ending in 8431", "Credits"],
  ],
  [
    {
      paymentMethodCode: "postpaid",
      orderPaymentAmount: "1,030.00" as never,
      orderWalletAmount: "-1,020.00" as never,
    },
    ["Cash on delivery", "Credits"],
  ],
  [{ paymentMethodCode: "nopayment", orderPaymentAmount: 0, orderWalletAmount: -20 }, ["Credits"]],
])("%j is shown as %j", (order, labels) => {
  // Labels are translated during rendering, so the texts have to be there first.
  I18n.configure(...texts);
  const { container } = render(<FoodPaymentMethodPreview {...order} />);
  const entries = [...container.querySelectorAll("[aria-label]")].map((one) =>
    one.getAttribute("aria-label"),
  );
  // Order and length count too: an extra entry fails.
  expect(entries).toEqual(labels);
});
