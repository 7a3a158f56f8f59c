import { categories } from "../catalog/products";
import { findRestaurant, kitchenList } from "../catalog/restaurants";
import { type BackendAnswer, file, notFound, type Routes } from "../http";
import { animation } from "./animations";
import { emojiPicture } from "./assets";
import { drawBank } from "./banks";
import { campaigns } from "./campaigns";
import { drawDoorstep } from "./doorstep";
import { drawMap } from "./maps";
import { drawMembershipLogo } from "./membership";
import { type PaletteName, palettes } from "./palettes";
import { drawPoster, type Shape, shapes } from "./posters";
import { drawBrand, drawCategory, drawDish, drawOutletBanner, drawOutletLogo, drawProduct } from "./products";
import { video } from "./videos";

type Draw = (name: string) => BackendAnswer | undefined;

const svg = (content: string | undefined) => (content ? file("image/svg+xml", content) : undefined);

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

/** Every kind of picture, by the first part of its address. Names come without their file ending. */
const kinds: Record<string, Draw> = {
  emoji,
  switcher: (name) => emoji(switcherIcons[name] ?? ""),
  p: (key) => svg(drawProduct(key, 480, 552) ?? drawDish(key)),
  sq: (key) => svg(drawProduct(key, 480, 480) ?? drawDish(key)),
  deal: (key) => svg(drawProduct(key, 576, 400)),
  pdp: (key) => svg(drawProduct(key, 900, 900)),
  category: (name) => {
    const found = categories.get(name) ?? kitchenList.find(({ code }) => code === name);
    return found && svg(drawCategory(found.icon, name));
  },
  brand: (name) => svg(drawBrand(name)),
  bank: (name) => svg(drawBank(name)),
  outlet: (name) => {
    const restaurant = findRestaurant(name);
    return restaurant && svg(drawOutletLogo(restaurant));
  },
  "outlet-banner": (name) => {
    const restaurant = findRestaurant(name);
    return svg(restaurant ? drawOutletBanner(restaurant) : drawDish(name, 800, 400));
  },
  banner: (name) => {
    const [language, shape, campaign = ""] = name.split("/");
    if ((language !== "en" && language !== "ar") || !shape || !Object.hasOwn(shapes, shape)) return undefined;
    const poster = Object.hasOwn(campaigns, campaign) && campaigns[campaign as keyof typeof campaigns];
    return poster ? svg(drawPoster(poster, shape as Shape, language)) : undefined;
  },
  /** A campaign's colours without its words, for texts that the app writes. */
  ground: (name) =>
    Object.hasOwn(palettes, name)
      ? svg(
          drawPoster({ palette: name as PaletteName, title: { en: "", ar: "" }, symbols: [] }, "strip", "en"),
        )
      : undefined,
  animation,
  doorstep: () => svg(drawDoorstep()),
  membership: () => svg(drawMembershipLogo()),
  map: (name) => {
    const [latitude = Number.NaN, longitude = Number.NaN] = name.split(",").map(Number);
    return Math.abs(latitude) < 85 && Math.abs(longitude) <= 180
      ? svg(drawMap({ latitude, longitude }))
      : undefined;
  },
};

function draw(kind: string, rest: string): BackendAnswer {
  const picture = Object.hasOwn(kinds, kind) && kinds[kind]?.(rest.replace(/\.[a-z0-9]+$/, ""));
  if (!picture) throw notFound();
  return picture;
}

export const routes: Routes = {
  ...Object.fromEntries(Object.keys(kinds).map((kind) => [`GET /${kind}/*`, ({ rest }) => draw(kind, rest)])),
  /** Pages name some pictures by key alone; the key then begins with the kind. */
  "GET /cms/*": ({ rest }) => {
    const slash = rest.indexOf("/");
    return draw(rest.slice(0, slash), rest.slice(slash + 1));
  },
  "GET /video/*": video,
};
