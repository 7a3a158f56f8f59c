import type { MarketplaceKey } from "../marketplace/MarketplaceContext";

/** Accounts of the build with the attribution and advertising services. */
export const attributionSettings = {
  appToken: "zarnapptoken",

  /** The service knows events by these codes; an event without one is not reported. */
  eventCodes: {
    launch: "la4n7c",
    cart: "ca2r9t",
    catalog: "ct5l0g",
    detail: "de8t3l",
    transaction: "tr6n1s",
    add_to_cart: "ad3c7t",
    add_to_savedcart: "ad9s2c",
    remove_from_cart: "rm4c8t",
    remove_from_savedcart: "rm1s6c",
    search: "se7r5h",
    outlet: "ou2t8l",
    item: "it6m4d",
    transaction_quickos: "tq3k9s",
    first_transaction_quickos: "fq5k1s",
    transaction_zarn: "tz8r2n",
    first_transaction_zarn: "fz4r7n",
  } as Readonly<Record<string, string>>,

  partnerIds: {
    food: "1000000000000001",
    daily: "100000000000002",
    zarninstant: "100000000000003",
  } as Readonly<Partial<Record<MarketplaceKey, string>>>,
  defaultPartnerId: "100000000000004",
};
