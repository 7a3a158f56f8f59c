/*
 * Shows an order's invoice; showDocument gets a function that asks for the token, not the token.
 */
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { OrderService } from "./OrderService";
import { showDocument } from "./showDocument";

export const openInvoice = (navigator: ScreenNavigator, orderNumber: string) =>
  showDocument(navigator, () => OrderService.getOrderInvoiceToken(orderNumber));
