import type { Texts } from "../../src/i18n/Texts";

export const texts = {
  food_deal_ends_in: ["Ends in", "ينتهي خلال"],
  food_favorite: ["One of your favourites", "من مطاعمك المفضلة"],
  food_reward_copy: ["Copy the code %{code}", "انسخ الرمز %{code}"],
  food_reward_locked: ["Locked reward", "مكافأة مقفلة"],
} satisfies Texts;
