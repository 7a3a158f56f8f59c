import { type Account, accountOf } from "./accounts";
import { checkCode, sendCode } from "./codes";
import { countries } from "./countries";
import { badRequest, type Call, type Fields, json, Refusal, type Routes, readFields } from "./http";
import { readPhone } from "./phoneCodes";

const codeLength = 4;

function phoneIn({ phone }: Fields): string {
  const number = typeof phone === "string" ? readPhone(phone) : undefined;
  if (!number) {
    throw new Refusal(400, { en: "That phone number isn't complete.", ar: "رقم الهاتف هذا غير مكتمل." });
  }
  return number;
}

/** Whether the signed-in customer has proved a number to be theirs. */
export const isVerified = (call: Call, phone: string): boolean =>
  accountOf(call).phones.includes(readPhone(phone) ?? phone);

/** The number that the customer gives in this country. */
export function ownPhone(call: Call): string | undefined {
  const { phones } = accountOf(call);
  return phones.find((phone) => phone.startsWith(`${countries[call.country].dialCode}-`)) ?? phones[0];
}

/** A number that is for nothing else, neither an address nor an order, is the customer's own. */
const isOwn = ({ is_primary, id_address, orderNr }: Fields): boolean =>
  is_primary === true || (is_primary ?? id_address ?? orderNr) === undefined;

function keep({ customer, phones }: Account, phone: string, fields: Fields): void {
  if (!phones.includes(phone)) phones.push(phone);
  if (isOwn(fields) || !customer.primaryPhoneNumber) customer.primaryPhoneNumber = phone;
}

export const routes: Routes = {
  "POST /_svc/customer-v1/customer/phone/verify": (call) => {
    const account = accountOf(call);
    const fields = readFields(call);
    const phone = phoneIn(fields);
    if (account.phones.includes(phone)) {
      keep(account, phone, fields);
      return json({ isPhoneVerified: true });
    }
    const { remaining } = sendCode(call, phone, codeLength, fields.verify_method === "ivr");
    const canAsk = remaining > 0;
    return json({
      isPhoneVerified: false,
      data: {
        remaining_attempts: remaining,
        show_sms: canAsk,
        show_ivr: canAsk,
        // An order can go out and be confirmed by a call; an account without a phone can't be kept safe.
        show_skip: !isOwn(fields),
      },
    });
  },

  "PUT /_svc/customer-v1/customer/phone/verify": (call) => {
    const account = accountOf(call);
    const fields = readFields(call);
    const phone = phoneIn(fields);
    checkCode(call, phone, fields.code);
    keep(account, phone, fields);
    return json({});
  },

  "GET /_svc/customer-v1/customer/phones": (call) => json({ data: accountOf(call).phones }),

  /** The support calls one of the customer's own numbers, whatever the app calls the field that names it. */
  "POST /_svc/customer-v1/customer/phone-callback": (call) => {
    const { phones } = accountOf(call);
    const named = Object.values(readFields(call));
    if (!named.some((value) => typeof value === "string" && phones.includes(value))) throw badRequest();
    return json({});
  },
};
