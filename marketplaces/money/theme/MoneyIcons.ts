/*
 * Gathers the Money theme's icons in one class: still pictures, which come from `pictureGetter`,
 * and animations, which are built when they are called. Pictures whose key is also their picture
 * name come from one list; the others are paired by hand.
 */
import { arrow, check, cross, dots } from "../../../src/theme/animations/scenes";
import { type PictureSource, pictureGetter } from "../../../src/theme/pictureGetter";
import { themePart } from "../../../src/theme/themePart";

/**
 * `as const` keeps the literal names, which become the keys of `pictures`; without it they would
 * widen to `string`, and a misspelt icon would pass the type check.
 */
const named = [
  "moneyHomeTab",
  "moneyHomeTabSelected",
  "moneyTransactionsTab",
  "moneyTransactionsTabSelected",
  "moneyAccountTab",
  "moneyAccountTabSelected",
  "moneySend",
  "moneyRequest",
  "moneyPlus",
  "moneyCircularInfo",
  "moneyChevronForward",
  "moneyAddCard",
  "moneyTransferBalance",
  "moneyWarningAlert",
  "moneyModalClose",
  "moneyAvatar",
  "moneyCreditsSentTransaction",
  "moneyCreditsReceivedTransaction",
  "moneyCreditsTopupTransaction",
  "moneyRequestSent",
  "moneyRequestReceived",
] as const;

/**
 * `Object.fromEntries` loses the exact keys, so the cast restores them; it holds because `named`
 * is the only source of entries.
 */
const pictures = Object.fromEntries(named.map((name) => [name, pictureGetter(name)])) as Record<
  (typeof named)[number],
  () => PictureSource
>;

/**
 * The first shade equals `moneyBlue` in MoneyColors, but is a copy: changing one leaves the other.
 */
const blue = ["#4365D7", "#7A93E6", "#B9C6F3"];

export class MoneyIcons extends themePart({
  ...pictures,
  back: pictureGetter("moneyBack"),
  profile: pictureGetter("moneyProfile"),
  language: pictureGetter("moneyLanguage"),
  country: pictureGetter("moneyCountry"),
  card: pictureGetter("moneyCard"),
  visa: pictureGetter("moneyVisa"),
  mastercard: pictureGetter("moneyMastercard"),
  madaCard: pictureGetter("moneyMadaCard"),
  arrow1: pictureGetter("moneyArrow"),
  arrow2: pictureGetter("moneyArrow"),
  arrow3: pictureGetter("moneyArrow"),
  arrow4: pictureGetter("moneyArrow"),
  arrow5: pictureGetter("moneyArrow"),
  arrow6: pictureGetter("moneyArrow"),
  moneyLoadingAnimation: () => dots("Loading", blue),
  moneySuccessCheckMarkAnimation: () => check("Done", "#38AE04"),
  moneyPaymentFailedAnimation: () => cross("Payment failed", "#FF5454"),
  moneyPaymentStuckAnimation: () => arrow("Payment waiting", "#F3AC30"),
}) {}
