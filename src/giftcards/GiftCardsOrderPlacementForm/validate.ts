import { I18n } from "../../i18n/I18n";
import { Validation } from "../../kit/Validation";
import type { GiftCardCatalog, GiftCardOrderDraft } from "../GiftCardData";

/** What the form holds: nothing where the catalog has no designs or amounts to begin with. */
export type GiftCardFormValues = Partial<Omit<GiftCardOrderDraft, "currency_code">>;
type Errors = Partial<Record<keyof GiftCardFormValues, string>>;

/** What is wrong with an order, by field. */
export function validate(values: GiftCardFormValues, { amounts = {} }: GiftCardCatalog): Errors {
  const { min: minAmount = 0, max: maxAmount = Number.POSITIVE_INFINITY } = amounts;
  const { giftCardAmount = 0, amountCustomized, forSelf, selectedTheme } = values;
  const errors: Errors = {};
  // Also for oneself: who signed up by phone may have neither. A name that the shop knows is good as it is.
  errors.receiverName = forSelf
    ? Validation.getEmptyError(values.receiverName)
    : Validation.getNameError(values.receiverName);
  errors.receiverEmail = Validation.getEmailError(values.receiverEmail);
  const isOutside = giftCardAmount < minAmount || giftCardAmount > maxAmount;
  // Nobody buys a card that is worth nothing, or one without a design.
  if (!(giftCardAmount > 0) || (amountCustomized && isOutside)) {
    errors.giftCardAmount = Number.isFinite(maxAmount)
      ? I18n.t("gc_error_value_must_be_between", { minAmount, maxAmount })
      : I18n.t("form_validation_number");
  }
  if (!selectedTheme) errors.selectedTheme = I18n.t("generic_error_title");
  return errors;
}
