/*
 * Makes the support chat from a shared factory, by giving it a callback that turns a country code
 * into tags and a department.
 */
import { createZendeskChat } from "../../src/help/createZendeskChat";
import { I18n } from "../../src/i18n/I18n";

/**
 * Only "SA" has departments of its own. Any other code, or none, gets the general ones.
 */
function getDepartment(countryCode: string | undefined, isRTL: boolean): string {
  const language = isRTL ? "Arabic" : "English";
  return countryCode === "SA" ? `Food KSA ${language} Support` : `${language} Support`;
}

/** The support chat of the food marketplace, in the language of the app. */
export const FoodZendeskChat = {
  ...createZendeskChat((countryCode) => {
    // Read at each call, so a change of language counts for the next one.
    const isRTL = I18n.isRTL();
    return {
      tags: [isRTL ? "ar" : "en", countryCode],
      tagsToRemove: [isRTL ? "en" : "ar"],
      department: getDepartment(countryCode, isRTL),
    };
  }, "food_zendesk_initial_message"),
  getDepartment,
};
