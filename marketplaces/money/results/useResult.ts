import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { useVisibleEffect } from "../../../src/navigation/useVisibleEffect";
import { useOrderEnd } from "../../../src/ordering/byCard/useOrderEnd";
import type { OrderKind, Pay } from "../../../src/ordering/OrderKind";
import { followPayment, groupOfAnyIntent } from "../../../src/payment/followPayment";
import { PaymentService } from "../../../src/payment/PaymentService";
import { useAppDispatch } from "../../../src/store/AppHooks";
import type { CardDetails } from "../goOn";
import { MoneyInfoActions } from "../MoneyInfoActions";
import { waiting } from "../moneyOrders";

/** What a result's screen shows; nothing while the credits are on their way. */
export type ResultState = "SUCCESS" | "FAILED" | "STUCK";
const states = { placed: "SUCCESS", failed: "FAILED", open: "STUCK" } as const;

/** So many seconds the customer looks at nothing but a loader. What the bank's page takes doesn't count. */
const LONGEST_LOOK = 120;

/** Payments that were sent off. From then on they are only asked about, whoever follows them. */
const startedPayments = new Set<string>();

const payBy =
  (navigator: ScreenNavigator, cardDetails?: CardDetails): Pay =>
  ({ clientSecret, orderNumber }) => {
    const complete = (payer: CardDetails) => {
      startedPayments.add(clientSecret);
      return PaymentService.completePaymentIntent({ clientSecret, ...payer });
    };
    return followPayment({
      ...waiting,
      navigator,
      orderNumber,
      complete: cardDetails && !startedPayments.has(clientSecret) ? () => complete(cardDetails) : undefined,
      getStatus: () => PaymentService.getStatus(clientSecret),
      groupOf: groupOfAnyIntent,
      isAskedAgain: async () => false,
    });
  };

interface Followed<Order> {
  navigator: ScreenNavigator;
  kind: OrderKind<Order>;
  /** Of the transfer or the top-up. */
  code: string;
  /** Absent where the payment was sent off before: then it is only gone on with. */
  cardDetails?: CardDetails;
  /** Told once, as soon as the credits have arrived. */
  onSuccess: () => void;
}

/** Follows credits to their end, and has the chosen card pay what they wait for. */
export function useResult<Order>({ navigator, kind, code, cardDetails, onSuccess }: Followed<Order>) {
  const dispatch = useAppDispatch();
  const [first] = useState(kind);
  const [hasCardPaid, setCardPaid] = useState(false);
  const pay: Pay = async (payment) => {
    const end = await payBy(navigator, cardDetails)(payment);
    setCardPaid(end.end === "paid");
    return end;
  };
  const result = useOrderEnd(first, code, { basket: code, pay });

  const [isOverdue, setOverdue] = useState(false);
  const looked = useRef(0);
  const isOver = result !== undefined || isOverdue;
  useVisibleEffect(() => {
    if (isOver) return undefined;
    const clock = setInterval(() => {
      looked.current += 1;
      if (looked.current >= LONGEST_LOOK) setOverdue(true);
    }, 1000);
    return () => clearInterval(clock);
  }, [isOver]);

  const end = result?.end;
  const conclude = useEffectEvent(() => {
    if (end === "placed") onSuccess();
    // A card may have paid although the transfer came to nothing.
    dispatch(MoneyInfoActions.fetchInfo());
  });
  useEffect(() => {
    if (end) conclude();
  }, [end]);

  const state: ResultState | undefined = end ? states[end] : isOverdue ? "STUCK" : undefined;
  return { state, order: result?.order, hasCardPaid };
}
