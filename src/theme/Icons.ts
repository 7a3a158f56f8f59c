/*
 * Gathers the app's icons into one class from four groups: pictures named in a JSON table, getters
 * that choose a picture by a code or key, animations built by the scene functions, and drawn
 * components. `pictures` is built first, when the module loads, because the lookup tables after it
 * take their getters from it. A call then goes from a code through its table to a getter, with a
 * default for codes the table lacks. The groups are merged for `themePart`, and `Icons` adds the
 * one tag that depends on reading direction, along with the theme and locale it was last made for.
 */
import { I18n } from "../i18n/I18n";
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceContext, MarketplaceKey } from "../marketplace/MarketplaceContext";
import { DailyExperiences } from "../store/DailyExperiences";
import { ShippingPreferencesCodes } from "../store/ShippingPreferencesCodes";
import { arrow, check, emptyingHeart, fillingHeart, flash, gift, ride, star } from "./animations/scenes";
import { looks } from "./Colors";
import { drawn } from "./drawn";
import table from "./icons.json";
import { type PictureSource, pictureGetter } from "./pictureGetter";
import tabTable from "./tabs.json";
import { themePart } from "./themePart";

export type { PictureSource };

/** A document for `platform.views.VectorAnimation`. */
export type AnimationSource = object;

/**
 * Leaves out the `money` and `hastio` families: their names get no getter and no place in
 * `IconName`, unless another family has the same name.
 */
const { money: _money, hastio: _hastio, ...named } = table;

/**
 * The condition makes the type run over each family of the union in turn. A plain `keyof` of the
 * union would give only the names that all families share.
 */
type NamesOf<Family> = Family extends unknown ? keyof Family : never;
export type IconName = NamesOf<(typeof named)[keyof typeof named]>;

/**
 * Families are flattened, so a name found in two of them ends as one entry. The cast is needed
 * because `Object.fromEntries` forgets the exact names.
 */
const pictures = Object.fromEntries(
  Object.values(named)
    .flatMap((icons) => Object.keys(icons))
    .map((name) => [name, pictureGetter(name)]),
) as Record<IconName, () => PictureSource>;

/** The icons of the tabs that the server describes; a key without one gets the default's. */
function tabs(icons: Record<string, string>, fallback: string) {
  // Runs once for each state, so all getters of a state are made up front and a later call is just
  // a lookup.
  const getter = (isSelected: boolean) => {
    const getters = new Map(
      Object.entries(icons).map(([key, drawing]) => {
        // One with a colour of its own looks the same in both states.
        const isFixed = drawing.includes(" ") || !isSelected;
        // A drawing `home`, for example, gives `tabs/home` unselected and `tabs/home-fill
        // blackColor` selected. One written as `home redColor` contains a space, so it stays
        // `tabs/home redColor` in both states.
        return [key, pictureGetter(`tabs/${drawing}${isFixed ? "" : "-fill blackColor"}`)];
      }),
    );
    // `fallback` has to be a key of `icons`. The cast hides the undefined that `get` would
    // otherwise answer, and the first unknown key would then fail on the call.
    const standard = getters.get(fallback) as () => PictureSource;
    return (key?: string | null): PictureSource => (getters.get(key ?? "") ?? standard)();
  };
  // Unselected first, selected second. The destructurings below depend on this order.
  return [getter(false), getter(true)] as const;
}

const [dynamicTab, dynamicTabSelected] = tabs(tabTable.main, "discount-badge");
const [dailyDynamicTab, dailyDynamicTabSelected] = tabs(tabTable.daily, "deals");
const [instantDynamicTab, instantDynamicTabSelected] = tabs(tabTable.instant, "trending");
const [foodDynamicTab, foodDynamicTabSelected] = tabs(tabTable.food, "offers");

const { INSTANT, SAME_DAY_DELIVERY, NEXT_DAY_DELIVERY, TWO_DAY_DELIVERY, CONTACTLESS_DELIVERY } =
  ShippingPreferencesCodes;

/**
 * Codes missing here get `dailyDefaultShipping` from the callers, next-day and two-day delivery
 * among them.
 */
const dailyShipping: Record<string, () => PictureSource> = {
  [SAME_DAY_DELIVERY]: pictures.dailySameDay,
  [CONTACTLESS_DELIVERY]: pictures.dailyDoor,
};

/**
 * Next-day and two-day delivery share a picture. A code that is not listed ends as `consolidation`
 * in `shippingMethod`.
 */
const mainShipping: Record<string, () => PictureSource> = {
  [SAME_DAY_DELIVERY]: pictures.sameDay,
  [NEXT_DAY_DELIVERY]: pictures.getItTomorrow,
  [TWO_DAY_DELIVERY]: pictures.getItTomorrow,
  [CONTACTLESS_DELIVERY]: pictures.door,
};

/**
 * Keyed by the badge text that `foodBadge` receives; any other text gets `foodBadgeDefault`.
 */
const foodBadges: Record<string, () => PictureSource> = {
  new: pictures.foodBadgeNew,
  top_rated: pictures.foodBadgeTopRated,
  popular: pictures.foodBadgePopular,
  healthy: pictures.foodBadgeHealthy,
  spicy: pictures.foodBadgeSpicy,
  vegetarian: pictures.foodBadgeVegetarian,
};

const keyed = {
  dynamicTab,
  dynamicTabSelected,
  dailyDynamicTab,
  dailyDynamicTabSelected,
  instantDynamicTab,
  instantDynamicTabSelected,
  foodDynamicTab,
  foodDynamicTabSelected,

  // Asks for the marketplace on each call, so one code can give two pictures: same-day delivery is
  // `dailySameDay` while `isDaily()` holds and `sameDay` otherwise.
  shippingMethod: (code?: string): PictureSource =>
    Marketplace.isDaily()
      ? (dailyShipping[code ?? ""] ?? pictures.dailyDefaultShipping)()
      : (mainShipping[code ?? ""] ?? pictures.consolidation)(),
  // Uses the daily table without asking which marketplace is selected, unlike `shippingMethod`.
  dailyItemsGroupMessage: (code?: string): PictureSource =>
    (dailyShipping[code ?? ""] ?? pictures.dailyDefaultShipping)(),
  /** The mode's getter, not its picture. */
  dailyExperienceIcons: (): Partial<Record<string, () => PictureSource>> => ({
    [DailyExperiences.AUTO_CHECKOUT]: pictures.dailyMorningGreen,
    [DailyExperiences.AUTO_DELIVERY]: pictures.dailyAutoDeliveryGreen,
    [DailyExperiences.MANUAL_CHECKOUT]: pictures.dailyClockGreen,
  }),
  foodBadge: (badge?: string): PictureSource => (foodBadges[badge ?? ""] ?? pictures.foodBadgeDefault)(),
  ratingStars: (isFilled = false): PictureSource =>
    (isFilled ? pictures.ratingStarFilled : pictures.ratingStarEmpty)(),
  radioChecked: (_context?: MarketplaceContext): PictureSource => pictures.radioChecked(),
  radioUnchecked: (_context?: MarketplaceContext): PictureSource => pictures.radioUnchecked(),
};

const orange = "#F0842C";
const blue = "#2F56C9";
/**
 * Taken from `looks` when the module loads, so it is instant's brand colour under every selection.
 */
const purple = looks.zarninstant.brand;

/**
 * Entries are functions, so no scene is built until its icon is asked for.
 */
const animated = {
  checkoutArrowAnimation: (): AnimationSource => arrow("Checkout arrow", "#FFFFFF"),
  checkoutDartexAnimation: (): AnimationSource => ride("Express on its way", orange, { frames: 306 }),
  dailyInstantAnimation: (): AnimationSource => flash("Instant"),
  dailyInstantTagAnimated: (): AnimationSource => flash("Instant tag", purple),
  // Answers an animation for the instant code and a picture for the rest, so the caller has to
  // tell the two apart. Naming `animated` inside its own definition works because the body runs
  // after the constant is set, and the written return type spares the compiler a circular
  // inference.
  dailyPDPStickyHeaderIcon: (code?: string): AnimationSource | PictureSource =>
    code === INSTANT ? animated.dailyInstantAnimation() : keyed.dailyItemsGroupMessage(code),
  favouriteAnimation: (): AnimationSource => fillingHeart("Favourite", "#C9316F"),
  foodDealCategoryTitleAnimation: (): AnimationSource => star("Deal of the day", 2),
  /** The heart stands in the middle half, on a disc; the sparks fly beyond it. */
  foodFavoriteAnimation: (isFavorite = false, isBlack = false): AnimationSource =>
    (isFavorite ? emptyingHeart : fillingHeart)("Favourite restaurant", isBlack ? "#1D1E24" : "#C92C39", 40),
  foodGiftJumpingAnimation: (): AnimationSource => gift("Jumping gift", true, { frames: 204 }),
  orderConfirmedCheckmarkAnimation: (): AnimationSource => check("Order confirmed"),
  personalizedExperienceSuccessAnimation: (): AnimationSource => check("All set"),
  productDetailsTickAnimation: (): AnimationSource => check("Added"),
  // Unlike `keyed.shippingMethod` it doesn't depend on the marketplace. An unknown or absent code
  // falls through to the closed comparison at the end and gets the single parcel.
  shippingMethodAnimation: (code?: string): AnimationSource => {
    if (code === SAME_DAY_DELIVERY) return flash("Same day", orange);
    if (code === NEXT_DAY_DELIVERY || code === TWO_DAY_DELIVERY) return ride("Next day", orange);
    return code === CONTACTLESS_DELIVERY ? check("Left at the door", blue) : gift("In one parcel", false);
  },
  zurLoaderAnimation: (): AnimationSource => star("Loading", 1),
  starAnimation: (position = 5): AnimationSource => star(`Star ${position}`, position),
  // This box and the empty one below share name, version and size; they differ in the flag and in
  // the number of frames, 150 against 249.
  stwBoxAnimation: (): AnimationSource =>
    gift("Gift Box", true, { version: "5.9.0", frames: 150, size: [893, 1112] }),
  stwEmptyBoxAnimation: (): AnimationSource =>
    gift("Gift Box", false, { version: "5.9.0", frames: 249, size: [893, 1112] }),
  thankyouTick: (): AnimationSource => check("Thank you"),
  unlockedFreebieAnimation: (): AnimationSource => gift("Gift unlocked", true, { frames: 120 }),
};

/** Components that a screen places like any other, with the properties of a vector view. */
const drawnIcons = {
  foodPinkArrow: drawn("foodPinkArrow", 6, 7),
  foodPinkArrowDown: drawn("foodPinkArrowDown", 21, 20),
  foodDealCategoryHeader: drawn("foodDealCategoryHeader", 393, 16),
  foodDealCategoryFooter: drawn("foodDealCategoryFooter", 393, 16),
  foodCalendarUtensils: drawn("foodCalendarUtensils", 29, 29),
  foodCalendarUtensilsWhite: drawn("foodCalendarUtensilsWhite", 63, 64),
  foodArrowBoxRight: drawn("foodArrowBoxRight", 28, 20),
  foodCheckGreenCircle: drawn("foodCheckGreenCircle", 28, 28),
  foodCheckGreenCircleSmall: drawn("foodCheckGreenCircleSmall", 14, 14),
  foodGrayExclamation: drawn("foodGrayExclamation", 13, 14),
  foodCalendarGrayOutline: drawn("foodCalendarGrayOutline", 22, 22),
  foodRewardUnlocked: drawn("foodRewardUnlocked", 16, 16),
  foodRewardLocked: drawn("foodRewardLocked", 10, 12),
  foodPickupBag: drawn("foodPickupBag", 61, 60),
  orderCopyBlueBtn: drawn("orderCopyBlueBtn", 14, 16),
};

const newTag = drawn("foodNewShimmerTag", 42, 17);
const newTagArabic = drawn("foodNewShimmerTagArabic", 42, 16);

/**
 * The app's icons by name. `ThemeManager.icons.back()` answers a React element, which the kit's
 * `Image` (`<Image source={icons.back()} style={…} />`) and the options of the navigation host's bars
 * take as they are. Its style sets its size, and `tintColor` its colour. What points along the reading
 * direction turns round by itself where that runs right to left.
 *
 * A new icon is a line in icons.json; `node scripts/icons.mjs` then fetches its drawing.
 */
export class Icons extends themePart({ ...pictures, ...keyed, ...animated, ...drawnIcons }) {
  /** What the current theme was made for. */
  static theme: MarketplaceKey | undefined;
  /**
   * Static, so one value serves all instances, and each construction overwrites it.
   */
  static locale: string | undefined;

  /** Fixed when the theme is made, as the language is. */
  readonly foodNewShimmerTag = I18n.isRTL() ? newTagArabic : newTag;

  /**
   * The defaults are read at each construction: `new Icons()` keeps the last theme and locale, and
   * `new Icons("food")` changes only the theme. Passing undefined also keeps the old value.
   * `foodNewShimmerTag` is set right after `super()`, before the two assignments, which is why it
   * has to ask `I18n` and cannot rely on `Icons.locale`.
   */
  constructor(theme = Icons.theme, locale = Icons.locale) {
    super();
    Icons.theme = theme;
    Icons.locale = locale;
  }
}
