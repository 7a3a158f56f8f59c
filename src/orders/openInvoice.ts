import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { OrderService } from "./OrderService";

/** The viewer asks for a new token whenever it loads; none is kept. */
export const openInvoice = (navigator: ScreenNavigator, orderNumber: string) =>
  void navigator.push({
    screen: "zarn.PDFViewerScreen",
    passProps: { tokenService: () => OrderService.getOrderInvoiceToken(orderNumber) },
    options: { bottomTabs: { visible: false, drawBehind: true } },
  });
