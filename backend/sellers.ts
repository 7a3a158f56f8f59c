/*
 * Answers requests for a seller's public profile. The route checks the partner code, which is cut
 * down to the seller's own code and looked up by name; an unknown one ends as not found. The
 * figures come from draws seeded with that code instead of stored records, and the rating and
 * number of ratings then shape both the breakdown and the sample reviews. Whether the seller is
 * known decides how much of the profile is sent.
 */
import type { SellerProfileData } from "../src/reviews/SellerProfileData";
import { brands } from "./catalog/brands";
import { chance } from "./catalog/chance";
import { countries } from "./countries";
import { badRequest, type Call, json, notFound, type Routes, readFields } from "./http";
import { cdn, pictures } from "./pictures/addresses";
import { breakdownOf, inShort, writtenAboutSeller } from "./reviews/written";
import type { Words } from "./words";

const ownName: Words = { en: "Zarn", ar: "زارن" };

/** The shop itself sells, and so does every brand. Partner codes are "p-" and the seller. */
export const sellerName = (seller: string): Words | undefined =>
  seller === "zarn" ? ownName : Object.hasOwn(brands, seller) ? brands[seller] : undefined;

/**
 * Only one prefix at the very start is removed, so "p-zarn" becomes "zarn", and a bare "zarn"
 * stays as it is.
 */
export const sellerOfPartner = (partnerCode: string): string => partnerCode.replace(/^p-/, "");

/** How a seller does. Every other one is too new to be judged. */
export function figuresOf(seller: string) {
  // The shop itself skips the draw, so it can never come out as new.
  const isKnown = seller === "zarn" || chance(`${seller}:known`) >= 0.5;
  // Each figure has its own seed, so adding one doesn't shift the others. Were every draw 0.5, the
  // rating would be 4.3, the share 90, the years 4 and the customers 2290; squaring keeps most
  // sellers small. New sellers get figures too, so callers must look at isKnown before showing
  // them.
  return {
    isKnown,
    rating: Math.round((3.6 + chance(`${seller}:rating`) * 1.4) * 10) / 10,
    positiveShare: 80 + Math.floor(chance(`${seller}:share`) * 20),
    years: 1 + Math.floor(chance(`${seller}:since`) * 7),
    customers: 40 + Math.floor(chance(`${seller}:customers`) ** 2 * 9000),
  };
}

/** Every fourth customer gives stars; those who are new here have none. */
export const ratingsOfSeller = (seller: string): number => {
  // With 2290 customers a known seller has 573 ratings, as 572.5 is rounded up. Zero for a new one
  // also means that no reviews are written about it.
  const { isKnown, customers } = figuresOf(seller);
  return isKnown ? Math.ceil(customers / 4) : 0;
};

const emoji = (code: string) => `${cdn}/emoji/${code}.png`;

/**
 * The order here is the order on the page, for tooltips, badges and metrics alike. The two lists
 * below refer to these ids, and an id without a match is dropped silently.
 */
const explanations: readonly [id: string, icon: string, title: Words, description: Words][] = [
  [
    "rating",
    "2b50",
    { en: "Seller rating", ar: "تقييم البائع" },
    {
      en: "The average of what customers gave in the last 12 months, out of 5.",
      ar: "متوسط تقييمات العملاء خلال آخر 12 شهرًا، من 5.",
    },
  ],
  [
    "fast",
    "1f680",
    { en: "Quick to send", ar: "سريع الإرسال" },
    {
      en: "Sends almost every order on the day that it comes in.",
      ar: "يرسل كل الطلبات تقريبًا في يوم وصولها.",
    },
  ],
  [
    "trusted",
    "1f91d",
    { en: "Trusted for years", ar: "موثوق منذ سنوات" },
    {
      en: "Has sold here for more than three years and kept its promises.",
      ar: "يبيع هنا منذ أكثر من ثلاث سنوات ويفي بوعوده.",
    },
  ],
  [
    "loved",
    "1f496",
    { en: "Customers come back", ar: "عملاؤه يعودون إليه" },
    { en: "Every third customer has bought here before.", ar: "كل ثالث عميل اشترى منه من قبل." },
  ],
  [
    "as_described",
    "1f3af",
    { en: "As described", ar: "مطابق للوصف" },
    {
      en: "How many parcels held just what the page had promised.",
      ar: "نسبة الطرود التي احتوت ما وعدت به الصفحة تمامًا.",
    },
  ],
  [
    "on_time",
    "23f0",
    { en: "On time", ar: "في الموعد" },
    { en: "How many parcels came by the promised day.", ar: "نسبة الطرود التي وصلت في اليوم الموعود." },
  ],
];
/**
 * Sellers get the first one, two or three of these, so the order matters: every known seller has
 * "fast", and "loved" comes only with both others. A draw of 0.5 gives two.
 */
const badges = ["fast", "trusted", "loved"];
const metrics = ["as_described", "on_time"];

function profile(partnerCode: string, call: Call): SellerProfileData {
  const seller = sellerOfPartner(partnerCode);
  const name = sellerName(seller);
  if (!name) throw notFound();
  const { country, language } = call;
  const { cities, careNumber } = countries[country];
  const { isKnown, rating, positiveShare, years, customers } = figuresOf(seller);
  // The draw picks among the first three cities, so a country has to list at least three for the
  // address below to be complete.
  const city = cities[Math.floor(chance(`${seller}:city`) * 3)]?.[language];
  const explained = ([id, icon, title, description]: (typeof explanations)[number]) => ({
    id,
    icon: emoji(icon),
    title: title[language],
    description: description[language],
  });
  const known = explanations.map(explained);
  // Filters the explanations instead of looking up each id, so the result follows their order and
  // not that of the ids.
  const about = (ids: string[]) => known.filter(({ id }) => ids.includes(id));
  const ratings = ratingsOfSeller(seller);
  // Spreading false adds nothing, so for a new seller the fields are absent, not empty. The
  // snapshot is sent either way, with counts of zero when there are no ratings.
  return {
    sellerName: name[language],
    legalName: {
      en: `${name.en} General Trading and Electronic Commerce Company, Limited Liability`,
      ar: `شركة ${name.ar} للتجارة العامة والتجارة الإلكترونية ذات المسؤولية المحدودة`,
    }[language],
    joiningDate: String(new Date().getFullYear() - years),
    assets: {
      ...(seller === "zarn" ? {} : { logo: `${cdn}/brand/${seller}.png` }),
      banner: pictures.banner("cover/big-weekend", language),
    },
    tooltips: known,
    // Who is new here has little to tell.
    ...(isKnown && {
      location: { en: `Trade Street 12, ${city}`, ar: `شارع التجارة 12، ${city}` }[language],
      contact: careNumber,
      email: `${seller}+shop@sellers.zarn.example`,
      rating: {
        id: "rating",
        partnerRating: rating,
        positiveSellerRating: positiveShare,
        totalRating: ratings,
        breakdown: breakdownOf(rating, ratings),
      },
      uniqueCustomers: customers,
      badgesNew: about(badges.slice(0, 1 + Math.floor(chance(`${seller}:badges`) * 3))),
      partnerMetric: about(metrics).map(({ id, title }) => ({
        id,
        title,
        value: id === "as_described" ? positiveShare : 55 + Math.floor(chance(`${seller}:time`) * 45),
      })),
    }),
    reviewsSnapshot: inShort(writtenAboutSeller(seller, rating, ratings)),
  };
}

export const routes: Routes = {
  "POST /_svc/mp-trust-api/seller-profile/seller-performance/": (call) => {
    const { idPartner } = readFields(call);
    // The code is cut with a string method further on, so any other type has to be turned away
    // here.
    if (typeof idPartner !== "string") throw badRequest();
    return json(profile(idPartner, call));
  },
};
