/*
 * Answers requests for pictures. The first part of the address picks an entry in a table of kinds,
 * and the rest, without its file ending, goes to that entry as a name. Many entries draw SVG text
 * and have it turned into WebP, while maps and info icons are sent as SVG. A name that yields
 * nothing travels back as undefined and becomes a not-found answer in one place. Finished pictures
 * stay in memory up to a fixed number.
 */
import { categories } from "../catalog/products";
import { findRestaurant, kitchenList } from "../catalog/restaurants";
import { type BackendAnswer, file, notFound, type Routes } from "../http";
import { animation } from "./animations";
import { emojiPicture } from "./assets";
import { drawBank } from "./banks";
import { campaigns } from "./campaigns";
import { drawDoorstep } from "./doorstep";
import { drawCrest, drawMatch } from "./football";
import { drawFlag, drawGameBrand, drawGameCard, drawGameLogo } from "./gameCards";
import { drawGiftCard } from "./giftCards";
import { drawMap } from "./maps";
import { drawMembership } from "./membership";
import { type PaletteName, palettes } from "./palettes";
import { drawPoster, type Shape, shapes } from "./posters";
import {
  drawBrand,
  drawCategory,
  drawDish,
  drawOutletBanner,
  drawOutletLogo,
  drawProduct,
  drawReviewPhoto,
} from "./products";
import { rasterise } from "./rasterise";
import { video } from "./videos";

type Picture = BackendAnswer | undefined;
/**
 * An entry may answer at once or with a promise; draw awaits both in the same way.
 */
type Draw = (name: string) => Picture | Promise<Picture>;

/**
 * Passes undefined on, so a drawing function can refuse a name without an error of its own.
 */
const svg = (content: string | undefined) => (content ? file("image/svg+xml", content) : undefined);
/**
 * Being async, this gives a promise even when there is no content, so its result must be awaited
 * before it is tested.
 */
const webp = async (content: string | undefined) =>
  content ? file("image/webp", await rasterise(content)) : undefined;

/**
 * Codes as emojiPicture takes them: hexadecimal code points in lower case, joined by hyphens.
 */
const switcherIcons: Record<string, string> = {
  zarn: "1f6cd-fe0f",
  daily: "1f951",
  food: "1f354",
  zarninstant: "26a1",
  rerududire: "1f3ea",
  money: "1f45b",
};

function emoji(code: string) {
  const picture = emojiPicture(code);
  return picture && file("image/webp", picture);
}

/**
 * The colour goes into the markup as it is, so the caller has to check its form first.
 */
const drawInfo = (colour: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32" fill="none" stroke="#${colour}" stroke-width="2.5" ` +
  `stroke-linecap="round"><circle cx="16" cy="16" r="12"/><path d="M16 15v7"/>` +
  `<circle cx="16" cy="10.5" r=".6"/></svg>`;

/** Every kind of picture, by the first part of its address. Names come without their file ending. */
const kinds: Record<string, Draw> = {
  emoji,
  // Six hexadecimal digits in upper case, without the # that drawInfo adds: 2F56C9 is drawn,
  // 2f56c9 is not found.
  info: (colour) => svg(/^[0-9A-F]{6}$/.test(colour) ? drawInfo(colour) : undefined),
  switcher: (name) => emoji(switcherIcons[name] ?? ""),
  // Products are asked before dishes, so a key known to both shows the product.
  p: (key) => webp(drawProduct(key, 480, 552) ?? drawDish(key)),
  sq: (key) => webp(drawProduct(key, 480, 480) ?? drawDish(key)),
  deal: (key) => webp(drawProduct(key, 576, 400)),
  pdp: (key) => webp(drawProduct(key, 900, 900)),
  review: (name) => webp(drawReviewPhoto(name)),
  category: (name) => {
    // A product category comes before a kitchen with the same code.
    const found = categories.get(name) ?? kitchenList.find(({ code }) => code === name);
    return found && webp(drawCategory(found.icon, name));
  },
  brand: (name) => webp(drawBrand(name)),
  bank: (name) => webp(drawBank(name)),
  outlet: (name) => {
    const restaurant = findRestaurant(name);
    return restaurant && webp(drawOutletLogo(restaurant));
  },
  "outlet-banner": (name) => {
    const restaurant = findRestaurant(name);
    // A name that belongs to no restaurant is tried as a dish.
    return webp(restaurant ? drawOutletBanner(restaurant) : drawDish(name, 800, 400));
  },
  banner: (name) => {
    // A name such as "en/hero/" and a campaign's key falls into three parts. Without the third,
    // the campaign is empty.
    const [language, shape, campaign = ""] = name.split("/");
    // drawPoster reads the size of a shape without a check, so an unknown shape has to be turned
    // away here.
    if ((language !== "en" && language !== "ar") || !shape || !Object.hasOwn(shapes, shape)) return undefined;
    const poster = Object.hasOwn(campaigns, campaign) && campaigns[campaign as keyof typeof campaigns];
    return poster ? webp(drawPoster(poster, shape as Shape, language)) : undefined;
  },
  /** A campaign's colours without its words, for texts that the app writes. */
  ground: (name) =>
    Object.hasOwn(palettes, name)
      ? webp(
          drawPoster({ palette: name as PaletteName, title: { en: "", ar: "" }, symbols: [] }, "strip", "en"),
        )
      : undefined,
  "gift-card": (name) => {
    const [language, themeCode = ""] = name.split("/");
    return language === "en" || language === "ar" ? webp(drawGiftCard(themeCode, language)) : undefined;
  },
  "game-brand": (name) => webp(drawGameBrand(name)),
  "game-logo": (name) => webp(drawGameLogo(name)),
  "game-card": (code) => webp(drawGameCard(code)),
  flag: (code) => webp(drawFlag(code)),
  crest: (code) => webp(drawCrest(code)),
  match: (name) => webp(drawMatch(name)),
  animation,
  // Takes no name: whatever follows the kind in the address, the drawing is the same.
  doorstep: () => webp(drawDoorstep()),
  membership: (name) => webp(drawMembership(name)),
  map: (name) => {
    // A missing part is NaN, and so is one that isn't a number, such as "abc". Comparisons with
    // NaN are false, so both give undefined below.
    const [latitude = Number.NaN, longitude = Number.NaN] = name.split(",").map(Number);
    return Math.abs(latitude) < 85 && Math.abs(longitude) <= 180
      ? svg(drawMap({ latitude, longitude }))
      : undefined;
  },
};

/** About ten kilobytes each. */
const mostKept = 3000;
/**
 * Promises of pictures by kind and name. Nothing is ever removed, so once the map is full, further
 * pictures are drawn anew for each request.
 */
const kept = new Map<string, Promise<Picture>>();

async function draw(kind: string, rest: string): Promise<BackendAnswer> {
  // Cuts one ending: "25.2,55.3.svg" becomes "25.2,55.3". Map addresses need that ending, since
  // without it the last decimals would be taken for one and "25.2,55.3" would become "25.2,55".
  const name = rest.replace(/\.[a-z0-9]+$/, "");
  const known = kept.get(`${kind}/${name}`);
  // Object.hasOwn refuses inherited names such as "toString", which come from the address like any
  // other kind.
  const picture = known ?? Promise.resolve(Object.hasOwn(kinds, kind) ? kinds[kind]?.(name) : undefined);
  const drawn = await picture;
  if (!drawn) throw notFound();
  // Reached only after a picture was drawn, so unknown names and failures take no room. Requests
  // that overlap before this point each draw their own.
  if (!known && kept.size < mostKept) kept.set(`${kind}/${name}`, picture);
  return drawn;
}

/**
 * Every key of kinds gets its route here, so a new kind needs no further entry.
 */
export const routes: Routes = {
  ...Object.fromEntries(Object.keys(kinds).map((kind) => [`GET /${kind}/*`, ({ rest }) => draw(kind, rest)])),
  /** Pages name some pictures by key alone; the key then begins with the kind. */
  "GET /cms/*": ({ rest }) => {
    // Splits at the first slash alone, since names may hold more: "banner/en/hero/x" gives
    // "banner" and "en/hero/x".
    const slash = rest.indexOf("/");
    return draw(rest.slice(0, slash), rest.slice(slash + 1));
  },
  "GET /video/*": video,
};
