/*
 * Address texts as pairs, English first and Arabic second; `satisfies` checks them and keeps the
 * exact keys.
 */
import type { Texts } from "../i18n/Texts";

export const texts = {
  home_label: ["Home", "المنزل"],
  work_label: ["Work", "العمل"],
  zarn_collection_point: ["zarn locker", "خزانة زارن"],
  zarn_pickup_point_location: ["zarn pick-up point", "نقطة استلام زارن"],
  collection_point: ["Locker", "خزانة"],
  pickup_point: ["Pick-up point", "نقطة استلام"],
} satisfies Texts;
