/*
 * Serves the help pages, the places that lead to them, the feedback on answers and the order facts
 * shown beside a live chat. A page request carries the page's code in its path and, if it has any,
 * the history and an order reference in its body; the text comes from helpPages, and elementsOf
 * and historyOf turn it into what the app draws. The history travels with the app and comes back
 * with each request. The only thing kept here is each visitor's opinions.
 */
import type { HelpElement, HelpFeedbackQuestion, HelpPageData } from "../src/help/HelpPageData";
import type { HelpEntryPoints } from "../src/help/SmartAssistService";
import { customerOf } from "./customer";
import { entries, type HelpText, helpPages } from "./helpPages";
import { badRequest, type Call, json, notFound, type Routes, readFields } from "./http";
import { findReferred, type Referred } from "./orderReferences";
import { pictures } from "./pictures/addresses";
import { perVisitor } from "./visits";

const header = { en: "Help", ar: "المساعدة" };
const helpCentre = "https://help.zarn.example/hc";

const opinion = { en: "Your opinion helps us", ar: "رأيك يساعدنا" };
/**
 * The keys are both the codes sent with the question and those that save-feedback accepts, so an
 * answer added here works in both places.
 */
const answers = { yes: { en: "Yes", ar: "نعم" }, no: { en: "No", ar: "لا" } };

/** What each visitor thought of the answers, by page. */
const opinions = perVisitor(() => new Map<string, string>());

const questionsOf = ({ language }: Call): HelpFeedbackQuestion[] => [
  {
    question_code: "was_helpful",
    question: { en: "Did this help?", ar: "هل أفادك هذا؟" }[language],
    answers: Object.entries(answers).map(([answer_code, words]) => ({
      answer_code,
      answer: words[language],
    })),
  },
];

/**
 * Returns an object to spread, so that without a picture there is no image key at all.
 */
const imageOf = (code?: string) => (code ? { image: pictures.emoji(code) } : {});

function elementsOf(page: HelpText, referred: Referred | undefined, { language }: Call): HelpElement[] {
  const options = page.options?.map(
    ([next, title, subTitle, picture]): HelpElement => ({
      type: "option",
      title: title[language],
      sub_title: subTitle?.[language],
      next_page_code: next,
      element_code: next,
      element_misc: imageOf(picture),
    }),
  );
  // Without a reference all three are undefined; data is then undefined too, and JSON leaves it
  // out of the buttons.
  const { order, shipment, item } = referred ?? {};
  const data = order && { order: order.nr, order_nr: order.nr, shipment, item: item?.nr };
  const buttons = page.buttons?.map(
    ([code, title, subTitle, picture]): HelpElement => ({
      type: "button",
      title: title[language],
      sub_title: subTitle?.[language],
      element_code: code,
      element_misc: {
        ...imageOf(picture),
        data,
        ...(code === "help_centre" && { link: `${helpCentre}/${language}` }),
      },
    }),
  );
  // Built for every page but appended only to answers, after their options and buttons.
  const more: HelpElement = {
    type: "feedback_button",
    title: { en: "Still need help?", ar: "هل ما زلت بحاجة إلى المساعدة؟" }[language],
    sub_title: { en: "<p>Talk to <b>our team</b></p>", ar: "<p>تحدث مع <b>فريقنا</b></p>" }[language],
    next_page_code: "contact",
    element_code: "contact",
  };
  return [...(options ?? []), ...(buttons ?? []), ...(page.type === "answer" ? [more] : [])];
}

/** The way to a page; who comes back to one leaves what came after it. */
function historyOf(before: unknown, code: string): string[] {
  // The history comes from the request body, so anything but an array counts as empty and entries
  // that aren't strings are dropped.
  const codes = Array.isArray(before) ? before.filter((one) => typeof one === "string") : [];
  // Going to "order" with ["start", "order", "refunds"] finds index 1, keeps ["start"] and adds
  // "order" again. A page not seen before is simply added at the end.
  const at = codes.indexOf(code);
  return [...(at < 0 ? codes : codes.slice(0, at)), code];
}

export const routes: Routes = {
  "POST /_svc/smartassist/entry-points": ({ language }) =>
    json({
      entry_points: Object.entries(entries).map(([entry_point_code, next_page_code]) => ({
        entry_point_code,
        next_page_code,
        is_enabled: true,
        title: { en: "Need help?", ar: "مساعدة؟" }[language],
      })),
    } satisfies HelpEntryPoints),

  "POST /_svc/smartassist/page/*": (call) => {
    const { rest: code, language } = call;
    // Looks at own keys only; otherwise a code such as "toString" would find an inherited function
    // and pass for a page.
    const page = Object.hasOwn(helpPages, code) ? helpPages[code] : undefined;
    if (!page) throw notFound();
    const { pageHistory, referenceNr, referenceType } = readFields(call);
    // The lookup runs only when a number was sent, so general pages open without an order.
    const referred = referenceNr === undefined ? undefined : findReferred(call, referenceType, referenceNr);
    return json({
      page: {
        page_code: code,
        page_type: page.type,
        page_history: historyOf(pageHistory, code),
        header: header[language],
        title: page.title[language],
        body: page.body?.[language],
        elements: elementsOf(page, referred, call),
        feedback_questions: page.type === "answer" ? questionsOf(call) : [],
        page_misc: {
          next_page_code: page.orderPage,
          sub_questions_text: page.type === "answer" ? opinion[language] : undefined,
        },
      },
      selection_api: page.orderPage ? "/order_listing" : "",
    } satisfies HelpPageData);
  },

  "POST /_svc/smartassist/save-feedback": (call) => {
    const { questionCode, answerCode, pageCode } = readFields(call);
    // The type checks come before the key lookups, because the fields are unknown values. One
    // failed condition refuses the whole request and nothing is stored.
    const isKnown =
      questionCode === "was_helpful" &&
      typeof answerCode === "string" &&
      Object.hasOwn(answers, answerCode) &&
      typeof pageCode === "string" &&
      Object.hasOwn(helpPages, pageCode);
    if (!isKnown) throw badRequest();
    // Keyed by page, so a second answer about the same page replaces the first.
    opinions(call).set(pageCode, answerCode);
    return json({});
  },

  /** What the people at the chat see beside the conversation. */
  "GET /_svc/smartassist/live-chat/*": (call) => {
    // "order/N1" becomes the type "order" and the number "N1"; without a slash the number is
    // undefined.
    const [type, number] = call.rest.split("/");
    const { order, shipment, item } = findReferred(call, type, number);
    const { firstName, lastName } = customerOf(call);
    return json({
      customerName: [firstName, lastName].filter(Boolean).join(" "),
      orderNr: order.nr,
      shipmentNr: shipment ?? "",
      itemNr: item?.nr ?? "",
      orderDate: new Date(order.placedAt).toISOString(),
    });
  },
};
