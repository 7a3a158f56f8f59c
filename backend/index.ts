/*
 * Takes a request, finds the handler for it and turns whatever goes wrong into an answer. At load,
 * the routes of all areas are merged into one map keyed by method and path; if two areas share a
 * key, the later in the list wins. A request passes from handle to answer, which checks its size,
 * settles the method, looks up the route and only then builds the Call that handlers receive.
 * Handlers refuse by throwing a Refusal, which handle renders in the asker's language.
 */
import * as addresses from "./addresses";
import * as locations from "./addresses/locations";
import * as ads from "./ads";
import * as backInStock from "./backInStock";
import * as cart from "./cart";
import * as recommendations from "./catalog/recommendations";
import * as suggestions from "./catalog/suggestions";
import * as checkout from "./checkout";
import * as firstCheckout from "./checkout/first";
import * as claims from "./claims";
import * as customer from "./customer";
import * as deviceVerification from "./deviceVerification";
import * as documents from "./documents";
import * as emiPlans from "./emiPlans";
import * as events from "./events";
import * as food from "./food";
import * as game from "./game";
import * as gameCards from "./gamecards";
import * as giftCards from "./giftcards";
import * as grocery from "./grocery";
import * as hastio from "./hastio";
import * as help from "./help";
import {
  type BackendAnswer,
  type BackendRequest,
  badRequest,
  type Call,
  type Handler,
  json,
  notFound,
  Refusal,
  type Routes,
  tooLarge,
} from "./http";
import * as instant from "./instant";
import * as live from "./live";
import * as membership from "./membership";
import * as messages from "./messages";
import * as models from "./models";
import * as money from "./money";
import * as orders from "./orders";
import * as express from "./orders/express";
import * as pagedOrders from "./orders/pagedList";
import * as shipments from "./orders/shipments";
import * as pages from "./pages";
import * as deals from "./pages/deals";
import * as stores from "./pages/stores";
import * as paymentCards from "./paymentCards";
import * as phoneCodes from "./phoneCodes";
import * as phones from "./phones";
import * as photos from "./photos";
import * as pictures from "./pictures";
import * as placeSearch from "./placeSearch";
import * as preferences from "./preferences";
import * as returns from "./returns";
import * as reviews from "./reviews";
import * as sellers from "./sellers";
import * as signIn from "./signIn";
import * as tickets from "./tickets";
import * as tradeIn from "./tradeIn";
import * as trouble from "./trouble";
import * as valuTenures from "./valuTenures";
import { visitOf } from "./visits";
import * as wallet from "./wallet";
import * as web from "./web";
import * as wheel from "./wheel";
import * as whoami from "./whoami";
import * as wishlists from "./wishlists";
import type { Country, Marketplace } from "./words";

export type { BackendAnswer, BackendRequest } from "./http";

/** A new area brings its own `routes` and is named here. */
const handlers = new Map<string, Handler>(
  [
    whoami,
    grocery,
    hastio,
    instant,
    food,
    membership,
    paymentCards,
    phoneCodes,
    preferences,
    photos,
    customer,
    cart,
    checkout,
    firstCheckout,
    signIn,
    phones,
    deviceVerification,
    messages,
    addresses,
    locations,
    placeSearch,
    pages,
    deals,
    stores,
    suggestions,
    recommendations,
    backInStock,
    sellers,
    ads,
    emiPlans,
    valuTenures,
    events,
    pictures,
    web,
    live,
    models,
    tradeIn,
    wheel,
    documents,
    wishlists,
    orders,
    pagedOrders,
    express,
    shipments,
    returns,
    reviews,
    claims,
    help,
    tickets,
    trouble,
    wallet,
    giftCards,
    gameCards,
    money,
    game,
  ].flatMap(({ routes }: { routes: Routes }) => Object.entries(routes)),
);

/** The route of the very path, else that of the longest "/*" above it. */
function find(method: string, path: string): { handler: Handler; rest: string } | undefined {
  const exact = handlers.get(`${method} ${path}`);
  if (exact) return { handler: exact, rest: "" };
  for (let end = path.lastIndexOf("/"); end >= 0; end = end > 0 ? path.lastIndexOf("/", end - 1) : -1) {
    const handler = handlers.get(`${method} ${path.slice(0, end)}/*`);
    if (handler) return { handler, rest: path.slice(end + 1) };
  }
  return undefined;
}

/**
 * The host decides first, then x-mp, then x-experience. An x-mp value that isn't listed is not
 * refused but falls through to the next header, and at last to "zarn".
 */
function marketplaceOf({ host, headers }: BackendRequest): Marketplace {
  if (/grocery|daily/.test(host)) return "daily";
  if (/instant|quickos/.test(host)) return "zarninstant";
  if (/food/.test(host)) return "food";
  const shop = headers["x-mp"];
  if (shop === "grocery" || shop === "daily") return "daily";
  if (shop === "zarninstant" || shop === "rerududire") return shop;
  const experience = headers["x-experience"];
  return experience === "food" || experience === "money" ? experience : "zarn";
}

function callOf(request: BackendRequest, rest: string): Call {
  // The whole header has to match, in lower case. "ar-sa" gives Arabic and SA, but "ar-kw" fails
  // as a whole and gives English and AE.
  const [, language, country] = /^(en|ar)-(ae|sa|eg)$/.exec(request.headers["x-locale"] ?? "") ?? [];
  let decoded: string;
  try {
    // Throws on a broken escape such as "%zz", which becomes a 400 here instead of a 500. Routes
    // are matched before this step, so an encoded slash in the path doesn't affect which one is
    // chosen.
    decoded = decodeURIComponent(rest);
  } catch {
    throw badRequest();
  }
  return {
    ...request,
    rest: decoded,
    language: language === "ar" ? "ar" : "en",
    country: (country?.toUpperCase() ?? "AE") as Country,
    marketplace: marketplaceOf(request),
    visit: visitOf(request.visitor),
  };
}

/** Photos are the largest that the app sends. */
export const largestBody = 20 * 1024 * 1024;

async function answer(request: BackendRequest): Promise<BackendAnswer> {
  if (request.body.length > largestBody) throw tooLarge();
  // Only a POST can stand for another method; the header is ignored on all others.
  const sent =
    request.method === "POST" ? (request.headers["x-http-method-override"] ?? "POST") : request.method;
  // The route keys have their methods in capitals, so an override of "delete" has to be raised to
  // match.
  const method = sent.toUpperCase();
  const found = find(method, request.path);
  if (!found) throw notFound();
  const call = callOf(request, found.rest);
  // The handler goes in as a function, so it doesn't run before meetTrouble is entered. Waiting
  // messages are asked about after it is done, and the header is put on a copy of its answer.
  const done = await trouble.meetTrouble(call, method, () => found.handler(call));
  return messages.messagesWait(call)
    ? { ...done, headers: { ...done.headers, "x-messages": "waiting" } }
    : done;
}

/** Answers one request to the shop's servers. Never rejects. */
export async function handle(request: BackendRequest): Promise<BackendAnswer> {
  try {
    // The await matters: returning the bare promise would let its rejection slip past the catch
    // below.
    return await answer(request);
  } catch (error) {
    // Read from the raw headers, since the failure may have come before a Call existed. Without
    // x-locale the browser's own language wish decides.
    const { accept, "accept-language": wish, "x-locale": locale = wish } = request.headers;
    const language = locale?.startsWith("ar") ? "ar" : "en";
    if (error instanceof Refusal) {
      const { words, status, fields } = error;
      // A caller whose accept header begins with text/html gets a page to read; all others get the
      // JSON record with the refusal's extra fields.
      if (!accept?.startsWith("text/html")) return json({ error: words[language], ...fields }, status);
      const headers = { "content-type": "text/html; charset=utf-8" };
      return { status, headers, body: web.webPage(words[language], "", language) };
    }
    // Whatever isn't a Refusal is unexpected: its details go to the log, and the caller gets only
    // a general apology.
    console.error(error);
    const sorry = { en: "Something went wrong on our side.", ar: "حدث خطأ من جهتنا." };
    return json({ error: sorry[language] }, 500);
  }
}
