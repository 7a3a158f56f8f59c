/*
 * Supplies the theme's colours, some fixed and some dependent on the selected marketplace. The
 * fixed ones are plain strings or results of `tint`; the others are functions that go through
 * `look()` or ask `Marketplace` at the moment they are called. All groups are merged into one
 * object, from which `themePart` makes the base of `Colors`. `looks` is also exported by itself,
 * for code that needs a given marketplace's colours whatever the selection is.
 */
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceKey } from "../marketplace/MarketplaceContext";
import { tint } from "./colour";
import { themePart } from "./themePart";

/**
 * Shared by several entries below, so a change here reaches `blackColor`, `zarnBlack`, the
 * slider's active indicator and food's active input together.
 */
const ink = "#1D1E24";
const white = "#FFFFFF";

/**
 * Each marketplace's own colours. The accent is legible as text on white, and white is legible on it.
 * The brand colour fills what stands for the marketplace, such as the first screen.
 */
export const looks: Record<MarketplaceKey, { accent: string; brand: string; soft: string }> = {
  zarn: { accent: "#2F56C9", brand: "#FFCF33", soft: "#FFF6D6" },
  daily: { accent: "#147A47", brand: "#147A47", soft: "#E6F4EC" },
  food: { accent: "#C92C39", brand: "#C92C39", soft: "#FDECEC" },
  zarninstant: { accent: "#5039B8", brand: "#5039B8", soft: "#EEEBFA" },
  money: { accent: "#3866DF", brand: "#3866DF", soft: "#EEF3FE" },
  rerududire: { accent: "#C43D00", brand: "#FE5000", soft: "#FFEDE5" },
};

/**
 * Reads the selection on each call and keeps nothing. With food selected the accent is #C92C39; a
 * selection that has no entry in `looks` gets zarn's, #2F56C9.
 */
const look = () => looks[Marketplace.getSelectedMarketplace()] ?? looks.zarn;

const general = {
  // A function, because this object is built once when the module loads, while the selection can
  // change later. A plain `look().accent` would freeze the first marketplace's colour.
  accentColor: () => look().accent,
  // Equals the accent except for zarn and rerududire. For zarn it is the yellow #FFCF33, on which
  // white text is hard to read, so don't swap it for `accentColor` under white text.
  brandColor: () => look().brand,
  /** A quiet ground in the marketplace's hue. */
  softBrandColor: () => look().soft,
  blackColor: tint(ink),
  blueColor: "#2F56C9",
  borderColor: "#E6E8EE",
  brownColor: "#7A4A21",
  cashbackCampaignColor: "#FFD84D",
  charcoalGreyColor: "#32353F",
  darkGrayColor: tint("#555A68"),
  darkPinkColor: "#B3245F",
  darkYellowColor: "#8A5A00",
  dartexYellowColor: "#FFDD57",
  defaultTagColor: "#EEF1F7",
  defaultTagTextColor: "#454A57",
  fadedGreenColor: "#4A7A2E",
  fadedPinkColor: "#FDEAF1",
  fadedRedColor: "#BF4237",
  /** Red would say that something is wrong. */
  formInputActiveColor: () => (Marketplace.isFood() ? ink : look().accent),
  gameCardsCreamColor: "#FFF8E7",
  ghostWhiteColor: "#F6F7FA",
  grayColor: "#676D7B",
  greenColor: tint("#17753A"),
  lightBlueColor: "#EAF0FD",
  lightGrayColor: tint("#F1F2F6"),
  lightGreenColor: "#E6F4EA",
  lightOrangeColor: "#FFF1E0",
  lightPinkColor: "#FFF1F6",
  lightPurpleColor: "#F1ECFB",
  // Same value as `accentColor`, under a name of its own so that loaders can be recoloured
  // separately.
  loaderColor: () => look().accent,
  mediumPinkColor: "#E36A98",
  orangeColor: "#B04F00",
  paleBlack: "#3E414C",
  pinkColor: "#C9316F",
  purpleColor: "#6A3AB2",
  redColor: tint("#C62F2F"),
  sliderPagerActiveIndicatorColor: ink,
  sliderPagerIndicatorColor: "#C9CDD8",
  springTimeBlueColor: "#DCEBFB",
  steelColor: "#656B7A",
  whiteColor: tint(white),
  yellowColor: "#FFCF33",
};

/**
 * Several values repeat those of `general` as literals: green, red, orange and yellow have the
 * same codes there. Changing one group leaves the other as it was.
 */
const brand = {
  zarnBlack: ink,
  zarnGrey1: "#656B7A",
  zarnGrey2: "#8B91A0",
  zarnGrey3: "#D9DCE4",
  zarnGrey4: "#F3F4F8",
  zarnYellow: "#FFCF33",
  zarnSystemGreen: tint("#17753A"),
  zarnSystemOrange: "#B04F00",
  zarnSystemOrangeTint: "#FFF1E0",
  zarnSystemRed: tint("#C62F2F"),
  zarnSystemRedTint: "#FDECEC",
};

/**
 * Fixed colours: they stay as they are whichever marketplace is selected. `dailyLightGreen`
 * repeats the soft colour of `looks.daily` by hand, so the two have to be changed together.
 */
const daily = {
  dailyDarkGreen: tint("#0F5C36"),
  dailyDodgerBlueColor: tint("#2468D6"),
  dailyFlameOrangeColor: tint("#B04F00"),
  dailyGrayAthensColor: "#EEF0F4",
  dailyGrayManateeColor: "#676D7B",
  dailyGrayMischkaColor: "#D4D7E0",
  dailyGrayShuttleColor: "#5B6170",
  dailyGrayTunaColor: "#3A3D48",
  dailyGrayWhiteLilacColor: "#F5F6FA",
  dailyLightGreen: "#E6F4EC",
  dailyScotchMistColor: "#FFF8E0",
  dailyWillowBrookColor: "#DFF0E2",
};

const grocery = {
  groceryBaliHali: tint("#7C879C"),
  groceryBrightGray: "#3C4150",
  groceryFreebieBgColor: "#FFF6D6",
  groceryGhostWhiteColor: "#F6F7FA",
  groceryGold: "#8A6500",
  groceryGrayHeather: "#B5BCC8",
  groceryLemon: tint("#FFE04A"),
  groceryLightAccent: "#E6F4EC",
  groceryZarnOneColor: "#6A3AB2",
  groceryRed: "#C62F2F",
  groceryShuttleGray: "#5B6170",
  groceryTreePoppy: "#B04F00",
  groceryWhiteLilacColor: tint("#F3F4F9"),
  groceryZirconColor: "#F4F7FB",
};

const food = {
  foodBalticBlack: "#2B2D36",
  foodBlueColor: "#2A4FBC",
  foodBrightGray: "#E9EBF1",
  foodChineseBlack: "#17181D",
  foodDarkCharcoal: "#33353D",
  foodDuskBlueGray: "#5C667C",
  foodFloralWhite: "#FFF9F1",
  foodGhostPurple: "#F8F6FF",
  foodGhostPurple2: "#EFECFB",
  foodGreen: "#17753A",
  foodGreyProgress: "#DDE0E8",
  foodGullGray: "#6D7689",
  foodKellyGreenColor: tint("#1F8A2E"),
  foodLavenderGray: "#C4C8D6",
  foodLightBlueColor: "#EAF0FD",
  foodLightGray: "#F3F4F8",
  foodMediumGray: "#676D7B",
  foodMustardYellow: "#FFCE45",
  foodZarnOnePink: "#C9316F",
  foodZarnOneYellow: "#FFE04A",
  foodOuterSpace: "#2C313A",
  foodPaleBlack: "#3E414C",
  foodSlateGray: "#656B7A",
  foodSoftPink: "#FDECEC",
};

/**
 * `instantPrimaryColor` and `instantFadedBlueColor` repeat the accent and soft colour of
 * `looks.zarninstant` as literals and don't follow a change made there.
 */
const instant = {
  instantBadgeColor: "#C62F2F",
  instantBlueColor: "#2F56C9",
  instantBrownColor: "#7A4A21",
  instantCTAColor: "#2A2640",
  instantDarkBlueColor: "#2A2A72",
  instantDarkRedColor: "#A52222",
  instantDisabledButtonColor: "#F0F1F4",
  instantFadedBlueColor: "#EEEBFA",
  instantGrayColor: "#656B7A",
  instantGrayColor2: "#8B91A0",
  instantGreenColor: "#17753A",
  instantHighlightBlue: "#3A5BD9",
  instantLightGrayColor: "#F1F2F6",
  instantPrimaryColor: "#5039B8",
  instantProductBoxBorderGray: "#E6E8EE",
  instantRedColor: "#C62F2F",
  instantScreensBGColor: "#F6F7FA",
  instantStatusBlue: "#2468D6",
};

const game = {
  zurBlack: "#101014",
  zurGold: "#E8B64A",
  zurGray4: tint("#1C1D24"),
  zurGrayDark: "#2A2B33",
  zurOrange: "#FF8A3D",
  zurWhite: white,
  zurYellow: "#FFE04A",
};

/**
 * In this merge a later group would silently replace an earlier entry of the same name. The
 * prefixes of the groups after `general` keep the names apart, so a new colour should carry its
 * group's prefix.
 */
export class Colors extends themePart({
  ...general,
  ...brand,
  ...daily,
  ...grocery,
  ...food,
  ...instant,
  ...game,
}) {}
