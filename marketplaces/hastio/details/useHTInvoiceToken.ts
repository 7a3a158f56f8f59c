import { useState } from "react";
import config from "../../../src/api/altConfig";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { HTBasketService } from "../basket/HTBasketService";
import { htNavigation } from "../navigation/htNavigation";

/** Opens the VAT invoice of an order. Where there is none, nothing opens. */
export function useHTInvoiceToken(navigator: ScreenNavigator) {
  const [isLoading, setLoading] = useState(false);
  const goToInvoice = async (orderNr: string): Promise<void> => {
    setLoading(true);
    try {
      const { data } = await HTBasketService.getOrderVatInvoiceToken(orderNr);
      // Test servers issue no documents.
      if (data.data) htNavigation(navigator).goToPDFView(config.productionDocumentsUrl, true, data.data);
    } catch {
      // The order stands there without it.
    }
    setLoading(false);
  };
  return { isLoading, goToInvoice };
}
