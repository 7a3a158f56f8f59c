import type { AddressData } from "../../src/address/AddressData";
import type { AddressListResponse } from "../../src/address/AddressService";
import type { CustomerData } from "../../src/marketplace/WhoamiData";
import { customerOf, signedInCustomer } from "../customer";
import {
  describePlace,
  nearestPlace,
  placesIn,
  type ServerPosition,
  toDegrees,
  toServer,
} from "../geography";
import type { Call } from "../http";
import { isVerified, ownPhone } from "../phones";
import { pictures } from "../pictures/addresses";
import { perVisitor } from "../visits";
import type { Marketplace } from "../words";

/** What the customer gave; the rest follows from it. */
export interface Entry {
  id: number;
  version: number;
  type: string;
  label?: string;
  firstName: string;
  lastName: string;
  phone: string;
  streetAddress: string;
  lat: number;
  lng: number;
  collectionPointCode: string | null;
  collectionType?: string;
  recipientName?: string;
  recipientPhone?: string;
}

interface Book {
  entries: Entry[];
  /** As they were before they were changed or deleted: orders still speak of them. */
  past: Entry[];
  /** What each marketplace delivers to, for those that the customer chose something in. */
  selected: Map<Marketplace, number>;
  /** For the others. */
  lastSelected?: number;
}

/** Of each customer in each country. */
const books = perVisitor(() => new Map<string, Book>());
let lastId = 4000;

export const newId = () => {
  lastId += 1;
  return lastId;
};

/** A customer of old has a home and a place of work in every country. */
function firstEntries(call: Call, customer: CustomerData): Entry[] {
  const { country, language } = call;
  const { firstName = "", lastName = "", joinDate = "" } = customer;
  const phone = ownPhone(call) ?? "";
  const isNew = !joinDate || Date.now() - Date.parse(joinDate) < 7 * 24 * 60 * 60 * 1000;
  const streets = {
    en: ["Villa 12, Palm Street", "Tower 3, floor 21"],
    ar: ["فيلا 12، شارع النخيل", "البرج 3، الطابق 21"],
  };
  return placesIn(country)
    .filter((_, index) => !isNew && (index === 0 || index === 9))
    .map((place, index) => ({
      id: newId(),
      version: 1,
      type: "latlng",
      label: ["HOME", "WORK"][index],
      firstName,
      lastName,
      phone,
      streetAddress: streets[language][index] ?? "",
      ...toServer(place),
      collectionPointCode: null,
    }));
}

function bookFor(call: Call, customer: CustomerData): Book {
  const key = `${call.country} ${customer.id}`;
  const book = books(call).get(key) ?? {
    entries: firstEntries(call, customer),
    past: [],
    selected: new Map(),
  };
  books(call).set(key, book);
  return book;
}

export const bookOf = (call: Call): Book => bookFor(call, customerOf(call));

const isCollected = ({ type }: Entry) => type === "collection";

/** Only the main shop leaves parcels in lockers. */
const reachable = ({ entries }: Book, marketplace: Marketplace) =>
  marketplace === "zarn" ? entries : entries.filter((entry) => !isCollected(entry));

export function select(book: Book, marketplace: Marketplace, id: number | undefined): void {
  if (id === undefined) book.selected.delete(marketplace);
  else book.selected.set(marketplace, id);
  book.lastSelected = id;
}

function selectedIn(book: Book, marketplace: Marketplace): Entry | undefined {
  const entries = reachable(book, marketplace);
  const wish = [book.selected.get(marketplace), book.lastSelected];
  const found = wish.flatMap((id) => entries.find((entry) => entry.id === id) ?? []);
  return found[0] ?? entries.find((entry) => !isCollected(entry));
}

function write(call: Call, entry: Entry): AddressData & ServerPosition {
  const position = toDegrees(entry);
  const { id, version, ...given } = entry;
  return {
    ...given,
    id,
    addressCode: `A${id}`,
    addressKey: `adr:${id}:${version}`,
    addressVersion: version,
    ...describePlace(nearestPlace(call.country, position).place, call.language),
    thumbnail: pictures.map(position),
    requiresPhoneVerification: true,
    isPhoneVerified: isVerified(call, entry.phone),
  };
}

/** What a marketplace delivers to: nothing for guests and for customers without an address. */
export function selectedAddress(call: Call, marketplace: Marketplace) {
  const customer = signedInCustomer(call);
  if (!customer) return undefined;
  const book = bookFor(call, customer);
  const entry = selectedIn(book, marketplace);
  return entry && write(call, entry);
}

/** The whole book, as every change of it is answered. */
export function listOf(call: Call): AddressListResponse {
  const book = bookOf(call);
  const selected = selectedIn(book, call.marketplace);
  return {
    data: reachable(book, call.marketplace).map((entry) => ({
      ...write(call, entry),
      defaultShipping: entry === selected,
    })),
    selected: selected ? { id: selected.id } : {},
    giftEnabled: call.marketplace === "zarn",
  };
}
