/*
 * Holds the English and Arabic wording for copying an offer's code, adding a bundle, and leading a
 * customer to an item of the main shop. Each entry is a pair, English first and Arabic second, and
 * a counted entry has a pair of singular and plural forms instead.
 */
import type { Texts } from "../../../src/i18n/Texts";

/**
 * Placeholders such as %{price} and %{count} must keep the same name in both languages, or one of
 * them is left unfilled.
 */
export const texts = {
  instant_copy_code: ["Copy the code", "نسخ الرمز"],
  instant_code_copied: ["Code copied", "تم نسخ الرمز"],
  instant_offer_in_cart: ["Applied", "مطبّق على عربتك"],
  instant_offer_for_cart: ["Use it in your cart", "استخدمه في عربتك"],
  instant_see_cart: ["See your cart", "عرض العربة"],

  instant_bundle_saving: ["You save %{price}", "توفر %{price}"],
  instant_add_bundle: ["Add all of it", "أضفها كلها"],

  instant_cross_title: ["This one comes from the main shop", "هذا المنتج من المتجر الرئيسي"],
  instant_cross_items: [
    { one: "1 item", other: "%{count} items" },
    { one: "منتج واحد", other: "%{count} منتج" },
  ],
  instant_cross_availability: ["Not here in 15 minutes", "غير متوفر خلال 15 دقيقة"],
  instant_cross_details: [
    "It has a cart and a delivery of its own there. <b>What is in your cart here stays.</b>",
    "له هناك عربة وتوصيل خاصان به. <b>ما في عربتك هنا يبقى كما هو.</b>",
  ],
  instant_cross_open: ["See it there", "عرضه هناك"],
  instant_cross_stay: ["Stay here", "البقاء هنا"],
} satisfies Texts;
