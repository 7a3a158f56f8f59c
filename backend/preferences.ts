/*
 * Keeps each customer's preferences, shows them in the language of the call and takes changes to
 * them. The table `preferences` is the one source of what can be chosen: it feeds the answers and
 * is what changes are checked against. `preferencesOf` gives the stored object itself, which the
 * POST route alters in place, so `refundPreference` sees a change on its next call.
 */
import type { DefaultPreference } from "../src/account/PreferenceDefault";
import type { ChangedPreferences, Preference } from "../src/account/PreferencesService";
import { customerOf } from "./customer";
import { badRequest, type Call, isRecord, json, type Routes, readFields } from "./http";
import { pictures } from "./pictures/addresses";
import { perVisitor } from "./visits";
import type { Language, Words } from "./words";

interface Option {
  name: Words;
  message: Words;
  emoji: string;
}

/**
 * The keys, here and in `options`, are the codes that go out and come back in requests. The type
 * matters when a change is checked: "single" demands exactly one code, "multi" takes a list of any
 * length.
 */
const preferences: Record<
  string,
  { type: string; name: Words; message: Words; options: Record<string, Option> }
> = {
  refund: {
    type: "single",
    name: { en: "Refunds", ar: "استرداد الأموال" },
    message: {
      en: "Where your money goes when you return something.",
      ar: "أين تذهب أموالك عند إرجاع منتج.",
    },
    options: {
      credits: {
        name: { en: "Zarn credits", ar: "رصيد زارن" },
        message: { en: "At once, for your next order.", ar: "فورًا، لطلبك التالي." },
        emoji: "1fa99",
      },
      card: {
        name: { en: "The card you paid with", ar: "البطاقة التي دفعت بها" },
        message: { en: "Within ten days, depending on your bank.", ar: "خلال عشرة أيام، حسب البنك." },
        emoji: "1f4b3",
      },
    },
  },
  updates: {
    type: "multi",
    name: { en: "News of your orders", ar: "أخبار طلباتك" },
    message: { en: "How we tell you that something is on its way.", ar: "كيف نخبرك أن طلبك في الطريق." },
    options: {
      sms: {
        name: { en: "Text message", ar: "رسالة نصية" },
        message: { en: "To your phone number.", ar: "إلى رقم هاتفك." },
        emoji: "1f4f1",
      },
      email: {
        name: { en: "E-mail", ar: "البريد الإلكتروني" },
        message: { en: "With the invoice.", ar: "مع الفاتورة." },
        emoji: "1f4e7",
      },
    },
  },
};

/**
 * By customer id, within what `perVisitor` holds for the call.
 */
const chosen = perVisitor(() => new Map<unknown, Record<string, readonly string[]>>());

/** What the signed-in customer has chosen, by preference. */
export function preferencesOf(call: Call): Record<string, readonly string[]> {
  const { id } = customerOf(call);
  // The starting choices are made anew for each customer. A shared object would let one customer's
  // change show up with the others.
  const own = chosen(call).get(id) ?? { refund: ["credits"], updates: ["sms", "email"] };
  // Stored even when only read, because the POST route changes the returned object and never sets
  // it in the map itself.
  chosen(call).set(id, own);
  return own;
}

/** Where refunds go, as places say it that lead to the preferences. */
export function refundPreference(call: Call): DefaultPreference {
  const { language } = call;
  // Refunds are a single choice, so the first code is the whole answer. Were it no known option,
  // name, message and picture would be undefined, and only the link would remain.
  const option = preferences.refund?.options[preferencesOf(call).refund?.[0] ?? ""];
  return {
    name: option?.name[language],
    displayMessage: option?.message[language],
    link: { en: "Change where refunds go", ar: "تغيير وجهة استرداد الأموال" }[language],
    imageUrl: option && pictures.emoji(option.emoji),
  };
}

/**
 * Lists all preferences in the order of the table, each with all its options; `selected` holds the
 * codes chosen.
 */
const tell = (language: Language, own: ChangedPreferences): Preference[] =>
  Object.entries(preferences).map(([code, { type, name, message, options }]) => ({
    code,
    type,
    name: name[language],
    message: message[language],
    selected: own[code],
    options: Object.entries(options).map(([key, option]) => ({
      code: key,
      name: option.name[language],
      message: option.message[language],
      icon: pictures.emoji(option.emoji),
    })),
  }));

export const routes: Routes = {
  "GET /_svc/customerpref-v1/preferences": (call) => json({ data: tell(call.language, preferencesOf(call)) }),
  "POST /_svc/customerpref-v1/preferences": (call) => {
    const own = preferencesOf(call);
    const { data } = readFields(call);
    if (!isRecord(data)) throw badRequest();
    for (const [code, codes] of Object.entries(data)) {
      // Own keys only, so that a name every object inherits, such as "toString", doesn't pass for
      // a preference.
      const known = Object.hasOwn(preferences, code) ? preferences[code] : undefined;
      // An empty list passes here. For "updates" that means no news at all; for "refund" the count
      // below turns it down.
      const isChoice = Array.isArray(codes) && codes.every((one) => Object.hasOwn(known?.options ?? {}, one));
      if (!known || !isChoice || (known.type === "single" && codes.length !== 1)) throw badRequest();
    }
    // Only after every entry has passed, so a request with one bad entry changes nothing.
    // Preferences that the request leaves out keep their choice: {"refund": ["card"]} doesn't
    // touch "updates".
    Object.assign(own, data);
    return json({ data: tell(call.language, own) });
  },
};
