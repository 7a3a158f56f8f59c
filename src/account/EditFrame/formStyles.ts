/*
 * Holds one set of form styles per look, from which Marketplace.getStylesFromContext picks. Each
 * has the same four keys, even where they're empty, so a form can read any of them whatever the
 * marketplace.
 */
import { MoneyStyleSheet } from "../../../marketplaces/money/theme/MoneyStyleSheet";
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * Shared by all three looks, so a change here moves every account form.
 */
const content = { padding: "$edgeSpacing" } as const;

/** The looks of the forms that change the account. */
export const formStyles = {
  default: StyleSheet.create({ content, title: {}, input: {}, button: { marginHorizontal: "$edgeSpacing" } }),
  foodStyles: StyleSheet.create({
    content,
    title: { fontSize: 15, marginBottom: 5 },
    input: { fontSize: 17 },
    button: { marginHorizontal: 20 },
  }),
  moneyStyles: MoneyStyleSheet.create({
    content,
    title: { fontWeight: "600", color: "$charcoalGreyColor" },
    input: { color: "$charcoalGreyColor" },
    button: { marginHorizontal: 20 },
  }),
};
