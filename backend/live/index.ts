/*
 * Serves a live shopping show: a token for signed-in customers, a list of streams and the player
 * page itself. The products of the show are picked once, when the module loads, but their prices,
 * names and links are worked out on each request. The show route reads language and country from
 * the path, turns each picked product into an entry with entryOf, and hands the entries to player,
 * which returns the finished HTML.
 */
import { randomUUID } from "node:crypto";
import { currentAccount } from "../accounts";
import { fils, priceWords } from "../cart/money";
import { priceNow } from "../catalog/find";
import { pathOf } from "../catalog/hits";
import { type Product, products } from "../catalog/products";
import { type Call, json, notFound, Refusal, type Routes } from "../http";
import { speakTo } from "../pages/pieces";
import { cdn } from "../pictures/addresses";
import { productKeys } from "../pictures/products";
import type { Country, Language } from "../words";
import { player, type ShownProduct } from "./player";

/** Where a show for this customer runs. */
export const showAddress = ({ language, country }: { language: Language; country: Country }) =>
  `https://live.zarn.example/show/${language}-${country.toLowerCase()}`;

/**
 * The index counts products that passed the first filter, so matches 0, 9, 18 and so on are taken,
 * eight at most. Stock is read at load: a product that sells out later stays in the show.
 */
const shown = products
  .filter(({ shelf, stock, sizes }) => shelf === "goods" && stock > 3 && sizes.length === 0)
  .filter((_, index) => index % 9 === 0)
  .slice(0, 8);

/**
 * The price in words comes from priceNow, while original and discounted are the bare numbers of
 * the country's price. Without a sale price both numbers are the same.
 */
const entryOf = (product: Product, country: Country, language: Language): ShownProduct => {
  const { price, salePrice } = product.price[country];
  return {
    id: product.sku,
    link: `https://www.zarn.example/uae-${language}${pathOf(product)}`,
    name: product.name[language],
    picture: `${cdn}/sq/${productKeys(product.sku)[0]}.webp`,
    price: priceWords(fils(priceNow(product, country)), country)[language],
    original: price,
    discounted: salePrice ?? price,
  };
};

/** For a minute. Guests are told in the player why they see nothing. */
function broadcastToken(call: Call) {
  if (currentAccount(call)) return json({ token: randomUUID(), tokenRefreshInterval: 60_000 });
  const say = speakTo(call);
  const detail = {
    title: say("For our customers", "لعملائنا"),
    subtitle: say("Sign in, and it begins.", "سجّل الدخول لتبدأ المشاهدة."),
    ctaType: "refresh",
  };
  // The language is already chosen in detail, so en and ar carry the same title. The player's
  // details travel as a JSON string inside the refusal.
  throw new Refusal(403, { en: detail.title, ar: detail.title }, { detail: JSON.stringify(detail) });
}

export const routes: Routes = {
  "GET /_svc/mp-ipl-api/club/token": broadcastToken,
  "GET /broadcast/tonight.json": () => json({ streams: [{ url: `${cdn}/video/match-highlights.mp4` }] }),
  "GET /show/*": ({ rest }) => {
    // "en-ae" gives "en" and "ae"; any other shape gives an empty list, so language is undefined
    // and the answer is not found. The country is put back into capitals below because prices are
    // keyed that way.
    const [, language, country = ""] = /^(en|ar)-(ae|sa|eg)$/.exec(rest) ?? [];
    if (language !== "en" && language !== "ar") throw notFound();
    const entries = shown.map((product) => entryOf(product, country.toUpperCase() as Country, language));
    return {
      status: 200,
      headers: { "content-type": "text/html; charset=utf-8", "cache-control": "no-store" },
      body: player(entries, language),
    };
  },
};
