/*
 * Holds the game's texts by key, each as a pair with the English first and the Arabic second.
 * `satisfies` checks the shape against `Texts` while the exact keys stay known to the type
 * checker.
 */
import type { Texts } from "../i18n/Texts";

/**
 * Names in `%{…}` are places for values and have to be spelled the same in both languages. Which
 * ones occur differs by message: `trophies` is only in the one for a win, and the one without a
 * prediction has the two teams but no scores.
 */
export const texts = {
  zur_name: ["ZUR", "ZUR زور"],
  zur_home: ["Home", "الرئيسية"],
  zur_watch: ["Watch", "شاهد"],
  zur_fixtures: ["Fixtures", "المباريات"],
  zur_points_table: ["Table", "الترتيب"],
  zur_pelanto: ["Predict", "توقّع"],

  zur_account: ["Your account in the game", "حسابك في اللعبة"],
  zur_share: ["Share", "شارك"],
  zur_close: ["Close", "إغلاق"],
  zur_change_country: ["Change country", "تغيير البلد"],

  zur_status_predictnow: ["Predict now", "توقّع الآن"],
  zur_status_notpredicted: ["Not predicted", "بلا توقّع"],
  zur_status_locked: ["Locked", "مغلقة"],
  zur_status_predicted: ["Predicted", "تم التوقّع"],
  zur_status_won: ["You won", "فزت"],
  zur_status_lost: ["Not this time", "ليس هذه المرة"],

  zur_share_score_lost_message: [
    "I said %{team1} %{scoreT1} – %{scoreT2} %{team2}. It came out otherwise!",
    "توقّعت %{team1} %{scoreT1} – %{scoreT2} %{team2}، لكن النتيجة كانت مختلفة!",
  ],
  zur_share_score_won_message: [
    "I knew it: %{team1} %{scoreT1} – %{scoreT2} %{team2}. That's %{trophies} trophies for me!",
    "كنت أعرف: %{team1} %{scoreT1} – %{scoreT2} %{team2}. ربحت كؤوسًا عددها %{trophies}!",
  ],
  zur_share_score_notpredicted_message: [
    "%{team1} against %{team2}: who do you think will win?",
    "%{team1} ضد %{team2}: من سيفوز برأيك؟",
  ],
  zur_share_score_predicted_message: [
    "I say %{team1} %{scoreT1} – %{scoreT2} %{team2}. And you?",
    "أتوقّع %{team1} %{scoreT1} – %{scoreT2} %{team2}. وأنت؟",
  ],
} satisfies Texts;
