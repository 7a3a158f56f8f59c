import { platform } from "../../platform";

/** The support chat of the food marketplace. */
export const FoodZendeskChat = {
  init: (): void => platform.zendeskChat.initialize({}),
};
