/*
 * Holds each label as an English and Arabic pair, checked against the shared type.
 */
import type { Texts } from "../../../src/i18n/Texts";

export const texts = {
  food_home_label: ["Back to home", "العودة إلى الرئيسية"],
  food_max_size: ["JPEG, HEIF or PNG up to 5 MB", "بصيغة JPEG أو HEIF أو PNG حتى 5 ميغابايت"],
  food_upload_image: ["Add a photo", "أضف صورة"],
} satisfies Texts;
