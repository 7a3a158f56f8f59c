/*
 * Produces the app's larger pictures and status animations as React elements and animation
 * documents. Three groups are merged for `themePart`: emoji pictures from a JSON table, pictures
 * drawn from wordmarks, scenes and flags, and animations. Constructing `Images` stores the locale
 * in a static field, and the language-dependent getters read it whenever they are called. A new
 * theme therefore has to be made before its pictures are asked for, and an element made earlier
 * keeps its old language.
 */
import { createElement, type ReactElement } from "react";
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceContext } from "../marketplace/MarketplaceContext";
import { ShippingPreferencesCodes } from "../store/ShippingPreferencesCodes";
import { arrow, check, confetti, dots, face, fry, list, ride } from "./animations/scenes";
import { Emoji, type EmojiName } from "./art/Emoji";
import { Flag } from "./art/Flag";
import { Scene, type SceneName } from "./art/Scene";
import { type Brand, Splash, Wordmark } from "./art/Wordmark";
import { looks } from "./Colors";
import table from "./images.json";
import type { PictureProps } from "./PictureBox";
import { pictureGetter } from "./pictureGetter";
import { themePart } from "./themePart";

type Picture = ReactElement<PictureProps>;
type Animation = object;

const ink = "#1D1E24";
const white = "#FFFFFF";
/**
 * `splashScreen` compares brands with `===`, so `selectedBrand` has to hand out these very objects
 * and not copies.
 */
const brands = {
  main: { latin: "zarn", arabic: "زارن", ground: looks.zarn.brand, ink },
  daily: { latin: "zarn daily", arabic: "زارن ديلي", ground: looks.daily.brand, ink: white },
  food: { latin: "zarn food", arabic: "زارن فود", ground: looks.food.brand, ink: white },
  instant: { latin: "zarn instant", arabic: "زارن إنستانت", ground: looks.zarninstant.brand, ink: white },
  money: { latin: "zarn money", arabic: "zarn money", ground: looks.money.brand, ink: white },
  express: { latin: "express", arabic: "إكسبريس", ground: "#FFF1E0", ink: "#B04F00" },
  gray: { latin: "zarn", arabic: "زارن", ground: "#F1F2F6", ink: "#656B7A" },
  game: { latin: "ZUR", arabic: "ZUR", ground: "#FFE04A", ink: "#101014" },
  wheel: { latin: "Spin & Win", arabic: "أدر واربح", ground: "#3A1A80", ink: "#FFE04A" },
  guide: { latin: "How to play", arabic: "كيف تلعب", ground: "#101014", ink: "#FFE04A" },
} satisfies Record<string, Brand>;

/**
 * Refers to a class declared further down, so it may run only after the module has loaded. Both
 * `ar-ae` and `ar-sa` count as Arabic.
 */
const isArabic = () => Images.locale.startsWith("ar");

/**
 * Grocery shares daily's brand. A marketplace that matches no test, money included, gets the main
 * one; `logo` handles money through its context instead.
 */
function selectedBrand(): Brand {
  if (Marketplace.isDaily() || Marketplace.isGrocery()) return brands.daily;
  if (Marketplace.isFood()) return brands.food;
  return Marketplace.isInstant() ? brands.instant : brands.main;
}

/**
 * Works in two steps: the first call fixes the brand while the module loads, and the second reads
 * the language each time a picture is asked for. Merging them would read the locale too early.
 */
const wordmark = (brand: Brand) => (): Picture => createElement(Wordmark, { brand, isArabic: isArabic() });
const scene = (name: SceneName, width?: number, height?: number) => (): Picture =>
  createElement(Scene, { name, width, height });

/**
 * Each element is made once and the same one is returned on every call, which is fine because
 * React elements are immutable and these don't depend on language.
 */
const pictures = Object.fromEntries(
  Object.entries(table).map(([name, drawing]) => {
    // An entry `box disc`, say, gives the emoji `box` on a disc; without the second word `disc` is
    // undefined and there is no disc.
    const [picture, disc] = drawing.split(" ");
    // The cast means the compiler won't notice a name in images.json that `Emoji` doesn't know.
    const element = createElement(Emoji, { name: picture as EmojiName, isOnDisc: disc === "disc" });
    return [name, () => element];
  }),
) as unknown as Record<keyof typeof table, () => Picture>;

/**
 * Looked up by the exact locale text, in lower case; any other locale has no note.
 */
const splashNotes: Record<string, string> = {
  "en-ae": "United Arab Emirates",
  "ar-ae": "الإمارات العربية المتحدة",
  "en-sa": "Saudi Arabia",
  "ar-sa": "المملكة العربية السعودية",
};

const splash = (brand: Brand, inArabic: boolean, note?: string): Picture =>
  createElement(Splash, { brand, isArabic: inArabic, note });

const {
  SAME_DAY_DELIVERY,
  NEXT_DAY_DELIVERY,
  TWO_DAY_DELIVERY,
  SHIPMENT_CONSOLIDATION,
  CONTACTLESS_DELIVERY,
} = ShippingPreferencesCodes;

const shipping: Record<string, () => Picture> = {
  [SAME_DAY_DELIVERY]: pictures.sameDay,
  [NEXT_DAY_DELIVERY]: pictures.getItTomorrow,
  [TWO_DAY_DELIVERY]: pictures.getItTomorrow,
  [SHIPMENT_CONSOLIDATION]: pictures.consolidation,
  [CONTACTLESS_DELIVERY]: pictures.door,
};

const drawn = {
  /** Money's own logo for its screens; otherwise that of the selected marketplace. */
  logo: (context?: MarketplaceContext): Picture =>
    wordmark(context?.isMoney() ? brands.money : selectedBrand())(),
  // Food's screen is always in Latin letters and without a note. Daily follows the language but
  // has no note either.
  splashScreen: (): Picture => {
    const brand = selectedBrand();
    if (brand === brands.food) return splash(brand, false);
    if (brand === brands.daily) return splash(brand, isArabic());
    // Only Saudi locales get a note here: `en-sa` shows "Saudi Arabia", `en-ae` shows none.
    if (brand === brands.instant) {
      const isSaudi = Images.locale.endsWith("-sa");
      return splash(brand, isArabic(), isSaudi ? splashNotes[Images.locale] : undefined);
    }
    const note = splashNotes[Images.locale];
    // Arabic letters need a known country as well: `ar-ae` gives the Arabic wordmark with its
    // note, while a locale such as `ar-eg` gives the Latin one without.
    return splash(brand, note !== undefined && isArabic(), note);
  },
  // A code without a picture gets the grey logo, not the consolidation picture that `Icons` falls
  // back to.
  shippingMethod: (code?: string): Picture => (shipping[code ?? ""] ?? drawn.zarnGrayLogo)(),
  country: (code?: string): Picture => createElement(Flag, { code }),
  countryCircle: (code?: string): Picture => createElement(Flag, { code, isRound: true }),
  foodAddLoader: (hasItems = false): Picture => scene(hasItems ? "addBusyPink" : "addBusy", 80, 32)(),
  gameCardsHowItWorks1: (_country?: string): Picture => pictures.guideStore(),
  gameCardsHowItWorks2: (_country?: string): Picture => pictures.guidePay(),
  gameCardsHowItWorks3: (_country?: string): Picture => pictures.guideCode(),

  dailyLogo: wordmark(brands.daily),
  instantLogo: wordmark(brands.instant),
  zarnGrayLogo: wordmark(brands.gray),
  expressFilter: wordmark(brands.express),
  zurHowToPlayLogo: wordmark(brands.game),
  zurPlayLogo: wordmark(brands.game),
  zurHowToPlayTitle: wordmark(brands.guide),
  stwLogo: wordmark(brands.wheel),

  // Built directly because `scene` has no way to pass `isMirrored`, which has to follow the
  // language on each call.
  trackOrderSteps: (): Picture =>
    createElement(Scene, { name: "trackSteps", width: 330, height: 120, isMirrored: isArabic() }),
  dailySubscriptionDiscountMin: scene("firstDiscount", 35, 22),
  dailySubscriptionDiscountMax: scene("laterDiscount", 26, 21),
  formBackground: scene("soft", 375, 812),
  mapBGImage: scene("map", 375, 240),
  mapDefaultThumbnail: scene("map", 120, 80),
  zurConfettiBg: scene("confetti", 375, 812),
  zurHowToPlayBg: scene("penaltyArea", 375, 812),
  zurIntroBg: scene("pitch", 375, 812),
  // The outer function delays `isArabic()` until the call. Written as a bare `scene(...)` like its
  // neighbours, it would touch `Images` before the class exists and fail on load.
  zurStarTeamBG: (): Picture => scene(isArabic() ? "starTeamArabic" : "starTeam", 375, 812)(),
  stwRaysBg: scene("rays", 375, 812),
  radialGradientShadow: scene("glow", 100, 100),

  location: pictureGetter("mapLocateMe"),
  mapTooltipClose: pictureGetter("snackBarCross"),
  foodGreyTick: pictureGetter("dailyTickGray"),
};

const green = "#1B7F3B";
const orange = "#F0842C";
const purple = looks.zarninstant.brand;
/**
 * The ratings that have a face. 4 gives the scene `Rating 4`; a missing rating counts as 0 and,
 * like 6 or 4.5, gives no animation.
 */
const moods = [1, 2, 3, 4, 5];

const animated = {
  aFoodConfetti: (): Animation => confetti("Confetti"),
  aInstantBannerScrollerArrow: (): Animation => arrow("More", "#FFFFFF"),
  aInstantCouponSuccess: (): Animation => check("Coupon applied"),
  aInstantOrderConfirmed: (): Animation => check("Order confirmed", purple),
  aInstantOrderProcessing: (): Animation => dots("Order in progress", [purple, "#7D68D8", "#B3A5EE"]),
  aInstantRiderOnTheWay: (): Animation => ride("Rider on the way", purple),
  aOrderStatusDelivered: (): Animation => check("Delivered", green),
  aOrderStatusPlaced: (): Animation => list("Order placed", orange),
  aOrderStatusPreparing: (): Animation => fry("Preparing"),
  dartexAnimation: (): Animation =>
    ride("MAIN_NEW", orange, { version: "5.7.4", rate: 50, frames: 76, size: [1080, 1080] }),
  dartexPDPFlagAnimation: (): Animation => ride("Express", orange, { frames: 120 }),
  foodSuccessTick: (): Animation => check("Done"),
  /** An empty text, which stands for no animation, outside the five ratings. */
  instantRatingEmojiAnimation: (rating?: number): Animation | "" =>
    moods.includes(rating ?? 0) ? face(`Rating ${rating}`, rating ?? 0) : "",
  wishlistEmptyStateAnimation: (): Animation =>
    list("WL_Phone slide v7", "#C9316F", { version: "5.9.0", rate: 25, frames: 176, size: [600, 622] }),
};

/**
 * Later groups win in this merge, so an entry of `drawn` replaces a picture of the same name from
 * images.json.
 */
export class Images extends themePart({ ...pictures, ...drawn, ...animated }) {
  /** That of the last theme that was made; pictures of the language follow it. */
  static locale = "";

  /**
   * Without an argument the last locale stays. Since the field is shared, a new instance also
   * changes the language that older instances use from their next call on.
   */
  constructor(locale = Images.locale) {
    super();
    Images.locale = locale;
  }
}
