import { createZendeskChat } from "../../../src/help/createZendeskChat";
import { HTColors } from "../theme/tokens";

/** The support chat of this marketplace. Its agents write Arabic, whatever the language of the app. */
export const HTZendeskChat = createZendeskChat(
  (countryCode) => ({
    tags: ["ar", countryCode, "hastio"],
    tagsToRemove: ["en"],
    department: "hastio_ar",
    primaryColor: HTColors.primary,
  }),
  "ht_order_details_zendesk_initial_message",
);
