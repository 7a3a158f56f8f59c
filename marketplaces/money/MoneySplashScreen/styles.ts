/*
 * Styles the splash's column, whose shares split evenly what the animation's fixed height leaves.
 */
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";

export const styles = MoneyStyleSheet.create({
  column: { flex: 1, paddingHorizontal: 32, backgroundColor: "$whiteColor" },
  share: { flex: 1 },
  centred: { alignItems: "center", justifyContent: "center" },
  logo: { width: 160, height: 56 },
  animation: { height: 80 },
  line: { marginBottom: 5, fontSize: 20, fontWeight: "700", textAlign: "center", color: "$moneyTextBlue" },
});
