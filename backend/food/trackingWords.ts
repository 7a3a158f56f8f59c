/*
 * Puts words, a picture and a progress figure to the steps of a food order, as plain data. Four
 * stages that serve more than one step are built first; the record then uses them as they are or
 * spreads them and overrides a few fields. Several steps can therefore give the very same object,
 * so a stage must not be changed in place. The record type makes the compiler ask for an entry
 * when a new step is added.
 */
import type { FoodOrderStatus } from "../../marketplaces/food/FoodConstants";
import type { Words } from "../words";
import type { FoodOrderStep } from "./orders";

export interface Stage {
  /**
   * Coarser than the step it is filed under: ready_for_pickup and picked_up both give
   * "delivering", and accepted and processing both give "preparing".
   */
  status: keyof typeof FoodOrderStatus;
  /** Of the picture above it. */
  image: string;
  /** How many of the three steps are done. */
  rank?: number;
  title: Words;
  /**
   * Unlike the title, this holds HTML, so a bare "<" or "&" in a new text would be read as markup.
   */
  description: Words;
}

/**
 * Also the base of accepted, which replaces just the words: a new image or rank here changes both
 * steps.
 */
const preparing: Stage = {
  status: "preparing",
  image: "pan-frying",
  rank: 0,
  title: { en: "Your food is being cooked", ar: "طعامك قيد الطهي" },
  description: {
    en: "<p>The kitchen has <b>your order</b> on the stove.</p>",
    ar: "<p>المطبخ يطهو <b>طلبك</b> الآن.</p>",
  },
};

/**
 * Stands for four steps as it is, and lends scheduled its status and rank.
 */
const placed: Stage = {
  status: "placed",
  image: "holding-phone",
  rank: 0,
  title: { en: "We have your order", ar: "استلمنا طلبك" },
  description: {
    en: "<p>The restaurant will confirm it <b>in a moment</b>.</p>",
    ar: "<p>سيؤكده المطعم <b>بعد لحظات</b>.</p>",
  },
};

/**
 * Has no rank, as the order left the usual path. Readers must tell a missing rank from 0, which
 * the first stages use.
 */
const failed: Stage = {
  status: "failed",
  image: "phone-error",
  title: { en: "The restaurant can't cook this now", ar: "المطعم غير قادر على تحضير الطلب الآن" },
  description: {
    en: "<p>It has too many orders. <b>What you paid comes back to you.</b></p>",
    ar: "<p>لديه طلبات كثيرة. <b>سيعود إليك ما دفعته.</b></p>",
  },
};

/**
 * Serves undelivered as well as canceled, so both report the status "canceled".
 */
const canceled: Stage = {
  status: "canceled",
  image: "ruined-food",
  title: { en: "Your order was cancelled", ar: "تم إلغاء طلبك" },
  description: {
    en: "<p>What you paid is on its way back to you.</p>",
    ar: "<p>المبلغ الذي دفعته في طريقه إليك.</p>",
  },
};

/** What is said about each step of an order. */
export const stages: Record<FoodOrderStep, Stage> = {
  pending: placed,
  not_synced: placed,
  confirmation: placed,
  pending_acceptance: placed,
  scheduled: {
    ...placed,
    image: "calendar",
    title: { en: "Your order is scheduled", ar: "تمت جدولة طلبك" },
    description: {
      en: "<p>The kitchen starts <b>in good time</b>.</p>",
      ar: "<p>سيبدأ المطبخ <b>في الوقت المناسب</b>.</p>",
    },
  },
  accepted: {
    ...preparing,
    title: { en: "The restaurant said yes", ar: "وافق المطعم على طلبك" },
    description: {
      en: "<p>The kitchen is <b>about to start</b>.</p>",
      ar: "<p>المطبخ <b>على وشك البدء</b>.</p>",
    },
  },
  processing: preparing,
  ready_for_pickup: {
    status: "delivering",
    image: "food-delivery-bag",
    rank: 1,
    title: { en: "Your food is ready", ar: "طعامك جاهز" },
    description: {
      en: "<p>Show <b>your order number</b> at the counter.</p>",
      ar: "<p>أظهر <b>رقم طلبك</b> عند الاستلام.</p>",
    },
  },
  picked_up: {
    status: "delivering",
    image: "zarn-bike-rider",
    rank: 1,
    title: { en: "Your food is on its way", ar: "طعامك في الطريق" },
    description: {
      en: "<p>The rider comes <b>straight to you</b>.</p>",
      ar: "<p>السائق متجه <b>إليك مباشرة</b>.</p>",
    },
  },
  delivered: {
    status: "delivered",
    image: "food-delivery-bag",
    rank: 3,
    title: { en: "Enjoy your meal!", ar: "بالهناء والشفاء!" },
    description: {
      en: "<p>We hope it tastes as good as it smells.</p>",
      ar: "<p>نتمنى أن يكون الطعم بجمال الرائحة.</p>",
    },
  },
  undelivered: canceled,
  canceled,
  rejected: failed,
};

/**
 * The tuple type demands at least one name, so picking by a remainder of the length can't divide
 * by zero.
 */
export const riders: readonly [Words, ...Words[]] = [
  { en: "Imran", ar: "عمران" },
  { en: "Sanjay", ar: "سانجاي" },
  { en: "Yusuf", ar: "يوسف" },
  { en: "Bilal", ar: "بلال" },
  { en: "Kofi", ar: "كوفي" },
];
