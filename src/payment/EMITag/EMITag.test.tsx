/*
 * Checks which offers make the tag appear and with what text, one table row per case, drawn with
 * AED as the currency.
 */
import { expect, test } from "vitest";
import { show } from "../../../shell/testing/showScreen";
import { SettingsActions } from "../../marketplace/settings";
import { EMITag, type EMITagProps } from "./EMITag";

/**
 * Has no emi, so by itself it shows nothing; rows add one to it.
 */
const offer = { emiValue: 100, interestPercentage: 0, price: 1200 };

// Where is_enabled is absent, an emi object with a monthly amount counts as an offer, while false
// overrules the amount. "1,100.00" is read as a number and shown without decimals.
test.each<[string, Partial<EMITagProps>, string]>([
  ["whose shop says no more", { ...offer, emi: { banks: 3 } as never }, "AED 100"],
  ["in words", { ...offer, emi: {}, emiValue: "1,100.00", interestPercentage: "5" }, "AED 1,100"],
  ["that names no instalment", { emi: { is_enabled: true }, price: 1200 }, "monthly"],
  ["where instalments are off", { ...offer, emi: { is_enabled: false } }, ""],
  ["where there are none", offer, ""],
  ["without an instalment where nobody says that there are some", { emi: {}, price: 1200 }, ""],
])("an offer %s", async (_, props, text) => {
  const settings = SettingsActions.getSettingsSuccess({ country: { currency_name: "AED" } });
  const { container } = await show(<EMITag {...props} />, { actions: [settings] });
  const shown = container.textContent?.replaceAll("\u00a0", " ") ?? "";
  // Every string contains the empty one, so toContain would pass for any output; rows that expect
  // nothing need the exact comparison.
  if (text) expect(shown).toContain(text);
  else expect(shown).toBe("");
});
