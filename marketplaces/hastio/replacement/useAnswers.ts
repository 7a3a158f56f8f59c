import { useState } from "react";
import { present } from "../../../src/utils/present";
import type { HTProductData } from "../catalog/HTProductData";
import type { HTAdjustmentRequest, HTAdjustmentResponse, HTOrderData } from "../orders/HTOrderData";

interface Change {
  product: HTProductData;
  request: HTAdjustmentRequest;
  answer?: HTAdjustmentResponse;
}

/** The changes of an order that can be shown, each with the answer that it has now. */
export function useAnswers({ products, adjustmentRequests }: Partial<HTOrderData> = {}) {
  /** By product. Those to changes that the store has taken back are left where they are. */
  const [answers, setAnswers] = useState<Readonly<Record<string, HTAdjustmentResponse>>>({});
  const changes = present(products).flatMap((product): Change[] => {
    const request = present(adjustmentRequests).find(
      ({ productCode }) => productCode === product.productCode,
    );
    if (!request) return [];
    const answer = answers[product.productCode];
    const isMeant = answer?.adjustmentCode === request.adjustmentCode;
    return [{ product, request, answer: isMeant ? answer : undefined }];
  });
  const saveProductAdjustments = (productCode: string, answer: HTAdjustmentResponse) =>
    setAnswers((given) => ({ ...given, [productCode]: answer }));
  return { changes, answers: present(changes.map(({ answer }) => answer)), saveProductAdjustments };
}
