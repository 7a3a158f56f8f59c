/*
 * Fetches the address of an invoice on demand and opens it in the document viewer. The ref keeps a
 * second request from starting, and the state drives the button's loader.
 */
import { useRef, useState } from "react";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../src/api/showGenericError";
import { I18n } from "../../../../src/i18n/I18n";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useIsHere } from "../../../../src/utils/useIsHere";
import { GroceryOrderService } from "../GroceryOrderService";
import { showDocument } from "../showDocument";

export function useInvoice(orderNr: string, navigator: ScreenNavigator) {
  const [isInvoiceLoading, setInvoiceLoading] = useState(false);
  // A ref changes at once, whereas state waits for the next render, so two quick presses would
  // both pass a check on isInvoiceLoading.
  const isAtWork = useRef(false);
  const isHere = useIsHere();
  const getInvoice = async () => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    setInvoiceLoading(true);
    try {
      const { data } = await GroceryOrderService.getOrderInvoice(orderNr);
      // An answer without an address takes the same path as a failed request.
      if (!data?.invoiceUrl) throw new Error("No invoice");
      if (isHere()) {
        showDocument(navigator, {
          url: data.invoiceUrl,
          title: I18n.t("grocery_order_invoice"),
          type: "pdf",
        });
      }
    } catch (failure) {
      if (isHere()) showGenericError(getDefaultApiError(failure));
    }
    // Reached after success and failure alike, since the catch above ends both, so the button can
    // be pressed again.
    isAtWork.current = false;
    setInvoiceLoading(false);
  };
  return { isInvoiceLoading, getInvoice };
}
