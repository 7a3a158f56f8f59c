import type { Texts } from "../i18n/Texts";

export const texts = {
  zur_home: ["Home", "الرئيسية"],
  zur_watch: ["Watch", "شاهد"],
  zur_fixtures: ["Fixtures", "المباريات"],
  zur_points_table: ["Table", "الترتيب"],
  zur_pelanto: ["Predict", "توقّع"],
} satisfies Texts;
