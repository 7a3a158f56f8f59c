/*
 * Holds the wording of the product pages under lookup keys, each as a pair with English first and
 * Arabic second. A side of the pair is a plain string or, where the wording depends on a number,
 * an object of plural forms. Names in %{ } are placeholders for values given at lookup, so a
 * placeholder has to be spelled alike in both languages and in the calling code. Swapping the two
 * sides of a pair would still type-check, as both are of the same kind.
 */
import type { Texts } from "../i18n/Texts";

/**
 * English gets by with one and other, while Arabic tells more forms apart: by the usual plural
 * rules 3 takes few, 11 takes many and 100 takes other. The forms for one and two say the number
 * in words and therefore carry no %{count}. The closing satisfies checks the shape against Texts
 * but keeps the exact keys in the type, which an annotation would widen to whatever Texts
 * declares.
 */
export const texts = {
  product_picture: ["Picture %{number} of %{count}. Enlarge", "الصورة %{number} من %{count}. تكبير"],
  pdp_tool_tip_text: ["Share it with a <b>friend</b>", "شاركه مع <b>صديق</b>"],
  import_fees: ["What importing it costs", "ما تكلفة استيراده"],
  prepaid_only: ["Paid in advance only", "الدفع المسبق فقط"],
  offer_note_text: ["This offer has ended.", "انتهى هذا العرض."],
  offer_note_sub_text: [
    "Others still have it: choose an option or another offer below.",
    "لا يزال متوفرًا لدى آخرين: اختر نوعًا أو عرضًا آخر أدناه.",
  ],
  product_not_available: ["Sold out for now", "غير متوفر حاليًا"],
  freebie_free: ["Free", "مجانًا"],
  freebie_with_offer: ["with this offer", "مع هذا العرض"],
  freebie_view: ["See your gift", "شاهد هديتك"],
  bundle_add: ["Buy together", "اشترها معًا"],
  added_to_cart: ["Added to cart", "أُضيف إلى العربة"],
  learn_more: ["Learn more", "اعرف المزيد"],
  product_size: ["Size", "المقاس"],
  size_guide: ["Size guide", "دليل المقاسات"],
  back_in_stock_subscribed: ["We will tell you when it is back", "سنخبرك عند توفره"],
  notify_me: ["Notify me", "أخبرني عند توفره"],
  notify_me_button_success_title: ["We will tell you", "سنخبرك"],
  stock_subscription_success_message: [
    "We will tell you as soon as it is back in stock.",
    "سنخبرك فور توفره من جديد.",
  ],
  other_offers_from: [
    { one: "Another offer from", other: "%{count} other offers from" },
    {
      one: "عرض آخر ابتداءً من",
      two: "عرضان آخران ابتداءً من",
      few: "%{count} عروض أخرى ابتداءً من",
      many: "%{count} عرضًا آخر ابتداءً من",
      other: "%{count} عرض آخر ابتداءً من",
    },
  ],
  other_offers_view: ["Compare", "قارن"],

  quantity_short: ["Qty", "الكمية"],
  pre_order: ["Pre-order", "اطلبه مسبقًا"],
  daily_max_quantity: ["That is all you can order", "هذا أقصى ما يمكنك طلبه"],
  cart_has: ["%{count} in your cart", "%{count} في عربتك"],
  cart_maximum_reached: [
    "%{count} in your cart: that is all you can order",
    "%{count} في عربتك، وهو أقصى ما يمكنك طلبه",
  ],
  with_plans: [
    { one: "With a plan", other: "With %{count} plans" },
    {
      one: "مع خطة واحدة",
      two: "مع خطتين",
      few: "مع %{count} خطط",
      many: "مع %{count} خطة",
      other: "مع %{count} خطة",
    },
  ],
  flurra_deal_opens_in: ["The deal opens in", "يبدأ العرض خلال"],

  or: ["or", "أو"],
  coupon_code_copied: ["Code copied", "نُسخ الرمز"],
  zarn_returnable_text: ["Free returns for 15 days", "إرجاع مجاني خلال 15 يومًا"],
  overview: ["Overview", "نظرة عامة"],
  specifications: ["Specifications", "المواصفات"],
  recommended_products_pdp: ["You may also like", "قد يعجبك أيضًا"],
  brand_recommendations_title: ["More from %{brandName}", "المزيد من %{brandName}"],
  recommended_sponsored_pdp: ["Sponsored", "إعلانات ممولة"],
} satisfies Texts;
