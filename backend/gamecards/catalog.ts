/*
 * Describes the game cards on sale: two fixed tables, of regions and of brands, are combined into
 * a map of cards by code while the module loads. For each request catalogOf goes down from brands
 * to stores to cards, writing texts in the asker's language and prices in the asker's country. A
 * card has two currencies: its value is in the money of its region, its price in that of the shop.
 * The card's code ties its map entry, its picture and the answer together.
 */
import type {
  GameCard,
  GameCardBrand,
  GameCardStore,
  GameCardsCatalog,
} from "../../src/gamecards/GameCardData";
import { amountOf, fils } from "../cart/money";
import { priceAt } from "../catalog/prices";
import { countries } from "../countries";
import type { Call } from "../http";
import { cdn, pictures } from "../pictures/addresses";
import { type PaletteName, palettes } from "../pictures/palettes";
import type { Country, Language, Words } from "../words";

/**
 * These codes become part of store codes, card codes and the paths of flag pictures.
 */
type StoreCode = "us" | "ae" | "sa" | "gb" | "ca" | "eg";

interface Region {
  name: Words;
  currency: string;
  /** What one of it is in dirhams, with what the shop earns. */
  rate: number;
  /**
   * Keep them rising and without repeats: storeOf takes the price range from the first and the
   * last, and two equal values would share one card code.
   */
  values: readonly number[];
}

const regions: Record<StoreCode, Region> = {
  us: { name: { en: "USA", ar: "أمريكا USA" }, currency: "USD", rate: 3.85, values: [5, 10, 25, 50, 100] },
  ae: { name: countries.AE.name, currency: "AED", rate: 1, values: [50, 100, 200] },
  sa: { name: countries.SA.name, currency: "SAR", rate: 1, values: [50, 100, 200] },
  gb: { name: { en: "United Kingdom", ar: "بريطانيا" }, currency: "GBP", rate: 4.9, values: [10, 25] },
  ca: { name: { en: "Canada", ar: "كندا" }, currency: "CAD", rate: 2.8, values: [10, 25, 50] },
  eg: { name: countries.EG.name, currency: "EGP", rate: 1 / countries.EG.rate, values: [250, 500, 1000] },
};

export interface GameBrand {
  code: string;
  name: string;
  palette: PaletteName;
  /** The first is the large one. */
  symbols: string[];
  /**
   * The answer lists the stores in this order.
   */
  stores: StoreCode[];
  /**
   * Left out where the brand sets no limit of its own.
   */
  mostAllowed?: number;
  /** What its maker does with an order that is paid: most deliver at once. */
  habit?: "keepsWaiting" | "fails";
}

/**
 * Symbols and stores are split at single spaces, so a double space would produce an empty entry.
 * The cast to store codes isn't checked: a mistyped code compiles, then throws at load when
 * soldCards reads the values of a region that doesn't exist. The brand's code is its name in lower
 * case, so names have to differ by more than case.
 */
const brand = (
  name: string,
  palette: PaletteName,
  symbols: string,
  stores: string,
  more: Pick<GameBrand, "mostAllowed" | "habit"> = {},
): GameBrand => ({
  code: name.toLowerCase(),
  name,
  palette,
  symbols: symbols.split(" "),
  stores: stores.split(" ") as StoreCode[],
  ...more,
});

/** Made up, like their games. */
const list: readonly GameBrand[] = [
  brand("Pixoryn", "night", "🎮 ⚡ ✨", "ae us sa gb ca", { mostAllowed: 3 }),
  brand("Kartopia", "coral", "🏎️ 🏁 ⭐", "us ae sa"),
  brand("Drakona", "palm", "🐉 🔥 💎", "us gb ae"),
  brand("Goalvaro", "sea", "⚽ 🏆 ⭐", "ae sa eg us"),
  brand("Starquill", "plum", "🚀 🪐 ✨", "us ca"),
  brand("Blockwick", "sun", "🧱 ⛏️ 💎", "us ae sa eg"),
  brand("Mirevale", "rose", "🧙 🔮 ✨", "us gb", { mostAllowed: 1 }),
  brand("Zephyro", "sea", "🪁 ☁️ 🌈", "ae us"),
  brand("Tinkerhold", "sand", "🤖 🔧 ⚙️", "us ca gb"),
  brand("Lumabeat", "night", "🎧 🎵 ✨", "us ae"),
  brand("Farmelle", "palm", "🐄 🌻 🍓", "us ae sa eg"),
  brand("Skylarq", "sun", "✈️ ☁️ ⭐", "us sa"),
  brand("Chesslore", "sand", "♟️ 👑 ⭐", "us gb ae"),
  brand("Duskwing", "plum", "🦇 🌙 ✨", "us ae", { habit: "keepsWaiting" }),
  brand("Runeford", "coral", "🗡️ 🛡️ 🔥", "us ae", { habit: "fails" }),
];

/**
 * Holds the same objects as the list, which brandOf relies on to find a brand's position.
 */
export const gameBrands: ReadonlyMap<string, GameBrand> = new Map(list.map((one) => [one.code, one]));

export interface SoldCard {
  brand: GameBrand;
  store: StoreCode;
  /** In the money of its region. */
  value: number;
}

/** "pixoryn-us-25" */
const codeOf = ({ brand: { code }, store, value }: SoldCard) => `${code}-${store}-${value}`;

/**
 * One entry for each brand, store and value. Pixoryn has five stores with 3, 5, 3, 2 and 3 values,
 * which makes 16 cards.
 */
export const soldCards: ReadonlyMap<string, SoldCard> = new Map(
  list
    .flatMap((one) =>
      one.stores.flatMap((store) => regions[store].values.map((value) => ({ brand: one, store, value }))),
    )
    .map((card) => [codeOf(card), card]),
);

/**
 * The no-break space keeps the number and its currency on one line.
 */
export const worthOf = ({ store, value }: SoldCard) => `${value}\u00a0${regions[store].currency}`;

/**
 * In Arabic the value stands between direction isolates, so that "25 USD" keeps its left-to-right
 * order within the right-to-left sentence.
 */
export const nameOf = (card: SoldCard, language: Language): string =>
  language === "ar"
    ? `بطاقة ${card.brand.name} بقيمة \u2066${worthOf(card)}\u2069`
    : `${card.brand.name} card, ${worthOf(card)}`;

export const pictureOf = (card: SoldCard) => `${cdn}/game-card/${codeOf(card)}.png`;

/** In hundredths of the money that the shop takes. */
export const priceOf = ({ store, value }: SoldCard, country: Country) =>
  fils(priceAt(value * regions[store].rate, 0)[country].price);

/** In per cent, and within the price. */
const taxes: Record<Country, number> = { AE: 5, SA: 15, EG: 14 };

/**
 * catalogOf sends this for the whole catalogue; a brand with its own limit sends that as well, in
 * brandMeta.
 */
export const mostCards = 5;

const redeeming = (name: string): Words => ({
  en: `1. Open ${name} and sign in.\n2. Go to your profile, then to Redeem a code.\n3. Type the code. Your balance grows at once.`,
  ar: `1. افتح ${name} وسجّل الدخول.\n2. انتقل إلى ملفك الشخصي ثم استبدال رمز.\n3. اكتب الرمز ليزيد رصيدك فورًا.`,
});

/**
 * The terms depend on brand and region but not on the value, so storeOf can ask for them without a
 * card.
 */
export const termsOf = ({ brand: { name }, store }: Pick<SoldCard, "brand" | "store">): Words => {
  const { en, ar } = regions[store].name;
  return {
    en: `This card adds to the balance of a ${name} account that was opened in this region: ${en}. It doesn't work in accounts of other regions.\n\nThe code can be used once, and never expires. Whoever has it can use it, so keep it to yourself until then.\n\nA code that was delivered can't be returned or exchanged, and its value isn't paid out.`,
    ar: `تضيف هذه البطاقة رصيدًا إلى حساب ${name} مفتوح في هذه المنطقة: ${ar}. ولا تعمل في حسابات المناطق الأخرى.\n\nيُستخدم الرمز مرة واحدة ولا تنتهي صلاحيته. يستطيع كل من يملكه استخدامه، فاحتفظ به لنفسك حتى ذلك الحين.\n\nلا يمكن إرجاع رمز سُلّم أو استبداله، ولا تُصرف قيمته نقدًا.`,
  };
};

/**
 * Just the two fields of a call that matter here, so the catalogue can also be built without a
 * whole request.
 */
type Asker = Pick<Call, "country" | "language">;

/**
 * The price already contains the tax, so its share is p / (100 + p), not p / 100. At 5%, a price
 * of 5250 hundredths holds 5250 × 5 / 105 = 250 of tax. Rounding happens in hundredths, before
 * amountOf converts the sum.
 */
function cardOf(card: SoldCard, { country, language }: Asker): GameCard {
  const price = priceOf(card, country);
  const percentage = taxes[country];
  return {
    cardCode: codeOf(card),
    name: nameOf(card, language),
    imageUrl: pictureOf(card),
    price: amountOf(price),
    vatAmount: amountOf(Math.round((price * percentage) / (100 + percentage))),
    vatPercentage: percentage,
  };
}

function storeOf(one: GameBrand, store: StoreCode, asker: Asker): GameCardStore {
  const { language } = asker;
  const { name, values } = regions[store];
  // Keeps the order of the region's values, so the first and last cards give the lowest and
  // highest price. With no values both ends of the range would be undefined.
  const cards = values.map((value) => cardOf({ brand: one, store, value }, asker));
  return {
    storeCode: `${one.code}-${store}`,
    name: name[language],
    imageUrl: `${cdn}/flag/${store}.png`,
    priceRange: { min: cards[0]?.price, max: cards.at(-1)?.price },
    howToRedeem: redeeming(one.name)[language],
    tnc: termsOf({ brand: one, store })[language],
    description: {
      en: `For ${one.name} accounts from this region: ${name.en}.`,
      ar: `لحسابات ${one.name} من هذه المنطقة: ${name.ar}.`,
    }[language],
    cards,
  };
}

/**
 * The display order counts from 1 and is found by identity, so this needs a brand object from the
 * list; a copy would get 0. Without a limit of its own the brand has no brandMeta at all.
 */
export const brandOf = (one: GameBrand, asker: Asker): GameCardBrand => ({
  brandCode: one.code,
  name: one.name,
  imageUrl: `${cdn}/game-brand/${one.code}.png`,
  logoUrl: `${cdn}/game-logo/${one.code}.png`,
  displayOrder: list.indexOf(one) + 1,
  colors: [palettes[one.palette].from, palettes[one.palette].to],
  ...(one.mostAllowed && { brandMeta: { maxAllowedQuantity: one.mostAllowed } }),
  stores: one.stores.map((store) => storeOf(one, store, asker)),
});

/**
 * Brands come in the order of the list, which agrees with their displayOrder. The tax in the
 * message is read from the same table as each card's percentage, so the two can't differ.
 */
export const catalogOf = (asker: Asker): GameCardsCatalog => ({
  brands: list.map((one) => brandOf(one, asker)),
  banners: [
    { imageUrl: pictures.banner("bar/game-gear", asker.language), targetUrl: "/gaming" },
    { imageUrl: pictures.banner("bar/game-sound", asker.language), targetUrl: "/audio" },
  ],
  viewAllBrandsImageUrl: `${cdn}/game-brand/all-${asker.language}.png`,
  maxBrandQuantity: mostCards,
  tncPdfUrl: "https://www.zarn.example/game-cards-terms.pdf",
  vatMessage: {
    en: `The price includes ${taxes[asker.country]}% VAT.`,
    ar: `السعر شامل ضريبة القيمة المضافة ${taxes[asker.country]}%.`,
  }[asker.language],
});
