/*
 * Holds the wheel's texts as pairs, English first and Arabic second. A text that depends on a
 * number has an object of plural forms in place of each string. `satisfies` checks the table
 * against `Texts` and still keeps its exact keys.
 */
import type { Texts } from "../i18n/Texts";

/**
 * By the usual plural rules English needs two forms and Arabic six: 2 falls under `two`, 5 under
 * `few` and 11 under `many`.
 */
export const texts = {
  stw_my_rewards: ["My rewards", "جوائزي"],
  stw_howtoplay: ["How to play", "كيف تلعب"],
  stw_retry: ["Try again", "أعد المحاولة"],
  stw_you_have: ["You have", "لديك"],
  stw_spins_remaining: [
    { one: "spin left", other: "spins left" },
    { zero: "محاولة", one: "محاولة", two: "محاولتان", few: "محاولات", many: "محاولة", other: "محاولة" },
  ],
  stw_spin_now: ["Spin now", "أدر العجلة"],
  stw_sign_in_to_spin: ["Sign in to spin the wheel", "سجّل الدخول لتدير العجلة"],
  stw_spin_again_in: ["Your next spins come in", "محاولاتك القادمة بعد"],
  stw_got_it: ["Got it", "حسنًا"],
  stw_your_prize: ["Your prize", "جائزتك"],
  stw_prize_later: ["Your prize will soon be under My rewards.", "ستجد جائزتك قريبًا في جوائزي."],
  stw_preparing_coupon: ["Your coupon is being prepared", "قسيمتك قيد التجهيز"],
  stw_coupon_delayed: [
    "Your coupon takes a little longer. You'll find it under My rewards.",
    "تحتاج قسيمتك إلى وقت أطول. ستجدها في جوائزي.",
  ],
  stw_copy: ["Copy", "انسخ"],
  stw_copied: ["Copied:", "تم النسخ:"],
  stw_rewards_empty_title: ["No prizes yet", "لا جوائز بعد"],
  stw_rewards_empty_text: ["Spin the wheel, and what you win is here.", "أدر العجلة وستجد ما تربحه هنا."],
  stw_terms_and_conditions: ["Terms and conditions", "الشروط والأحكام"],
} satisfies Texts;
