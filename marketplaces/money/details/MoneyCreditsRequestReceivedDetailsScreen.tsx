/*
 * Shows a request for credits and lets the customer accept or reject it. `useRequest` supplies the
 * request, from the opener or from the server, and `useMoneyInfo` the balance that decides whether
 * an acceptance can go out or a card has to pay the rest first. Both answers run through
 * `perform`, which reads the request's status again when an answer was lost. Whatever follows
 * opens on the navigator of the screen beneath, after this sheet has been closed.
 */
import { useCallback, useEffect, useRef, useState } from "react";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { isRefusal } from "../../../src/api/isRefusal";
import { I18n } from "../../../src/i18n/I18n";
import { useBeginAnew } from "../../../src/kit/FeedbackView";
import type { OverlayHandle } from "../../../src/kit/Overlay";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import { refusalOf } from "../../../src/ordering/placeOrder";
import { amountOf } from "../../../src/utils/amountOf";
import { isRecord } from "../../../src/utils/isRecord";
import { useNewest } from "../../../src/utils/useNewest";
import { withoutNulls } from "../../../src/utils/withoutNulls";
import { ErrorLine } from "../ErrorLine";
import { leadOn } from "../goOn";
import { MoneyApiError } from "../MoneyApiError";
import { MoneyIntents } from "../MoneyConstants";
import type { MoneyCreditsRequestData } from "../MoneyData";
import { dangerLook, MoneyPrimaryButton } from "../MoneyPrimaryButton";
import { MoneyRows } from "../MoneyRows";
import { MoneyRequestCreditsService } from "../MoneyServices";
import { MoneyRequestStatus } from "../MoneyUtil";
import { acceptanceKey, moveCredits } from "../moveCredits";
import { shortfall } from "../shortfall";
import { showHistory, TRANSACTIONS } from "../showHistory";
import { useMoneyInfo } from "../useMoneyInfo";
import { useWork } from "../useWork";
import { MoneySheet } from "./MoneySheet";
import { requestRows } from "./requestRows";

export interface MoneyCreditsRequestReceivedDetailsScreenProps extends ScreenProps {
  /** Of the screen beneath, on which the story goes on. */
  mainScreenNavigator: ScreenNavigator;
  /**
   * Shown without asking the server, and preferred to `requestId` where both are given.
   */
  data?: MoneyCreditsRequestData;
  /** Loads the request where there is no data. */
  requestId?: string;
  /**
   * Called after a successful rejection, and also when a status read after a lost answer turns out
   * to be REJECTED.
   */
  onRejectSuccess?: (transferRequestCode: string) => void;
}

/** Somebody asks the customer for credits, who says yes or no. */
export const MoneyCreditsRequestReceivedDetailsScreen: ScreenComponent = (
  props: MoneyCreditsRequestReceivedDetailsScreenProps,
) => {
  const { navigator, mainScreenNavigator, onRejectSuccess } = props;
  const { request, failure, load, check } = useRequest(props);
  const info = useMoneyInfo();
  const { isBusy, error, setError, run } = useWork();
  // Which button shows that it is working. It keeps its value after the work, so it means
  // something only together with `isBusy`.
  const [action, setAction] = useState<"accept" | "reject">();
  const sheet = useRef<OverlayHandle>(null);
  const close = () => sheet.current?.close();

  const { transferRequestCode = "" } = request ?? {};
  const amount = amountOf(request?.amount);
  /** One of the two at a time: two fingers can't say yes and no. */
  const perform = (name: "accept" | "reject", work: () => Promise<void>) =>
    void run(async () => {
      setAction(name);
      try {
        await work();
      } catch (cause) {
        // The answer was lost, and perhaps only that.
        const now = isRefusal(cause) ? undefined : await check();
        // Without a status, or with one that is still PENDING, the failure stands. Any other
        // status means that the request is settled: the error is dropped and the sheet stays open
        // with what `check` has read, such as ACCEPTED after a lost acceptance.
        if (!now?.status || now.status === MoneyRequestStatus.PENDING) throw cause;
        if (now.status === MoneyRequestStatus.REJECTED) onRejectSuccess?.(transferRequestCode);
      }
    });

  const accept = () => {
    AnalyticsZAT.track("request_accept");
    // Without the balance nobody can say whether a card is needed, so this press only loads it
    // again.
    if (!info.isKnown) {
      setError(info.errorMessage);
      return info.reload();
    }
    // A balance of 10.1 lacks 0.1 for a request of 10.2; a balance of 10.2 lacks 0.
    const topupAmount = shortfall(info.transferableBalance, amount);
    perform("accept", async () => {
      if (topupAmount > 0) {
        // Nothing is accepted on this path. The overlay gets the payload for the acceptance along
        // with the sum that is missing, and opens over the screen beneath, since this sheet is
        // gone by then.
        close();
        const passProps = {
          mainScreenNavigator,
          topupAmount,
          intent: MoneyIntents.REQUEST,
          moneyAcceptCreditsRequestPayload: { transferRequestCode, topupAmount },
        };
        await mainScreenNavigator.showOverlay({ screen: "zarn.MoneyInsufficientCreditsScreen", passProps });
        return;
      }
      // The key is made from the request's code, so that another try at the same request can be
      // recognised. `lack` and `topupAmount` are 0 because the balance covers the amount on this
      // path.
      const result = await moveCredits({
        key: acceptanceKey(transferRequestCode),
        name: request?.name,
        total: amount,
        lack: 0,
        send: () => MoneyRequestCreditsService.acceptCreditsRequest({ transferRequestCode, topupAmount: 0 }),
        onLook: () => {
          close();
          showHistory(mainScreenNavigator, TRANSACTIONS);
        },
      });
      // Without a result there is no code to lead on with, and no error to show either.
      if (!result) return;
      const { transferCode } = result;
      // Thrown as a refusal, since the server did answer: `perform` then shows the text without
      // reading the status again.
      if (!transferCode) throw refusalOf({ error: I18n.t("money_transaction_failed_message") });
      close();
      const passProps = { transferCode, intent: MoneyIntents.SEND };
      // Awaited, so that the work lasts until the next screen covers this one and no button can be
      // pressed in between.
      await leadOn(mainScreenNavigator, { screen: "zarn.MoneyOtpScreen", passProps });
    });
  };

  const reject = () => {
    AnalyticsZAT.track("request_reject");
    perform("reject", async () => {
      // If this throws, neither line below runs, and `perform` finds out what became of the
      // rejection.
      await MoneyRequestCreditsService.rejectCreditsRequest({ transferRequestCode });
      close();
      onRejectSuccess?.(transferRequestCode);
    });
  };

  // Only `load` sets a failure. A `check` that fails leaves the rows where they are.
  if (failure !== undefined) {
    return (
      <MoneySheet ref={sheet} navigator={navigator}>
        <MoneyApiError hideImage title={failure} onRetry={() => void load()} />
      </MoneySheet>
    );
  }
  // Without an amount nobody can know what they say yes to.
  const isOpen = request?.status === MoneyRequestStatus.PENDING && request.type !== "sent" && amount > 0;
  // A request that can't be answered, for instance one already settled or one that the customer
  // sent, gets a button that closes the sheet. While the request is loading, or with a status that
  // `MoneyRequestStatus` doesn't have, there is no button.
  const isKnown = request?.status !== undefined && Object.hasOwn(MoneyRequestStatus, request.status);
  const isSent = request?.type === "sent";
  return (
    <MoneySheet
      ref={sheet}
      navigator={navigator}
      canBeClosed={!isBusy}
      title={I18n.t(isSent ? "money_request_sent" : "money_request_received")}
    >
      <MoneyRows rows={requestRows(request, isSent ? "money_to" : "money_from")} isLoading={!request} />
      <ErrorLine text={error} />
      {isOpen ? (
        <>
          <MoneyPrimaryButton
            title={I18n.t("money_request_accept").toUpperCase()}
            // Nobody knows yet whether the balance is enough.
            isLoading={(isBusy && action === "accept") || info.isLoading}
            disabled={isBusy}
            removeDefaultDisabledStyle
            onPress={accept}
          />
          <MoneyPrimaryButton
            {...dangerLook}
            title={I18n.t("money_request_reject").toUpperCase()}
            isLoading={isBusy && action === "reject"}
            disabled={isBusy}
            removeDefaultDisabledStyle
            onPress={reject}
          />
        </>
      ) : isKnown ? (
        <MoneyPrimaryButton title={I18n.t("money_got_it").toUpperCase()} onPress={close} />
      ) : null}
    </MoneySheet>
  );
};

export default MoneyCreditsRequestReceivedDetailsScreen;

type Wanted = Pick<MoneyCreditsRequestReceivedDetailsScreenProps, "data" | "requestId">;

/** The request that the opener knows, or only has the code of. `check` reads it again beneath what is shown. */
function useRequest({ data, requestId }: Wanted) {
  const [shown, setShown] = useState<{ request?: MoneyCreditsRequestData; failure?: string }>({
    request: data,
  });
  // Each `begin` makes the reads before it outdated, so a late answer can't replace a newer one.
  const begin = useNewest();
  const code = data?.transferRequestCode ?? requestId;

  const read = useCallback(async () => {
    const answer = await MoneyRequestCreditsService.getCreditsRequestStatus(code ?? "");
    // Thrown so that `load` shows a failure and `check` counts it as knowing nothing.
    if (!isRecord(answer.data)) throw new Error("The answer is no record");
    return withoutNulls(answer.data as MoneyCreditsRequestData);
  }, [code]);
  const load = useCallback(async () => {
    const isNewest = begin();
    // Clears the request and the failure, so the rows show as loading during a retry.
    setShown({});
    try {
      const request = await read();
      if (isNewest()) setShown({ request });
    } catch (error) {
      if (isNewest()) setShown({ failure: getDefaultApiError(error) });
    }
  }, [begin, read]);
  const check = async () => {
    const isNewest = begin();
    // A failed read becomes undefined: what is shown stays, and `perform` keeps the first error.
    const request = await read().catch(() => undefined);
    // Only the history is certain to say who has asked whom.
    if (request && isNewest()) setShown((last) => ({ request: { ...last.request, ...request } }));
    // Returned even if a newer read has begun meanwhile, as `perform` needs the status and not the
    // drawing.
    return request;
  };

  useBeginAnew(shown.failure !== undefined);
  useEffect(() => {
    if (data) {
      // Called for its effect alone: a load still under way for an earlier `requestId` mustn't
      // overwrite the data given now.
      begin();
      setShown({ request: data });
    } else if (requestId) void load();
  }, [data, requestId, load, begin]);
  return { ...shown, load, check };
}
