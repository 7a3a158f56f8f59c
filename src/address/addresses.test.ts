/*
 * Checks the helpers that work on address data without a server: finding, marking and ordering
 * addresses, translating labels and building the request from form values. Most address cases
 * share one small book, and every test starts with the texts configured and the same marketplace
 * selected.
 */
import { beforeEach, expect, test } from "vitest";
import { texts } from "../app/texts";
import { I18n } from "../i18n/I18n";
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceKey } from "../marketplace/MarketplaceContext";
import type { AddressData } from "./AddressData";
import { toRequest } from "./AddressFormScreen/toRequest";
import { AddressLabel } from "./AddressLabel";
import { getFormattedAddresses } from "./getFormattedAddresses";
import { getOrderedAddresses } from "./getOrderedAddresses";
import { getSelectedAddress } from "./getSelectedAddress";

beforeEach(() => {
  I18n.configure(...texts);
  Marketplace._selectedMarketplace = "zarn";
});

/**
 * The code of the first equals the id of the third, so the key "3" fits both and shows that the
 * order of the list decides. Only the second is marked as default.
 */
const [first, second, third]: AddressData[] = [
  { id: 1, addressCode: "3" },
  { id: 2, defaultShipping: true },
  { id: "3" },
] as const;
const book = [first, second, third] as AddressData[];

test.each<[string, AddressData[] | undefined, string | number | undefined, AddressData | undefined]>([
  ["the first with the code or the id", book, "3", first],
  ["the selected one without a key", book, undefined, second],
  ["the selected one for an unknown key", book, 9, second],
  ["the first where none is selected", [{ id: 5 }], undefined, { id: 5 }],
  ["an empty one of no list", undefined, 1, {}],
])("finds %s", (_, addresses, key, found) => expect(getSelectedAddress(addresses, key)).toEqual(found));

test.each([
  ["the named one alone", { id: 1 }, [true, false, false]],
  ["none, when it isn't in the list", { id: 9 }, [false, false, false]],
  ["as the server did, when it names none", {}, [undefined, true, undefined]],
  ["as the server did, when it says nothing", null, [undefined, true, undefined]],
])("marks %s as selected", (_, selected, marks) => {
  // The null at the end has to be dropped, as three marks are expected for four entries. A named
  // address overrides the marks that came with the list: id 9 leaves even the second one unmarked.
  const addresses = getFormattedAddresses({ data: { data: [...book, null] as AddressData[], selected } });
  expect(addresses.map(({ defaultShipping }) => defaultShipping)).toEqual(marks);
});

test("shows the selected address first", () => {
  expect(getOrderedAddresses(book)).toEqual([second, first, third]);
});

// A known label is stored as its id whatever language it was written in, then read in the current
// one; the customer's own words pass through both ways.
test.each([
  ["المنزل", "HOME", "Home"],
  ["WORK", "WORK", "Work"],
  ["Grandma", "Grandma", "Grandma"],
])("the label %s is kept as %s and reads %s", (label, id, text) => {
  expect(AddressLabel.getLabelIdFromLabel(label)).toBe(id);
  expect(AddressLabel.getLabelTextFromIdOrText(label)).toBe(text);
});

test.each<[string, MarketplaceKey, boolean, AddressData, object]>([
  [
    "with its city's id",
    "zarn",
    false,
    { type: "latlng", city: { id: 7 }, label: "Home" },
    { id_city: 7, label: "HOME" },
  ],
  ["as a gift whatever the map says", "zarn", true, { type: "latlng" }, { type: "gift" }],
  ["that is no gift any more", "zarn", false, { type: "gift" }, { type: "latlng" }],
])("saves an address %s", (_, marketplace, isGift, values, sent) => {
  Marketplace._selectedMarketplace = marketplace;
  // What is sent overrides the form's values. `toEqual` treats an undefined `id_city` like a
  // missing one, so only the first case demands a city id.
  expect(toRequest(values, isGift)).toEqual({ ...values, id_city: undefined, ...sent });
});
