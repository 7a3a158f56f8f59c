import type { CustomerReviewRecord, RatingCount } from "../../src/reviews/CustomerReviewsData";
import { chance, pick } from "../catalog/chance";
import type { Product } from "../catalog/products";
import { pictures } from "../pictures/addresses";
import {
  additions,
  complaints,
  headlines,
  names,
  type Opinion,
  opinionsOf,
  opinionsOfSellers,
  type Tongue,
} from "./opinions";

export interface Written extends CustomerReviewRecord {
  uid: string;
  rating: number;
  createdAt: string;
  helpfulCount: number;
  language: Tongue;
}

const day = 24 * 60 * 60_000;
const stars = [5, 4, 3, 2, 1];
const column = { en: 1, ar: 2, fr: 3 } as const;

/** How `total` customers rate who give `average` stars between them. */
export function breakdownOf(average: number, total: number): RatingCount[] {
  // Each star fewer is given by a fixed share of those who gave one more.
  const sharesAt = (share: number) => {
    const parts = stars.map((_, index) => share ** index);
    const sum = parts.reduce((all, part) => all + part, 0);
    return parts.map((part) => part / sum);
  };
  const meanOf = (shares: readonly number[]) =>
    shares.reduce((sum, share, index) => sum + share * (stars[index] ?? 0), 0);
  let [low, high] = [0, 1];
  for (let round = 0; round < 20; round++) {
    const middle = (low + high) / 2;
    if (meanOf(sharesAt(middle)) > average) low = middle;
    else high = middle;
  }
  const counts = sharesAt(low).map((share) => Math.floor(share * total));
  const rest = total - counts.reduce((sum, count) => sum + count, 0);
  const breakdown = stars.map((rating, index) => ({
    rating,
    count: (counts[index] ?? 0) + (index === 0 ? rest : 0),
  }));
  // Those who are left over have given too much: some take a star back.
  const given = breakdown.reduce((sum, { rating, count }) => sum + rating * count, 0);
  for (let excess = given - Math.round(average * total); excess > 0; excess--) {
    const from = breakdown.findIndex(({ count }) => count > 0);
    const [generous, next] = breakdown.slice(from);
    if (!generous || !next) break;
    generous.count -= 1;
    next.count += 1;
  }
  return breakdown;
}

/** Some begin with what strikes them, others with a headline that fits everything; the happy have more to say. */
function say(seed: string, rating: number, opinions: readonly Opinion[], language: Tongue) {
  const isHappy = rating > 3;
  const at = (what: string, count: number) => Math.floor(chance(`${seed}:${what}`) * count);
  const fitting = (isHappy ? opinions : complaints).filter(([given]) => given === rating);
  const read = (opinion: Opinion | undefined) => {
    const whole = opinion?.[column[language]] ?? "";
    const [, first = "", rest = ""] = /^(.+?[.!؟?])\s+(.*)$/.exec(whole) ?? [];
    return { whole, headline: first.replace(/\.$/, ""), rest };
  };
  const own = read(fitting[at("opinion", fitting.length)]);
  if (!isHappy) return { title: own.headline, comment: own.rest };
  const other = read(opinions[at("other", opinions.length)]);
  const headline = chance(`${seed}:headline`) < 0.6 && headlines[at("which", headlines.length)]?.[language];
  const addition = additions[at("addition", 2 * additions.length)]?.[language];
  const texts = [headline ? own.whole : own.rest, other.whole !== own.whole && other.rest, addition];
  return { title: headline || own.headline, comment: texts.filter(Boolean).join(" ") };
}

/** The same customers always write the same. */
function write(seed: string, count: number, average: number, opinions: readonly Opinion[]): Written[] {
  const shares = breakdownOf(average, 1000).map(({ count: share }) => share);
  /** Of a thousand customers in a row, those up to the first of these numbers give five stars, and so on. */
  const places = shares.map((_, index) => shares.slice(0, index + 1).reduce((sum, share) => sum + share));
  return Array.from({ length: count }, (_, index): Written => {
    const one = `${seed}:${index}`;
    const rating = stars[places.findIndex((end) => chance(`${one}:stars`) * 1000 < end)] ?? 5;
    const dice = chance(`${one}:tongue`);
    const language: Tongue = dice < 0.5 ? "en" : dice < 0.85 ? "ar" : "fr";
    const words = say(one, rating, opinions, language);
    const age = chance(`${one}:age`) ** 2 * 500;
    return {
      uid: one.replace(":", "-"),
      rating,
      displayName: pick(names[language], `${one}:name`),
      ...words,
      createdAt: new Date(Math.floor(Date.now() / day - 1 - age) * day).toISOString(),
      isVerifiedPurchase: chance(`${one}:bought`) < 0.9,
      helpfulCount: Math.floor(chance(`${one}:helped`) ** 4 * 40),
      language,
    };
  });
}

const mostWritten = 130;

/** Every eighth who rates writes, and of those every fourth who is happy shows it. */
export function writtenAbout({ sku, ratings, rating, category }: Product): Written[] {
  const count = Math.min(mostWritten, Math.ceil(ratings / 8));
  return write(sku, count, rating, opinionsOf(category)).map((review) => {
    const photos =
      review.rating > 3 && chance(`${review.uid}:photos`) < 0.25
        ? 1 + Math.floor(chance(`${review.uid}:many`) * 3)
        : 0;
    const imageUrls = Array.from({ length: photos }, (_, index) =>
      pictures.review(`${review.uid}-${index + 1}`),
    );
    return photos > 0 ? { ...review, imageUrls } : review;
  });
}

export const writtenAboutSeller = (seller: string, rating: number, ratings: number): Written[] =>
  write(seller, Math.min(mostWritten, Math.ceil(ratings / 8)), rating, opinionsOfSellers);

export const byHelp = (one: Written, other: Written) =>
  other.helpfulCount - one.helpfulCount || Date.parse(other.createdAt) - Date.parse(one.createdAt);

/** The first few in every language, for a page that shows them in short. */
export function inShort(all: readonly Written[]) {
  const entry = (reviews: readonly Written[]) => ({
    count: reviews.length,
    reviews: [...reviews].sort(byHelp).slice(0, 4),
  });
  const inTongue = (tongue: Tongue) => entry(all.filter(({ language }) => language === tongue));
  return { xx: entry(all), en: inTongue("en"), ar: inTongue("ar"), fr: inTongue("fr") };
}
