/*
 * Holds the gift card designs by category and turns them into the catalog the app gets. The
 * categories are the one source: the flat map of designs and the theme lists in a catalog both
 * number a category's designs from 1 in array order, so a code read from the catalog is one the
 * map knows. The order code checks theme codes and amounts against the same map and bounds.
 * Amounts are written in dirhams and pass through inShop for the country of the call.
 */
import type { GiftCardCatalog } from "../../src/giftcards/GiftCardData";
import { amountOf, inShop } from "../cart/money";
import type { Call } from "../http";
import { cdn, pictures } from "../pictures/addresses";
import type { PaletteName } from "../pictures/palettes";
import type { Language, Words } from "../words";

export interface GiftCardDesign {
  palette: PaletteName;
  /** The first is the large one. */
  symbols: string[];
  title: Words;
}

interface Category {
  name: Words;
  /**
   * Code point of the emoji in hex, which pictures.emoji takes to make an address; a sequence is
   * joined with a hyphen, as in "2764-fe0f".
   */
  icon: string;
  designs: GiftCardDesign[];
}

/**
 * The symbols must be parted by exactly one space, as a double space would leave an empty entry
 * after the split. "🎂 🎈 🎁" gives three, with the cake first and so the large one.
 */
const design = (palette: PaletteName, symbols: string, en: string, ar: string): GiftCardDesign => ({
  palette,
  symbols: symbols.split(" "),
  title: { en, ar },
});

/**
 * The key and the place in the array make up a design's code: the third of birthday is
 * "birthday-3". Moving or removing a design changes what the codes after it stand for, including
 * those that orders hold as themeCode, so a new one belongs at the end of its category.
 */
const categories: Record<string, Category> = {
  birthday: {
    name: { en: "Birthday", ar: "عيد ميلاد" },
    icon: "1f382",
    designs: [
      design("rose", "🎂 🎈 🎁", "Happy birthday", "عيد ميلاد سعيد"),
      design("sun", "🎈 🧁 ✨", "Another year, even better", "سنة جديدة أجمل"),
      design("plum", "🎁 🎉 🎈", "Make a wish", "تمنَّ أمنية"),
      design("night", "🪩 🎉 ✨", "Party time", "وقت الحفلة"),
    ],
  },
  eid: {
    name: { en: "Eid", ar: "العيد" },
    icon: "1f319",
    designs: [
      design("night", "🌙 ✨ 🕌", "Eid Mubarak", "عيد مبارك"),
      design("palm", "🕌 🌙 ✨", "A blessed Eid", "عيدكم مبارك"),
      design("sand", "🍬 🎁 🌙", "Your eidiya", "عيديتك"),
    ],
  },
  ramadan: {
    name: { en: "Ramadan", ar: "رمضان" },
    icon: "1f3ee",
    designs: [
      design("plum", "🏮 🌙 ✨", "Ramadan Kareem", "رمضان كريم"),
      design("sand", "🫖 🌙 🍯", "For your table", "لمائدتك"),
    ],
  },
  thanks: {
    name: { en: "Thank you", ar: "شكرًا" },
    icon: "1f490",
    designs: [
      design("coral", "💐 ✨ 💌", "Thank you", "شكرًا لك"),
      design("palm", "🌻 🐝 🍯", "You're a star", "أنت رائع"),
    ],
  },
  wedding: {
    name: { en: "Wedding", ar: "زفاف" },
    icon: "1f48d",
    designs: [
      design("sand", "💍 💐 ✨", "To the two of you", "مبارك لكما"),
      design("rose", "💐 💌 ✨", "Happily ever after", "بالرفاء والبنين"),
    ],
  },
  baby: {
    name: { en: "New baby", ar: "مولود جديد" },
    icon: "1f37c",
    designs: [
      design("sea", "🧸 🍼 ✨", "Welcome, little one", "أهلًا بالمولود"),
      design("coral", "🍼 🧸 🎈", "Ten tiny toes", "ألف مبروك"),
    ],
  },
  graduation: {
    name: { en: "Graduation", ar: "تخرج" },
    icon: "1f393",
    designs: [
      design("sea", "🎓 🎉 ✨", "You did it", "مبروك التخرج"),
      design("sun", "📚 🎓 🚀", "What a start", "بداية موفقة"),
    ],
  },
  home: {
    name: { en: "New home", ar: "بيت جديد" },
    icon: "1f3e1",
    designs: [
      design("palm", "🏡 🪴 ✨", "Home, sweet home", "منزل مبارك"),
      design("sand", "🛋️ 🪴 🕯️", "Make it yours", "اجعله بيتك"),
    ],
  },
  love: {
    name: { en: "With love", ar: "مع حبي" },
    icon: "2764-fe0f",
    designs: [
      design("rose", "💝 🌹 💌", "With all my love", "مع كل حبي"),
      design("plum", "🌹 💝 ✨", "For you", "لك"),
    ],
  },
  gaming: {
    name: { en: "For players", ar: "لمحبي الألعاب" },
    icon: "1f3ae",
    designs: [
      design("night", "🎮 🕹️ 🍿", "Level up", "المستوى التالي"),
      design("sea", "🕹️ 🎮 ⚡", "Your move", "دورك الآن"),
    ],
  },
  "get-well": {
    name: { en: "Get well soon", ar: "سلامتك" },
    icon: "1f33c",
    designs: [design("palm", "🌼 🫖 🍯", "Get well soon", "سلامتك")],
  },
  "just-because": {
    name: { en: "Just because", ar: "بلا مناسبة" },
    icon: "1f381",
    designs: [
      design("coral", "🎁 ✨ 🎈", "Just because", "لأنك تستحق"),
      design("sun", "🛍️ 🎁 ✨", "Treat yourself", "دلّل نفسك"),
    ],
  },
};

/** By their codes: "birthday-1". */
export const designs: ReadonlyMap<string, GiftCardDesign> = new Map(
  Object.entries(categories).flatMap(([code, { designs: own }]) =>
    own.map((one, index) => [`${code}-${index + 1}`, one] as const),
  ),
);

/**
 * Only puts the address together: a code that no design has gives an address just the same, so
 * callers check the code first where it matters, as buy does.
 */
export const pictureOf = (themeCode: string, language: Language) =>
  `${cdn}/gift-card/${language}/${themeCode}.png`;

/**
 * The app is told this as max_quantity, and buy refuses a higher quantity.
 */
export const mostCards = 10;
/** Of one card, in hundredths. */
export const bounds = ({ country }: Pick<Call, "country">) => ({
  min: inShop(20, country),
  max: inShop(2000, country),
});

/** With the code of a category, that one alone. */
export function catalogOf(call: Call, wanted = ""): GiftCardCatalog {
  const { country, language } = call;
  // buy holds its sum against these same bounds, so the range shown is the range accepted.
  const { min, max } = bounds(call);
  // An unknown category code leaves category_list empty and is no error; the amounts and the
  // quantity limit come in any case.
  return {
    category_list: Object.entries(categories)
      .filter(([code]) => wanted === "" || code === wanted)
      .map(([code, { name, icon, designs: own }]) => ({
        category_code: code,
        category_name: name[language],
        icon_url: pictures.emoji(icon),
        theme_list: own.map((_, index) => {
          // Has to be built just like the keys of designs, index + 1 included, or buy would refuse
          // the theme that the customer picked.
          const themeCode = `${code}-${index + 1}`;
          return { theme_code: themeCode, image_url: pictureOf(themeCode, language) };
        }),
      })),
    amounts: {
      data: [50, 100, 200, 300, 500, 1000].map((dirhams) => amountOf(inShop(dirhams, country))),
      min: amountOf(min),
      max: amountOf(max),
    },
    max_quantity: mostCards,
  };
}
