import { I18n } from "../../../../src/i18n/I18n";
import { FoodPaymentMethod } from "../FoodPaymentMethod";
import type { CheckoutPartProps } from "../useCheckoutState";
import { Section } from "./Section";

export const PaymentPart = ({ checkout }: CheckoutPartProps) => (
  <Section title={I18n.t("food_payment_method")}>
    <FoodPaymentMethod checkout={checkout} />
  </Section>
);
