import type { Texts } from "../../src/i18n/Texts";

export const texts = {
  food_deal_ends_in: ["Ends in", "ينتهي خلال"],
  food_dish_by: ["by", "من"],
  food_empty_search_message: ["Try another word, a dish or a kitchen.", "جرّب كلمة أخرى أو طبقًا أو مطبخًا."],
  food_empty_search_title: ["We found nothing for", "لم نجد شيئًا لـ"],
  food_favorite_add: ["Add to your favourites", "أضف إلى المفضلة"],
  food_favorite_remove: ["Remove from your favourites", "أزل من المفضلة"],
  food_reward_copy: ["Copy the code %{code}", "انسخ الرمز %{code}"],
  food_reward_locked: ["Locked reward", "مكافأة مقفلة"],
} satisfies Texts;
