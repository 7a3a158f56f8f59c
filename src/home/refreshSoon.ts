import { openPayment } from "../marketplace/openPayment";

const UNTIL_REFRESH = 2000;

/**
 * For a customer who has just come back to the app. A new answer about who they are may rebuild the screens, and a
 * payment would go with them.
 */
export const refreshSoon = (refresh: () => void) =>
  void setTimeout(() => openPayment.whenClosed(refresh), UNTIL_REFRESH);
