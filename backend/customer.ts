/*
 * Answers the account pages: the customer's profile, password, nationality list, QR code, wallet
 * sign-in and the closing of the account. Handlers get the customer through `customerOf`, which
 * refuses guests, and change that object in place, so the next request sees the new values. Input
 * passes through small readers that return a valid value or throw a bad request, and `change`
 * skips them for fields that weren't sent. A handler reads everything before it writes, so a
 * refused request leaves the account as it was.
 */
import { randomUUID } from "node:crypto";
import type {
  DeactivationConfig,
  Nationality,
  NationalityList,
  ZarnPayToken,
} from "../src/account/CustomerService";
import type { CustomerData } from "../src/marketplace/WhoamiData";
import { accountOf, closeAccount, currentAccount } from "./accounts";
import { badRequest, type Call, isRecord, json, type Routes, readFields } from "./http";
import { countryNames } from "./phoneCodes";
import { qrCode } from "./pictures/qrCode";
import { checkPassword, readName, readNewPassword } from "./signIn";

/** Who is signed in; anybody else is asked to sign in. */
export const customerOf = (call: Call): CustomerData => accountOf(call).customer;

/** The same for places that guests see too. */
export const signedInCustomer = (call: Call): CustomerData | undefined => currentAccount(call)?.customer;

/**
 * Returns the entry from the list and not the input, which gives the caller the narrow type
 * without a cast. An empty string in `values` would count as not found.
 */
const oneOf = <Value extends string>(value: unknown, values: readonly Value[]): Value => {
  const found = values.find((one) => one === value);
  if (!found) throw badRequest();
  return found;
};

/**
 * The pattern fixes the form, and the parse then catches what has the form but is no date, such as
 * 2001-13-01. Such a day is read as midnight UTC, and one that is still to come is refused.
 */
function readBirthDate(value: unknown): string {
  const isDay =
    typeof value === "string" && /^\d{4}-\d\d-\d\d$/.test(value) && !Number.isNaN(Date.parse(value));
  if (!isDay || Date.parse(value) > Date.now()) throw badRequest();
  return value;
}

const languages = ["en", "ar"] as const;

/** Most asked for among our customers. */
const frequentlyUsed = ["AE", "SA", "EG", "IN", "PK", "PH"];

/**
 * The keys of `reasons` are the codes that the app sends back when the account is closed. They are
 * checked against the English ones only, so both languages need the same keys. The terms are HTML.
 */
const deactivation = {
  en: {
    reasons: {
      unused: "I don't use the app any more",
      second_account: "I have another account",
      messages: "I get too many messages",
      privacy: "I worry about my data",
      experience: "I wasn't happy with an order",
      other: "Another reason",
    },
    terms: [
      "<p>Your orders, lists, addresses and cards are <b>deleted for good</b>.</p>",
      "<p>Credits that you haven't spent are lost.</p>",
      "<p>Returns and refunds that are under way are still completed.</p>",
    ],
    subtext: "Please read this before you go.",
  },
  ar: {
    reasons: {
      unused: "لم أعد أستخدم التطبيق",
      second_account: "لدي حساب آخر",
      messages: "تصلني رسائل كثيرة",
      privacy: "أقلق على بياناتي",
      experience: "لم يعجبني أحد الطلبات",
      other: "سبب آخر",
    },
    terms: [
      "<p>تُحذف طلباتك وقوائمك وعناوينك وبطاقاتك <b>نهائيًا</b>.</p>",
      "<p>تفقد الرصيد الذي لم تنفقه.</p>",
      "<p>تُستكمل عمليات الإرجاع واسترداد الأموال الجارية.</p>",
    ],
    subtext: "يرجى قراءة ما يلي قبل المغادرة.",
  },
};

/** What is missing stays as it is. */
const change = <Value>(value: unknown, read: (value: unknown) => Value, old: Value) =>
  value == null ? old : read(value);

export const routes: Routes = {
  "GET /_svc/mp-identity-api/customer/get": (call) => json(customerOf(call)),

  "POST /_svc/mp-identity-api/customer/update": (call) => {
    const customer = customerOf(call);
    const { firstName, lastName, languageCode, customerProfile } = readFields(call);
    // A profile that is missing or no object counts as empty, so its three fields keep their old
    // values. All fields are read before `Object.assign` writes: a good first name sent with the
    // gender "X" changes nothing.
    const { gender, birthDate, nationalityCountryCode } = isRecord(customerProfile) ? customerProfile : {};
    const profile = customer.customerProfile ?? {};
    return json(
      Object.assign(customer, {
        firstName: change(firstName, readName, customer.firstName),
        lastName: change(lastName, readName, customer.lastName),
        languageCode: change(languageCode, (code) => oneOf(code, languages), customer.languageCode),
        customerProfile: {
          gender: change(gender, (value) => oneOf(value, ["M", "F"]), profile.gender),
          birthDate: change(birthDate, readBirthDate, profile.birthDate),
          nationalityCountryCode: change(
            nationalityCountryCode,
            (code) => oneOf(code, Object.keys(countryNames("en"))),
            profile.nationalityCountryCode,
          ),
        },
      }),
    );
  },

  "GET /_svc/mp-identity-api/customer/nationality-countries": ({ language }) => {
    const names = countryNames(language);
    const countries = Object.entries(names).map(
      ([countryCode, name]): Nationality => ({ name, countryCode }),
    );
    // The filter has to come before the sort, which reorders `countries` in place. The frequently
    // used ones therefore keep the order of `countryNames`, while the full list follows the
    // alphabet of the language.
    return json({
      frequentlyUsed: countries.filter(({ countryCode }) => frequentlyUsed.includes(countryCode)),
      countries: countries.sort((one, other) => one.name.localeCompare(other.name, language)),
    } satisfies NationalityList);
  },

  /** Names and language, or the password. */
  "PUT /_svc/customer-v1/customer": (call) => {
    const account = accountOf(call);
    const { firstName, lastName, languageCode, password, passwordNew } = readFields(call);
    // A new password makes this a password change alone: names and language in the same request
    // are ignored.
    if (passwordNew !== undefined) {
      const { email = "", primaryPhoneNumber = "" } = account.customer;
      // The result isn't used, so a wrong password stops the change only by throwing, and this has
      // to stand before the assignment. The account goes by its email, or by its phone where it
      // has no email.
      checkPassword(call, email || primaryPhoneNumber, account, password);
      account.password = readNewPassword(passwordNew);
      return json({});
    }
    const { customer } = account;
    // Names may be left out, but the language has to come with each request, as it isn't wrapped
    // in `change`.
    Object.assign(customer, {
      firstName: change(firstName, readName, customer.firstName),
      lastName: change(lastName, readName, customer.lastName),
      languageCode: oneOf(languageCode, languages),
    });
    return json({ data: customer });
  },

  "GET /_svc/customer-v1/qr-code": (call) =>
    json({ qrCode: qrCode(String(customerOf(call).id)).toString("base64") }),

  "GET /_svc/customer-v1/customer/loyalty": (call) => {
    // Called only for its refusal of guests, since the answer is the same for all customers.
    customerOf(call);
    return json({ isLoyalCustomer: false });
  },

  /** Signs the customer in to the wallet's web app. */
  "POST /_svc/customer-v1/auth/token": (call) => {
    customerOf(call);
    const { redirect_url } = readFields(call);
    const isOurs =
      typeof redirect_url === "string" && /^https:\/\/[a-z.-]+\.example(\/|$)/.test(redirect_url);
    if (!isOurs) throw badRequest();
    const answer: ZarnPayToken = { token: randomUUID(), _wvnonce: randomUUID(), pwa_auth_url: redirect_url };
    return json(answer);
  },

  "GET /_svc/customer-v1/customer/account/deactivation-config": (call) => {
    customerOf(call);
    const { reasons, terms, subtext } = deactivation[call.language];
    return json({
      data: {
        accountDeactivationReasons: Object.entries(reasons).map(([reasonCode, name]) => ({
          reasonCode,
          name,
        })),
        accountDeactivationTandC: terms,
        accountDeactivationTandCSubtext: subtext,
      },
    } satisfies { data: DeactivationConfig });
  },

  "POST /_svc/customer-v1/customer/account/deactivate": (call) => {
    customerOf(call);
    // The reason is checked before the account is closed, so an unknown code throws while
    // everything is still there.
    oneOf(readFields(call).reason_code, Object.keys(deactivation.en.reasons));
    closeAccount(call);
    return json({});
  },
};
