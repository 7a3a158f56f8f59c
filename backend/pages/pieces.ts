/*
 * Holds the builders that the page makers share: small functions that take an asker and return
 * plain data for banners, rows, sections and whole pages. Data flows inwards: banners and headers
 * go into rows, rows into `section`, sections into `page`. Texts are picked from an English and
 * Arabic pair by the asker's language at the moment of building, so the finished page holds one
 * language only. Nothing here keeps state between calls.
 */
import type { AdSlot } from "../../src/cms/ads/AdBanners/AdsManager";
import type { CmsBanner } from "../../src/cms/banners/CmsBanner";
import type { CmsModuleHeader } from "../../src/cms/CmsPage";
import type { AdLabel } from "../../src/kit/Sponsored";
import { brands } from "../catalog/brands";
import { type Category, categories } from "../catalog/products";
import { type Kitchen, kitchenList } from "../catalog/restaurants";
import type { Call } from "../http";
import { isMember } from "../membership/members";
import { cdn, pictures } from "../pictures/addresses";
import { type CampaignName, campaigns } from "../pictures/campaigns";
import { ratioOf, type Shape } from "../pictures/posters";
import type { Words } from "../words";
import type { CmsModuleItem, CmsSection, PlainSection, Position, Row, StaticPage } from "./records";

/** Who a page is made for. */
export type Asker = Pick<Call, "country" | "language" | "marketplace" | "visit">;

/** Answers what is said to an asker, from both languages. */
export const speakTo =
  ({ language }: Pick<Asker, "language">) =>
  (en: string, ar: string): string =>
    ({ en, ar })[language];

/** A promotion's place in the shop: its code, and where it stands. */
export const gapt = (name: string, position: string) => ({ name, position });

/**
 * The shape leads in the picture's key: the "hero" of "tea-time" is asked for as `hero/tea-time`.
 */
export const bannerPicture = (name: CampaignName, shape: Shape, { language }: Asker) =>
  pictures.banner(`${shape}/${name}`, language);

/** The word on a banner that someone pays for. */
export const sponsoredLabel = ({ language }: Pick<Asker, "language">): AdLabel => ({
  text: { en: "Sponsored", ar: "إعلان ممول" }[language],
  bgColor: "#FFFFFFD9",
  textColor: "#4B5060",
  paddingHorizontal: 6,
});

/** A place that the ad server may fill. */
export const slotOf =
  (shape: Shape) =>
  (slotId: string): AdSlot => ({ slotId, ratio: ratioOf(shape) });

export function campaignBanner(campaign: CampaignName, shape: Shape, asker: Asker, place: string): CmsBanner {
  // Whoever has joined may bring a friend.
  const name = campaign === "members-save" && isMember(asker) ? "members-invite" : campaign;
  // Picture, link, text and promotion code must all be read from `name`, not `campaign`; otherwise
  // a member would see the invitation but follow the link of the offer to join.
  return {
    imageUrl: bannerPicture(name, shape, asker),
    ratio: ratioOf(shape),
    linkUrl: campaigns[name].link,
    altText: campaigns[name].title[asker.language],
    gapt: gapt(name, place),
  };
}

export function header(
  { language }: Asker,
  title: Words,
  more: { link?: string; endTime?: number } = {},
): CmsModuleHeader {
  // Link and timer are spread in only when given, so a header without them lacks those keys
  // altogether. An `endTime` of 0 counts as no timer.
  return {
    titleText: title[language],
    ...(more.link ? { linkText: { en: "View all", ar: "عرض الكل" }[language], linkUrl: more.link } : {}),
    ...(more.endTime ? { endTime: more.endTime, timerBgColor: "#FDECEC", timerFontColor: "#C62B38" } : {}),
  };
}

/** A round tile with the name below it. */
function categoryTile({ code, name }: Category | Kitchen, { language }: Asker): CmsBanner {
  return {
    imageUrl: `${cdn}/category/${code}.png`,
    ratio: 100,
    linkUrl: `/${code}`,
    titleText: name[language],
    titleTextFontSize: 11,
    titleTextFontWeight: "normal",
    textAlign: "center",
    gapt: gapt(`category-${code}`, "tiles"),
  };
}

export const tilesOf = (codes: string, asker: Asker): CmsBanner[] =>
  codes.split(" ").flatMap((code) => {
    // A category wins over a kitchen with the same code. A code found in neither is dropped
    // without an error, so a row can come out shorter than its list of codes.
    const found = categories.get(code) ?? kitchenList.find((kitchen) => kitchen.code === code);
    return found ? [categoryTile(found, asker)] : [];
  });

export const brandTile = (code: string, { language }: Asker): CmsBanner => ({
  imageUrl: `${cdn}/brand/${code}.png`,
  ratio: 66.67,
  linkUrl: `/store/${code}`,
  altText: brands[code]?.[language],
  gapt: gapt(`brand-${code}`, "brands"),
});

export function productRow(
  asker: Asker,
  title: Words,
  productUrl: string,
  more: Partial<Row<"productCarousel">> & { endTime?: number } = {},
): Row<"productCarousel"> {
  // `endTime` belongs to the header, so it is taken out before the rest is spread over the row.
  const { endTime, ...members } = more;
  // The "View all" link shows the same products without the row's cap: `/deals?limit=5` becomes
  // `/deals`.
  const link = productUrl.replace(/[?&]limit=\d+/, "");
  // Each run of other signs in the address turns into one dash, so `/deals?category=fresh` gives
  // `row-deals-category-fresh`; two rows with the same address share a code unless `more` sets
  // one. `members` is spread last and therefore replaces the defaults, the limit of 12 and the
  // whole header included.
  return {
    type: "productCarousel",
    name: title.en,
    moduleHeader: header(asker, title, { link, endTime }),
    widgetCode: `row${productUrl.replace(/\W+/g, "-")}`,
    productUrl,
    limit: 12,
    ...members,
  };
}

export const searchPlaceholders = (asker: Asker, options: [en: string, ar: string][]) => ({
  options: options.map(([en, ar]) => ({ en, ar })[asker.language]),
  scrollDelay: 2400,
  scrollSpeed: 500,
  bounce: 0.6,
});

/** Rows on the page's own ground stand closer together than those with a colour around them. */
const closeTogether = { top: 12, bottom: 12 };

/**
 * The default spacing is spread before the module, so a module's own `outerSpacing` wins. With a
 * colour the modules pass through untouched.
 */
export const section = (
  modules: CmsModuleItem[],
  bgColor?: string,
  position: Position = "top",
): PlainSection =>
  bgColor
    ? { position, bgColor, modules }
    : { position, modules: modules.map((module) => ({ outerSpacing: closeTogether, ...module })) };

/**
 * `data` stands after `more`, so the extras can replace the address or the analytics but never the
 * sections.
 */
export const page = (path: string, data: CmsSection[], more: Partial<StaticPage> = {}): StaticPage => ({
  type: "static",
  canonical_url: path,
  analytics: { ed: { page: path }, td: path },
  ...more,
  data,
});
