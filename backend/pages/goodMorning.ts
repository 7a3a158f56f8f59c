/*
 * Holds the texts of the two pages about the morning mode and the maker of such pages. explaining
 * takes a path, headline and points once and returns a function that builds the page for each
 * visitor, picking the language only then. The table of pages in index.ts calls that function by
 * path, and autoDelivery.ts makes its page the same way.
 */
import type { Words } from "../words";
import { type Asker, page, section } from "./pieces";
import type { StaticPage } from "./records";

/**
 * One row of a page: the title becomes its header, the text its body. Both are kept in all
 * languages, as the visitor's is looked up when the page is asked for.
 */
interface Point {
  title: Words;
  text: Words;
}

/**
 * Goes to the activate page, with its rows in this order.
 */
const before: readonly Point[] = [
  {
    title: { en: "Breakfast is at the door", ar: "الفطور عند الباب" },
    text: {
      en: "What is in your cart comes between 5 and 7 in the morning. You need not place an order.",
      ar: "يصلك ما في عربتك بين الخامسة والسابعة صباحًا، دون أن تؤكد الطلب.",
    },
  },
  {
    title: { en: "Change it until 3 at night", ar: "غيّره حتى الثالثة ليلًا" },
    text: {
      en: "Put things in and take them out as often as you like. An empty cart orders nothing.",
      ar: "أضف وأزل ما تشاء متى شئت. العربة الفارغة لا تطلب شيئًا.",
    },
  },
  {
    title: { en: "Paid by your card", ar: "الدفع ببطاقتك" },
    text: {
      en: "We charge it when we pack your groceries, and never for an empty cart.",
      ar: "نخصم المبلغ عند تجهيز مشترياتك فقط.",
    },
  },
];

/**
 * Goes to the deactivate page, so it tells what holds once the mode is off.
 */
const after: readonly Point[] = [
  {
    title: { en: "You order yourself again", ar: "تطلب بنفسك من جديد" },
    text: {
      en: "What is in your cart stays there. Nothing comes before you place an order.",
      ar: "يبقى ما في عربتك كما هو، ولا يصلك شيء قبل أن تؤكد الطلب.",
    },
  },
  {
    title: { en: "Any time of the day", ar: "أي وقت من اليوم" },
    text: {
      en: "Choose a time that suits you each time you order.",
      ar: "اختر الموعد الذي يناسبك في كل مرة.",
    },
  },
];

/** A page that explains something of the shop's, point by point. */
export const explaining =
  (path: string, headline: Words, points: readonly Point[]) =>
  (asker: Asker): StaticPage =>
    page(`/${path}`, [
      section([
        {
          type: "expandableTextModule",
          title: headline[asker.language],
          rows: points.map(({ title, text }) => ({
            header: title[asker.language],
            body: text[asker.language],
            isCollapsed: false,
          })),
        },
      ]),
    ]);

/**
 * The headline of both pages, whose rows alone tell them apart.
 */
const goodMorning: Words = { en: "Good morning mode", ar: "وضع صباح الخير" };

/** What it means to have the shop order by itself, or not any more. */
export const goodMorningPages = {
  "page/autocheckout-activate": explaining("page/autocheckout-activate", goodMorning, before),
  "page/autocheckout-deactivate": explaining("page/autocheckout-deactivate", goodMorning, after),
};
