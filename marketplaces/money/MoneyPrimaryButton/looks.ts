import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";

/** Everything but a thin frame of the coloured ground is covered. */
const styles = MoneyStyleSheet.create({
  frame: { padding: 1 },
  fill: { borderRadius: 11, backgroundColor: "$moneyBackground" },
  text: { color: "$moneyTextBlue" },
  dangerFrame: { borderWidth: 1, borderColor: "#FF5454" },
  /** The frame has the corners. */
  dangerFill: { borderRadius: 0, backgroundColor: "$whiteColor" },
  dangerText: { color: "#D62F2F" },
});

/** Another way on: `<MoneyPrimaryButton {...outlinedLook} />`. */
export const outlinedLook = { gradientStyle: styles.frame, style: styles.fill, textStyle: styles.text };

/** A way that takes something away. */
export const dangerLook = {
  gradientStyle: styles.dangerFrame,
  style: styles.dangerFill,
  textStyle: styles.dangerText,
};
