import type { AddressVersionData } from "../../src/address/AddressService";
import { countries } from "../countries";
import { describePlace, nearestPlace, toDegrees } from "../geography";
import {
  badRequest,
  type Call,
  type Fields,
  json,
  notFound,
  Refusal,
  type Routes,
  readFields,
} from "../http";
import { bookOf, type Entry, listOf, newId, select } from "./book";
import { findCollectionPoint } from "./collectionPoints";
import { deliverable } from "./locations";

const longestText = 300;
const mostAddresses = 50;

function textIn(fields: Fields, name: string): string | undefined {
  const value = fields[name];
  if (value == null || value === "") return undefined;
  if (typeof value !== "string" || value.length > longestText) throw badRequest();
  return value.trim() || undefined;
}

function needed(fields: Fields, ...names: string[]): string[] {
  return names.map((name) => {
    const value = textIn(fields, name);
    if (!value) {
      throw new Refusal(400, {
        en: "Please fill in the name, the phone number and the street address.",
        ar: "يرجى ملء الاسم ورقم الهاتف والعنوان.",
      });
    }
    return value;
  });
}

/** What the form sent, as far as it belongs to an address. */
function entryIn(call: Call, fields: Fields): Omit<Entry, "id" | "version"> {
  const code = textIn(fields, "collectionPointCode");
  const point = code ? findCollectionPoint(call.country, call.language, code) : undefined;
  if (code && !point) throw notFound();
  const [firstName = "", lastName = "", phone = ""] = needed(fields, "firstName", "lastName", "phone");
  const type = textIn(fields, "type");
  const isGift = type === "gift";
  const [recipientName, recipientPhone] = isGift ? needed(fields, "recipientName", "recipientPhone") : [];
  return {
    type: point ? "collection" : isGift ? "gift" : "latlng",
    label: textIn(fields, "label"),
    firstName,
    lastName,
    phone,
    streetAddress: point ? (point.area ?? "") : (needed(fields, "streetAddress")[0] ?? ""),
    ...deliverable(call, point ?? fields),
    collectionPointCode: point?.collectionPointCode ?? null,
    collectionType: point?.collectionType,
    recipientName,
    recipientPhone,
  };
}

function find(call: Call): Entry {
  const entry = bookOf(call).entries.find(({ id }) => String(id) === call.rest);
  if (!entry) throw notFound();
  return entry;
}

function describe(call: Call, entry: Entry): AddressVersionData {
  const { area, city } = describePlace(nearestPlace(call.country, toDegrees(entry)).place, call.language);
  return {
    street_address: entry.streetAddress,
    area,
    city_name: city.name,
    country_name: countries[call.country].name[call.language],
    first_name: entry.firstName,
    last_name: entry.lastName,
    address_label: entry.label,
  };
}

/** An address as it is or was. */
function remembered(call: Call, id: string | undefined, version: string | undefined): AddressVersionData {
  const { entries, past } = bookOf(call);
  const entry = [...entries, ...past].find((one) => String(one.id) === id && String(one.version) === version);
  if (!entry) throw notFound();
  return describe(call, entry);
}

export const routes: Routes = {
  "GET /_svc/customer-v1/customer/addresses/v2": (call) => json(listOf(call)),

  "POST /_svc/customer-v1/customer/addresses/v2": (call) => {
    const { selected_address: id } = readFields(call);
    const book = bookOf(call);
    const entry = book.entries.find((one) => one.id === id);
    if (!entry && id !== "") throw notFound();
    if (entry) deliverable(call, entry);
    select(book, call.marketplace, entry?.id);
    return json(listOf(call));
  },

  "POST /_svc/customer-v1/customer/addresses": (call) => {
    const book = bookOf(call);
    if (book.entries.length >= mostAddresses) {
      throw new Refusal(400, {
        en: "Your address book is full. Delete an address to add another.",
        ar: "دفتر عناوينك ممتلئ. احذف عنوانًا لإضافة آخر.",
      });
    }
    const entry = { id: newId(), version: 1, ...entryIn(call, readFields(call)) };
    book.entries.push(entry);
    return json({ ...listOf(call), idCreated: entry.id });
  },

  "PUT /_svc/customer-v1/customer/addresses/*": (call) => {
    const book = bookOf(call);
    const entry = find(call);
    const changed = { id: entry.id, version: entry.version + 1, ...entryIn(call, readFields(call)) };
    book.past.push(entry);
    book.entries[book.entries.indexOf(entry)] = changed;
    return json(listOf(call));
  },

  "DELETE /_svc/customer-v1/customer/addresses/*": (call) => {
    const book = bookOf(call);
    const entry = find(call);
    book.past.push(entry);
    book.entries.splice(book.entries.indexOf(entry), 1);
    return json(listOf(call));
  },

  /** By code and version. */
  "GET /_svc/customer-v1/customer/addresses/*": (call) => {
    const [code, version] = call.rest.split("/");
    return json({ data: [remembered(call, code?.slice(1), version)] });
  },

  "GET /_svc/customer-v1/customer/address-by-key/*": (call) => {
    const [, id, version] = call.rest.split(":");
    return json({ data: remembered(call, id, version) });
  },
};
