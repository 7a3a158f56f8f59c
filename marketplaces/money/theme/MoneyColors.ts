/*
 * Gives the Money theme its colours, as plain strings or, for two of them, as functions of an
 * opacity.
 */
import { themePart } from "../../../src/theme/themePart";

export class MoneyColors extends themePart({
  grayColor: "#ced1da",
  charcoalGreyColor: "#404553",
  ghostWhiteColor: "#F3F4F8",
  borderColor: "#f0f2f7",
  accentColor: "#3866DF",
  loaderColor: "#3866DF",
  zarnGrey1: "#7E859B",
  zarnGrey2: "#9ba0b1",
  zarnGrey3: "#DADCE3",
  zarnGrey4: "#F3F4F8",
  moneyPurple: "#5718DE",
  moneyTextBlue: "#494dd9",
  moneyBlue: "#4365D7",
  moneyBackground: "#EFF1F7",
  moneyHeaderBackground: "#F0F1F6",
  moneyPlaceholder: "#73777C",
  // Opaque without an argument, and then the same colour as `charcoalGreyColor`; `zarnBlack(0.5)`
  // gives "rgba(64, 69, 83, 0.5)".
  zarnBlack: (opacity = 1) => `rgba(64, 69, 83, ${opacity})`,
  whiteColor: (opacity = 1) => `rgba(255, 255, 255, ${opacity})`,
}) {}
