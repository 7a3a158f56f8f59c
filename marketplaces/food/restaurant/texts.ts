/*
 * Holds the wording for restaurant pages as pairs under one key each, English first and Arabic
 * second. Some entries carry placeholders such as %{price} or %{count}, which stand in both
 * languages under the same name.
 */
import type { Texts } from "../../../src/i18n/Texts";

/**
 * The order within a pair matters, because nothing but the position tells the languages apart. A
 * placeholder has to be spelled alike in both texts, or one language would lose its value. With
 * satisfies the table is checked against Texts while its type keeps the exact keys.
 */
export const texts = {
  copy_coupon_code: ["Copy the code", "نسخ الرمز"],
  food_call_outlet: ["Call the restaurant", "الاتصال بالمطعم"],
  food_checkout_button: ["Checkout", "إتمام الطلب"],
  food_delivery: ["Delivery", "توصيل"],
  food_delivery_for: ["Delivery for %{price}", "التوصيل مقابل %{price}"],
  food_delivery_scheduled: ["Order scheduled", "تمت جدولة الطلب"],
  food_directions: ["Directions", "الاتجاهات"],
  food_discount_details: ["About this offer", "تفاصيل العرض"],
  food_far_away: ["A long way to you", "مسافة طويلة إليك"],
  food_far_away_reason: [
    "This restaurant is further away than most that deliver to you, so the ride costs a little more.",
    "هذا المطعم أبعد من معظم المطاعم التي توصل إليك، لذلك تزيد تكلفة التوصيل قليلًا.",
  ],
  food_far_away_for: ["%{price} more because it is far", "%{price} إضافية لبُعد المسافة"],
  food_free_delivery: ["Free delivery", "توصيل مجاني"],
  food_kilometres: ["%{count} km", "%{count} كم"],
  food_min_order_value: ["Minimum order:", "الحد الأدنى للطلب:"],
  food_open_map: ["Open in your map", "فتح في الخرائط"],
  food_order_again: ["Order again", "اطلب مرة أخرى"],
  food_order_again_item_button: ["Reorder", "إعادة الطلب"],
  food_pickup: ["Pick-up", "استلام"],
  food_pickup_tooltip: [
    "Pass by anyway? Pick your food up and save the delivery fee.",
    "هل تمر من هناك؟ استلم طعامك ووفّر رسوم التوصيل.",
  ],
  food_service_guarantee: [
    "Good service, guaranteed: late or wrong orders are made up for.",
    "خدمة مضمونة: نعوّضك عن الطلبات المتأخرة أو الخاطئة.",
  ],
} satisfies Texts;
