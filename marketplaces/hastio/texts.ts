/*
 * Holds this marketplace's texts by key, each a pair with English first and Arabic second.
 */
import type { Texts } from "../../src/i18n/Texts";

/**
 * satisfies checks the shape while keeping the exact keys in the type.
 */
export const texts = {
  ht_replacement_okay: ["OK", "حسنًا"],
  ht_add_card_field_required: ["This field is required", "هذا الحقل مطلوب"],
  ht_add_card_validation_card_field: ["Check the card number", "تحقق من رقم البطاقة"],
  ht_add_card_validation_expiry_date_field: ["Check the expiry date", "تحقق من تاريخ الانتهاء"],
  ht_add_card_validation_cvv_field: ["Check the security code", "تحقق من رمز الأمان"],
} satisfies Texts;
