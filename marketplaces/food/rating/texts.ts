/*
 * Pairs each key with its English text first and its Arabic text second; %{count} has to stay
 * spelt the same in both, since the number goes there.
 */
import type { Texts } from "../../../src/i18n/Texts";

export const texts = {
  food_rate_delivery: ["How was the delivery?", "كيف كان التوصيل؟"],
  food_rate_food: ["How was the food?", "كيف كان الطعام؟"],
  food_rating_amazing: ["Amazing", "رائع"],
  food_rating_average: ["Average", "متوسط"],
  food_rating_bad: ["Bad", "سيئ"],
  food_rating_edit: ["Change", "تعديل"],
  food_rating_good: ["Good", "جيد"],
  food_rating_star: ["%{count} of 5 stars", "%{count} من 5 نجوم"],
  food_rating_very_bad: ["Very bad", "سيئ جدًا"],
} satisfies Texts;
