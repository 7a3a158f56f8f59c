import config from "../../../src/api/altConfig";

/** The document that holds in a country. Egypt has none of its own yet. */
export function termsOfUse(countryCode: string | undefined, isRTL: boolean): string {
  const country = countryCode?.toLowerCase();
  const language = isRTL && (country === "sa" || country === "ae") ? "AR" : "EN";
  const file = `Zarn_Terms_and_Conditions_${language}_${country === "sa" ? "KSA" : "UAE"}.docx.pdf`;
  return `${config.termsUrl}/s/app/com/Pay/${file}`;
}
