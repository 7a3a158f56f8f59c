import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";

export const styles = MoneyStyleSheet.create({
  container: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 32,
    backgroundColor: "$whiteColor",
  },
  logo: { width: 160, height: 56, marginBottom: 32 },
  title: { fontSize: 22, lineHeight: 32, fontWeight: "bold", textAlign: "center", color: "$moneyTextBlue" },
  subtitle: { fontSize: 16, lineHeight: 24, textAlign: "center", color: "$zarnGrey1", marginTop: 8 },
  loader: { marginTop: 40 },
});
