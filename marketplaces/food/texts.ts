/*
 * Holds the words for the food account, search, favourites, greeting and rewards, as pairs of
 * English and Arabic in that order. A swapped pair would still fit the type, so the order has to
 * be kept by hand.
 */
import type { Texts } from "../../src/i18n/Texts";

/**
 * Some entries are only the start of a phrase, such as "Ends in" or "We found nothing for", and
 * need something after them. The slot %{code} must be spelled alike in both languages, since it is
 * filled by that name.
 */
export const texts = {
  food_account_favorites: ["Favourite restaurants", "المطاعم المفضلة"],
  food_account_food: ["Food", "الطعام"],
  food_account_membership: ["The membership", "العضوية"],
  food_account_orders: ["Your food orders", "طلباتك من المطاعم"],
  food_account_support: ["Chat with food support", "تحدث مع دعم الطعام"],
  food_deal_ends_in: ["Ends in", "ينتهي خلال"],
  food_dish_by: ["by", "من"],
  food_empty_search_message: ["Try another word, a dish or a kitchen.", "جرّب كلمة أخرى أو طبقًا أو مطبخًا."],
  food_empty_search_title: ["We found nothing for", "لم نجد شيئًا لـ"],
  food_favorite_add: ["Add to your favourites", "أضف إلى المفضلة"],
  food_favorite_remove: ["Remove from your favourites", "أزل من المفضلة"],
  food_favorites_empty: [
    "Tap the heart of a restaurant that you like, and find it here.",
    "المس قلب المطعم الذي يعجبك لتجده هنا.",
  ],
  food_favorites_guest: [
    "Sign in to keep the restaurants that you like.",
    "سجّل الدخول لتحتفظ بالمطاعم التي تعجبك.",
  ],
  food_favorites_none: ["No favourites yet", "لا مفضلات بعد"],
  food_hello: ["Hello", "مرحبًا"],
  food_hello_guest_subtext: [
    "Sign in to follow your orders and save your favourites.",
    "سجّل الدخول لتتابع طلباتك وتحفظ مفضلاتك.",
  ],
  food_reward_copy: ["Copy the code %{code}", "انسخ الرمز %{code}"],
  food_reward_locked: ["Locked reward", "مكافأة مقفلة"],
} satisfies Texts;
