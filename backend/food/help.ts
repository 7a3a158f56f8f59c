/*
 * Serves the help screens of an order and takes in complaints and photos. The address names an
 * order and a screen; the screen's builder in pages gets the order and the call and returns
 * modules in the caller's language. The start screen links to the others by their codes. Photos
 * stay in memory for each visitor, under a random id that the upload hands back as an address.
 */
import { randomUUID } from "node:crypto";
import type { FoodHelpModuleData, FoodHelpPageData } from "../../marketplaces/food/help/FoodHelpPageData";
import { countries } from "../countries";
import { readForm } from "../forms";
import { badRequest, type Call, file, json, notFound, type Routes, readFields, tooLarge } from "../http";
import { speakTo } from "../pages/pieces";
import { pictures } from "../pictures/addresses";
import { perVisitor } from "../visits";
import { type FoodOrder, findFoodOrder, stepOf } from "./orders";

const folder = "/_svc/mp-food-api-mpzarn/help_page";
const spaced = { outerSpacing: { top: 16, bottom: 16 } };

/**
 * The string goes in as markup, which the bold words on the late and payment screens depend on.
 */
const text = (html: string): FoodHelpModuleData => ({
  type: "html_paragraph",
  text: `<p>${html}</p>`,
  displayDetails: spaced,
});

/** Ends every complaint. */
function tellUs(call: Call): FoodHelpModuleData[] {
  // The button's link leads to the complaint route below, so the two must be changed together.
  const say = speakTo(call);
  return [
    {
      type: "text_input",
      externalRef: "description",
      title: say("Tell us more", "أخبرنا المزيد"),
      placeholder: say("What happened?", "ماذا حدث؟"),
      maxLength: 300,
      displayDetails: spaced,
    },
    {
      type: "image_uploader",
      externalRef: "photo",
      title: say("A photo helps", "الصورة تساعدنا"),
      displayDetails: spaced,
    },
    {
      type: "form_button",
      text: say("Send", "إرسال"),
      link: "help_page/complaint",
      displayDetails: { isSticky: true },
    },
  ];
}

function chatButtons(call: Call): FoodHelpModuleData {
  const say = speakTo(call);
  return {
    type: "buttons",
    primaryButton: { text: say("Chat with us", "تحدث معنا"), action: "chat" },
    secondaryButton: { text: say("Track order", "تتبع الطلب"), action: "track_order" },
    displayDetails: spaced,
  };
}

type Page = (order: FoodOrder, call: Call) => FoodHelpPageData;

/**
 * The keys are the screen codes in addresses and in the links of start. A link to a code without
 * an entry here ends in not found.
 */
const pages: Readonly<Record<string, Page>> = {
  start: (order, call) => {
    const say = speakTo(call);
    // A step without an end has nothing left to wait for, so the link to the late screen appears
    // only while until is set.
    const { status, until } = stepOf(order);
    // Complaints about the food make sense once it has arrived, so those two links wait for the
    // delivered step.
    const isEaten = status === "delivered";
    const link = (title: string, screenCode: string): FoodHelpModuleData => ({
      type: "navigation_link",
      title,
      screenCode,
    });
    return {
      title: say("Help with your order", "المساعدة في طلبك"),
      modules: [
        text(say("What can we help you with?", "كيف يمكننا مساعدتك؟")),
        ...(isEaten
          ? [
              link(say("Something is missing", "هناك صنف ناقص"), "missing"),
              link(say("Something was wrong with the food", "هناك مشكلة في الطعام"), "quality"),
            ]
          : []),
        ...(until === undefined ? [] : [link(say("Where is my order?", "أين طلبي؟"), "late")]),
        link(say("I have a question about my payment", "لدي سؤال عن الدفع"), "payment"),
      ],
    };
  },
  // Lines are told apart by their hash, so one dish ordered in two ways is listed twice. For a
  // line of 3, the customer can pick 0 to 3 missing pieces.
  missing: ({ basket }, call) => ({
    title: speakTo(call)("Something is missing", "هناك صنف ناقص"),
    modules: [
      text(speakTo(call)("Which items didn't come?", "ما الأصناف التي لم تصل؟")),
      {
        type: "multi_options_selector",
        externalRef: "items",
        isRequired: true,
        items: basket.lines.map(({ itemHash, dish, qty }) => ({
          value: itemHash,
          text: dish.name[call.language],
          min: 0,
          max: qty,
        })),
        displayDetails: spaced,
      },
      ...tellUs(call),
    ],
  }),
  // Asks for exactly one reason, unlike the missing screen, where several items can be picked. The
  // order itself has no influence on what is shown.
  quality: (_, call) => {
    const say = speakTo(call);
    return {
      title: say("Something was wrong", "حدث خطأ ما"),
      modules: [
        {
          type: "single_options_selector",
          externalRef: "reason",
          isRequired: true,
          title: say("What was it?", "ما المشكلة؟"),
          items: [
            { value: "cold", text: say("It came cold", "وصل باردًا") },
            { value: "spilled", text: say("It was spilled", "انسكب") },
            { value: "wrong", text: say("It wasn't what I ordered", "ليس ما طلبته") },
            { value: "taste", text: say("It didn't taste right", "طعمه غير جيد") },
          ],
          displayDetails: spaced,
        },
        ...tellUs(call),
      ],
    };
  },
  // Doesn't look at the order's step itself; start decides whether to link here, and the address
  // works at other times too.
  late: (_, call) => ({
    title: speakTo(call)("Where is my order?", "أين طلبي؟"),
    modules: [
      text(
        speakTo(call)(
          "You can <b>follow it on the map</b>. If it takes much too long, talk to us.",
          "يمكنك <b>متابعته على الخريطة</b>. إذا تأخر كثيرًا فتحدث معنا.",
        ),
      ),
      chatButtons(call),
    ],
  }),
  // The number to call depends on the country of the call, not on the order. The alert puts a
  // question before the call.
  payment: (_, call) => {
    const say = speakTo(call);
    return {
      title: say("Payment", "الدفع"),
      modules: [
        text(
          say(
            "Refunds reach your card <b>within 7 days</b>, and your credits at once.",
            "تصل المبالغ المستردة إلى بطاقتك <b>خلال 7 أيام</b>، وإلى رصيدك فورًا.",
          ),
        ),
        {
          type: "buttons",
          primaryButton: {
            text: say("Call us", "اتصل بنا"),
            action: `tel:${countries[call.country].storeNumber}`,
            alert: {
              title: say("Call us?", "هل تريد الاتصال بنا؟"),
              message: say("We are there from 9 to 23.", "نحن متاحون من 9 إلى 23."),
              confirmText: say("Call", "اتصال"),
              cancelText: say("Not now", "ليس الآن"),
            },
          },
          displayDetails: spaced,
        },
      ],
    };
  },
};

function pageOf(call: Call): FoodHelpPageData {
  // "123/missing" gives order 123 and the missing screen, and "123" alone gives start. A closing
  // slash leaves an empty code, which is not found.
  const [nr, code = "start"] = call.rest.split("/");
  // A plain lookup would also find names that objects inherit, such as toString, and call them as
  // if they were screens.
  const page = Object.hasOwn(pages, code) ? pages[code] : undefined;
  if (!page) throw notFound();
  return page(findFoodOrder(call, nr), call);
}

/**
 * The same thanks for every complaint, whatever was sent; only the language differs.
 */
const response = (call: Call): FoodHelpPageData => {
  const say = speakTo(call);
  return {
    modules: [
      {
        type: "response",
        image_key: pictures.emoji("1f4e8"),
        title: say("Thank you for telling us", "شكرًا لإخبارنا"),
        text: say(
          "We are sorry. We'll look into it and write to you within a day.",
          "نعتذر عن ذلك. سنراجع الأمر ونكتب إليك خلال يوم.",
        ),
      },
    ],
  };
};

/**
 * Counts for the whole body with the form around the photo, so the picture itself has to be a
 * little smaller.
 */
const mostBytes = 6_000_000;
const mostPhotos = 5;
/**
 * A Map keeps the order of insertion, and the upload relies on that to find the oldest photo.
 */
const photos = perVisitor(() => new Map<string, Buffer>());

/** The one file of a form. */
function readPhoto(call: Call): Buffer {
  // Comes before the form is read, so that a body over the limit isn't taken apart for nothing.
  if (call.body.length > mostBytes) throw tooLarge();
  const photo = readForm(call).find(({ name }) => name === "image");
  if (!photo) throw badRequest();
  return photo.content;
}

export const routes: Routes = {
  [`GET ${folder}/screen/*`]: (call) => json({ data: pageOf(call) }),
  [`POST ${folder}/complaint`]: (call) => {
    // The answers must be a list, though it may be empty; anything else is a bad request.
    if (!Array.isArray(readFields(call).data)) throw badRequest();
    return json({ data: { data: response(call) } });
  },
  [`POST ${folder}/upload-image`]: (call) => {
    const kept = photos(call);
    // The first key is the oldest photo, or undefined while there is none.
    const [oldest] = kept.keys();
    // With five kept, one leaves before the next comes in, so the count stays at five.
    if (kept.size >= mostPhotos && oldest) kept.delete(oldest);
    const id = randomUUID();
    kept.set(id, readPhoto(call));
    // Uses the host that was asked, so the photo is fetched from where it was sent.
    return json({ data: `https://${call.host}${folder}/photo/${id}` });
  },
  [`GET ${folder}/photo/*`]: (call) => {
    // Looks among the visitor's own photos, so an id from another visitor, or one already pushed
    // out, is not found.
    const photo = photos(call).get(call.rest);
    if (!photo) throw notFound();
    return file("image/jpeg", photo);
  },
};
