/*
 * Keeps the fixed list of clubs and derives from each what the rest of the game needs: a code to
 * find it by, the address of its crest and a short form in one language. The code comes from the
 * English name, so both lookup and crest hang on that spelling.
 */
import { cdn } from "../pictures/addresses";
import type { Language, Words } from "../words";

/** Made up, like everybody who plays for them. */
export interface Club {
  /**
   * In lower case with hyphens: "Marjana Bay" becomes "marjana-bay".
   */
  code: string;
  name: Words;
  symbol: string;
  /** The shirt, and what stands on it. */
  colours: readonly [string, string];
  ground: Words;
}

/**
 * Each pair is English first, then Arabic. Renaming a club in English changes its code too, and
 * with it the picture that crestOf points to.
 */
const club = (
  symbol: string,
  colours: Club["colours"],
  [en, ar]: [string, string],
  [groundEn, groundAr]: [string, string],
): Club => ({
  code: en.toLowerCase().replaceAll(" ", "-"),
  name: { en, ar },
  symbol,
  colours,
  ground: { en: groundEn, ar: groundAr },
});

/**
 * The order matters: standings are built from this list, and clubs level on points and goal
 * difference keep it.
 */
export const clubs: readonly Club[] = [
  club("🌙", ["#1F3A93", "#FFE04A"], ["Qamrin", "قمرين"], ["Crescent Park", "ملعب الهلالة"]),
  club("⚡", ["#F5B700", "#1D1E24"], ["Raadan", "رعدان"], ["Thunder Arena", "ساحة الرعد"]),
  club("🌴", ["#147A47", "#FFFFFF"], ["Nakhlan", "نخلان"], ["The Palm Grove", "ملعب النخيل"]),
  club("🌊", ["#2F7BD9", "#FFFFFF"], ["Bahrona", "بحرونة"], ["Harbour Ground", "ملعب المرفأ"]),
  club("🦅", ["#7A4A21", "#FFE9B8"], ["Saqroon", "صقرون"], ["The Eyrie", "ملعب العش"]),
  club("🪸", ["#E2557C", "#FFFFFF"], ["Marjana Bay", "خليج مرجانة"], ["Coral Stadium", "ملعب الشعاب"]),
  club("⭐", ["#5039B8", "#FFE04A"], ["Noorwaha", "نور الواحة"], ["Oasis Lights", "أضواء الواحة"]),
  club("⛰️", ["#5B6170", "#B9CFFB"], ["Qimmat Sarw", "قمة سرو"], ["Summit Field", "ملعب القمة"]),
  club("🐆", ["#C62F2F", "#FFFFFF"], ["Fahdoon", "فهدون"], ["The Den", "ملعب العرين"]),
  club("🦌", ["#8A5A1C", "#FFFFFF"], ["Reemat", "ريمات"], ["Gazelle Plains", "سهل الريم"]),
  club("🦪", ["#2AA7A0", "#FFFFFF"], ["Lulwaan", "لولوان"], ["Pearl Quay", "رصيف اللؤلؤ"]),
  club("☀️", ["#FF8A3D", "#3A1A08"], ["Shamsera", "شمسيرا"], ["Sunrise Oval", "ملعب الشروق"]),
];

/**
 * Compares exactly, capitals included, and gives undefined for an unknown code.
 */
export const findClub = (code: string) => clubs.find((one) => one.code === code);

export const crestOf = ({ code }: Club) => `${cdn}/crest/${code}.png`;

/** A club as a match names it. */
export const teamOf = (one: Club, language: Language) => ({ name: one.name[language], flag: crestOf(one) });
