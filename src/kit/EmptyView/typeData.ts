/*
 * Decides what an empty view says and shows for a type, or for a failure when there is no type.
 * The translation keys are built from the type's name, and the picture comes from a table keyed by
 * the same names. Only the types in withButton look up a button text of their own, while the
 * failure case uses the general retry text.
 */
import { I18n } from "../../i18n/I18n";
import { names } from "../../store/names";
import { ThemeManager } from "../../theme/ThemeManager";
import type { ImageSource } from "../Image";

export const TYPES = names(
  "SEARCH",
  "ORDERS",
  "FAVORITES",
  "PAYMENT_CARDS",
  "RETURN_REQUESTS",
  "RETURN_TRACKING",
  "RETURNABLES",
  "RETURNABLES_ADDRESSES",
  "ADDRESSES",
  "ZARN_CREDITS",
  "SIGN_IN_REQUIRED",
  "ITEMS",
  "CLAIM_REQUESTS",
  "CLAIMABLES",
  "CLAIM_ADDRESSES",
  "FOLLOWED_STORES",
  "BANK_TRANSFERS",
  "BANK_ACCOUNTS",
  "EMPTY_CART",
  "VERIFIED_PHONE_NUMBERS",
  "INSTANT_EMPTY_CART",
);
export type EmptyViewType = keyof typeof TYPES;

export interface EmptyViewTypeData {
  title: string;
  message: string;
  buttonText?: string;
  image: () => ImageSource;
  /** Food's look keeps the button with the text. */
  buttonAligned?: boolean;
}

const { images } = ThemeManager;

/**
 * The Record type makes a name added to TYPES without a picture a compile error. The entries are
 * functions, so a picture is fetched only when a look calls its entry.
 */
const pictures: Record<EmptyViewType, () => ImageSource> = {
  SEARCH: images.emptySearch,
  ORDERS: images.dailyEmptyOrderFilter,
  FAVORITES: images.emptyFavorites,
  PAYMENT_CARDS: images.instantEmptyPaymentSelectCards,
  RETURN_REQUESTS: images.dailyEmptyReturnRequested,
  RETURN_TRACKING: images.dailyEmptyReturnRequested,
  RETURNABLES: images.dailyEmptyReturnRequested,
  RETURNABLES_ADDRESSES: images.emptyAddresses,
  ADDRESSES: images.emptyAddresses,
  ZARN_CREDITS: images.dailySubscriptionSavings,
  SIGN_IN_REQUIRED: images.loginSecurity,
  ITEMS: images.emptyCart,
  CLAIM_REQUESTS: images.resolution,
  CLAIMABLES: images.resolution,
  CLAIM_ADDRESSES: images.emptyAddresses,
  FOLLOWED_STORES: images.sellerBanner,
  BANK_TRANSFERS: images.emptyBankTransfers,
  BANK_ACCOUNTS: images.emptyBankTransfers,
  EMPTY_CART: images.emptyCart,
  VERIFIED_PHONE_NUMBERS: images.emptyDeprecatedError,
  INSTANT_EMPTY_CART: images.emptyCart,
};

/**
 * A type added here also needs a translation ending in "_button", because typeData looks one up
 * for it.
 */
const withButton: readonly EmptyViewType[] = [
  "SIGN_IN_REQUIRED",
  "ADDRESSES",
  "RETURNABLES",
  "CLAIM_REQUESTS",
  "BANK_ACCOUNTS",
];

/** What a type says and shows. No type at all is a failure that can be tried again. */
export function typeData(type?: EmptyViewType | ""): EmptyViewTypeData {
  // For ORDERS the part "title" gives the key empty_view_orders_title; without a type it gives
  // empty_view_error_title.
  const text = (part: string) => I18n.t(`empty_view_${type ? type.toLowerCase() : "error"}_${part}`);
  return {
    title: text("title"),
    message: text("message"),
    buttonText: type ? (withButton.includes(type) ? text("button") : undefined) : I18n.t("retry"),
    image: type ? pictures[type] : images.emptyError,
    buttonAligned: type !== "ADDRESSES",
  };
}
