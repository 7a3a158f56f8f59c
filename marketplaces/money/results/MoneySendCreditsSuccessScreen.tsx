/*
 * Follows a transfer through `useResult` and fills the receipt from the order that comes back.
 * `ResultScreen` decides by the state whether that receipt or a waiting, failed or stuck view is
 * seen. Beside it, effects report to `moveCredits`: `letGo` once the screen is up, `settle` once
 * the outcome is known. If the recipient has no account, a success also brings an invitation,
 * which explains itself after a moment or on a tap.
 */
import { useEffect, useEffectEvent } from "react";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import { useAppSelector } from "../../../src/store/AppHooks";
import { contactText } from "../../../src/utils/contactText";
import { toAmount } from "../../../src/utils/toAmount";
import type { TakenTransfer } from "../goOn";
import { MoneyIntents } from "../MoneyConstants";
import { MoneyRows } from "../MoneyRows";
import { MoneySuccessScreenLayout } from "../MoneySuccessScreenLayout";
import { MoneyTransactionStatus } from "../MoneyUtil";
import { transfers } from "../moneyOrders";
import { letGo, nameOf, settle } from "../moveCredits";
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";
import MoneyThemeManager from "../theme/MoneyTheme";
import { goHome } from "./goHome";
import { ResultScreen } from "./ResultScreen";
import { ResultTitle } from "./ResultTitle";
import { resultOptions } from "./resultOptions";
import { useResult } from "./useResult";

export interface MoneySendCreditsSuccessScreenProps extends ScreenProps, TakenTransfer {}

/** By then the receipt has been seen. */
const UNTIL_INVITATION = 1500;

/** Follows a transfer until it has arrived, or hasn't. */
export const MoneySendCreditsSuccessScreen: ScreenComponent = (props: MoneySendCreditsSuccessScreenProps) => {
  const { navigator, transferCode, clientSecret, cardDetails, isUnregisteredUser } = props;
  // The receipt names the sender by email. An empty string falls through to the phone number as
  // well, because the row uses `||` and not `??`.
  const { email, primaryPhoneNumber } = useAppSelector(({ customer }) => customer);
  const invitation = useAppSelector(({ moneyInfo }) => moneyInfo.invitation.title);
  const name = nameOf(transferCode);
  // `state` is undefined while the outcome is open, then SUCCESS, FAILED or STUCK. `order` can be
  // missing, which is why the rows read it with `?.` and fall back on the `transferCode` from the
  // props.
  const { state, order, hasCardPaid } = useResult({
    navigator,
    kind: transfers(clientSecret),
    code: transferCode,
    cardDetails,
    onSuccess: () => AnalyticsZAT.track("page_success", { type: "send" }),
  });

  // `void` makes the arrow return undefined. React would take a returned promise for a cleanup
  // function.
  useEffect(() => void letGo(transferCode), [transferCode]);
  useEffect(() => {
    // STUCK is left out on purpose of the condition: the transfer may still go either way, so
    // there is no outcome to hand on. SUCCESS settles with true, FAILED with false.
    if (state === "SUCCESS" || state === "FAILED") void settle(transferCode, state === "SUCCESS");
  }, [state, transferCode]);

  const explain = () =>
    void oneAtATime(navigator).showOverlay({ screen: "zarn.MoneyUnregisteredTransactionInfo" });
  // As an effect event it reads the latest `navigator` without being a dependency, so a new
  // navigator doesn't start the 1500 ms over. If another screen covers this one when the time is
  // up, nothing opens, and the invitation can still be tapped.
  const explainUnasked = useEffectEvent(() => navigator.screenIsCurrentlyVisible() && explain());
  // False before success, and afterwards whatever the prop holds; an absent prop counts as no.
  const isInvited = state === "SUCCESS" && isUnregisteredUser;
  useEffect(() => {
    if (!isInvited) return undefined;
    const timer = setTimeout(() => explainUnasked(), UNTIL_INVITATION);
    // Unmounting within the 1500 ms drops the timer, so the overlay doesn't open over whatever
    // comes next.
    return () => clearTimeout(timer);
  }, [isInvited]);

  // `isCardShareKept` needs both a card that has paid and an order whose own status is FAILED. A
  // transfer that ends with TOPUP_FAILED shows the same failed view without that note. The name
  // gets its line only where it differs from the contact, which the title already gives.
  return (
    <ResultScreen
      navigator={navigator}
      state={state}
      code={transferCode}
      // Credits that came too late for their transfer stay where they are.
      isCardShareKept={hasCardPaid && order?.status === MoneyTransactionStatus.FAILED}
    >
      <MoneySuccessScreenLayout
        title={
          <>
            <ResultTitle text={I18n.t("money_sent_credits_success")} contact={order?.contact} />
            {name && name !== order?.contact ? (
              <Text allowFontScaling style={styles.name}>
                {name}
              </Text>
            ) : null}
            {isInvited ? (
              <Touchable accessibilityLabel={undefined} onPress={explain} style={styles.invitation}>
                <Text allowFontScaling style={styles.invitationText}>
                  {invitation}
                </Text>
                <Image source={MoneyThemeManager.icons.moneyCircularInfo()} style={styles.info} />
              </Touchable>
            ) : null}
          </>
        }
        mainContent={
          <MoneyRows
            hasLines
            rows={[
              {
                label: I18n.t("money_transaction_id"),
                value: order?.transferCode ?? transferCode,
                isSelectable: true,
              },
              {
                label: I18n.t("money_sender"),
                value: email || contactText(primaryPhoneNumber),
                isSelectable: true,
              },
              { label: I18n.t("money_receiver"), value: order?.contact, isSelectable: true },
              { label: I18n.t("money_send_success_total"), value: toAmount(order?.amount) },
            ]}
          />
        }
        button1Text={I18n.t("money_send_again").toUpperCase()}
        onButton1Press={() =>
          void oneAtATime(navigator).push({
            screen: "zarn.MoneyContactsScreen",
            passProps: { intent: MoneyIntents.SEND },
          })
        }
        button2Text={I18n.t("money_back_home").toUpperCase()}
        onButton2Press={() => goHome(navigator)}
      />
    </ResultScreen>
  );
};

MoneySendCreditsSuccessScreen.options = resultOptions;

export default MoneySendCreditsSuccessScreen;

/**
 * One line of the invitation is 18 high, 20 with its borders, so `minHeight` is what gives the row
 * a height of 44 to tap on. `flexShrink` lets a long title wrap instead of pushing the icon out.
 */
const styles = MoneyStyleSheet.create({
  name: {
    marginTop: 4,
    fontSize: 18,
    lineHeight: 26,
    fontWeight: "bold",
    textAlign: "center",
    color: "$charcoalGreyColor",
  },
  invitation: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 44,
    marginTop: 12,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: "$moneyPurple",
  },
  invitationText: { flexShrink: 1, fontSize: 13, lineHeight: 18, color: "$moneyPurple" },
  info: { width: 18, height: 18 },
});
