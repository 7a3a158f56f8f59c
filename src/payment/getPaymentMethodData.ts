/*
 * Maps a way to pay, or a card's brand, to a picture, a text and the digits to show. Brands and
 * payment methods go through the same switch and are compared exactly, so a brand in small letters
 * ends up in the default case. Two helpers build the results: one for cards with digits, one for
 * the rest.
 */
import { I18n } from "../i18n/I18n";
import { Marketplace } from "../marketplace/Marketplace";
import type { PictureSource } from "../theme/Icons";
import { ThemeManager } from "../theme/ThemeManager";
import { lastDigits } from "../utils/lastDigits";
import { PaymentMethods } from "./PaymentMethods";

export interface PaymentMethodData {
  /**
   * A function, so that the picture is looked up when it is drawn and not when the data is made.
   */
  image: () => PictureSource;
  text: string;
  /** The last digits of a card. */
  number: string;
}

/** What a way to pay looks like: one of the `PaymentMethods`, or a card by its brand, in capitals. */
export function getPaymentMethodData(
  method?: string | null,
  cardMask?: string | null,
  cashLabel?: string,
): PaymentMethodData {
  const { icons } = ThemeManager;
  const number = lastDigits(cardMask);
  const saved = (image: () => PictureSource) => ({ image, text: I18n.t("card_ending"), number });
  // Leaves the number empty even if a mask was passed, so that cash or a wallet never shows a
  // card's digits.
  const plain = (image: () => PictureSource, text = "") => ({ image, text, number: "" });

  switch (method) {
    case "MASTERCARD":
      return saved(icons.cardMastercard);
    case "VISA":
      return saved(icons.cardVisa);
    case "AMEX":
      return saved(icons.cardAmex);
    case "MADA":
      return saved(icons.madaCard);
    case "MAESTRO":
      // The brand's own picture is used in the instant marketplace; elsewhere the general card
      // stands in, still with its digits.
      return saved(Marketplace.isInstant() ? icons.instantCardMaestro : icons.card);
    case PaymentMethods.ADCB_TOUCHPOINTS:
      return plain(icons.adcbTouchpoints);
    case PaymentMethods.CC:
      return plain(icons.card, I18n.t("card"));
    case PaymentMethods.COD:
      // An empty label falls back to the translated text too, not just a missing one.
      return plain(icons.cod, cashLabel || I18n.t("payment_COD"));
    case PaymentMethods.APPLE_PAY:
      return plain(icons.applePay, I18n.t("apple_pay"));
    case PaymentMethods.NO_PAYMENT:
      return plain(icons.zarnCredit, I18n.t("zarn_credits"));
    case PaymentMethods.ZARN_PAY_WALLET:
      return plain(icons.zarnPay, I18n.t("zarn_pay_wallet"));
    case PaymentMethods.TABBY:
      return plain(icons.tabbyPaymentMethod, I18n.t("payment_method_preview_tabby"));
    case PaymentMethods.TAMARA:
      return plain(icons.tamaraPaymentMethod, I18n.t("payment_method_preview_tamara"));
    case PaymentMethods.VALU:
      return plain(icons.valuLogo, I18n.t("payment_method_valu"));
    default:
      // Reached by unknown brands and by a missing method. The digits appear if there are some and
      // the marketplace is instant; otherwise a bare card picture is left, without text.
      return Marketplace.isInstant() && number ? saved(icons.card) : plain(icons.card);
  }
}
