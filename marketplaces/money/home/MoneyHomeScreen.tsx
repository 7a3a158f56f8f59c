/*
 * Lays out the wallet as one scrolling page: banners, balances, the buttons to send and to
 * request, and the recent recipients. The outer component starts the guide and supplies the frame,
 * while `Wallet` loads the money info and decides between the page and a failure with a retry.
 * Pulling the page down and pressing retry share one `refresh`. The balance is also asked for
 * again without a pull when somebody comes back to it after a minute or more.
 */
import { useEffect, useRef, useState } from "react";
import { ScrollView, View } from "react-native";
import { CustomerActions } from "../../../src/account/CustomerActions";
import { customerStatusHandler } from "../../../src/account/customerStatusHandler";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { RefreshControl } from "../../../src/kit/RefreshControl";
import { EventEmitter } from "../../../src/links/EventEmitter";
import { coveredStatusBar } from "../../../src/navigation/coveredStatusBar";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import { StillWhileCovered } from "../../../src/navigation/StillWhileCovered";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import { useAppDispatch, useAppSelector } from "../../../src/store/AppHooks";
import { CustomerState } from "../../../src/store/states";
import { MoneyApiError } from "../MoneyApiError";
import { type MoneyIntent, MoneyIntents } from "../MoneyConstants";
import { MoneyPrimaryButton } from "../MoneyPrimaryButton";
import { MoneyScreenWrapper } from "../MoneyScreenWrapper";
import MoneyThemeManager from "../theme/MoneyTheme";
import { useMoneyInfo } from "../useMoneyInfo";
import { Balances } from "./Balances";
import { Banners } from "./Banners";
import { Recents } from "./Recents";
import { styles } from "./styles";
import { useFreshBalance } from "./useFreshBalance";
import { useGuide } from "./useGuide";

type Props = Pick<ScreenProps, "navigator">;

/** The customer's wallet at a glance. */
export const MoneyHomeScreen: ScreenComponent = ({ navigator }: Props) => {
  useGuide(navigator);
  return (
    <StillWhileCovered navigator={navigator}>
      <MoneyScreenWrapper navigator={navigator} withSwitcher isSwitcherExpanded isHomeScreen>
        <Wallet navigator={navigator} />
      </MoneyScreenWrapper>
    </StillWhileCovered>
  );
};

MoneyHomeScreen.options = () => ({ topBar: { visible: false, height: 0 }, ...coveredStatusBar() });

function Wallet({ navigator }: Props) {
  const { isLoading, isError, errorMessage, reload } = useMoneyInfo();
  // Takes `isLoading` to note when the balance was last asked for, whoever asked, and calls
  // `reload` itself once that is 60 seconds ago and the phone is online.
  useFreshBalance(isLoading, reload);
  const status = useAppSelector(({ customer }) => customer.status);
  const dispatch = useAppDispatch();
  // Tells a load that the customer pulled for from one that began by itself. Without it the
  // spinner would also drop down when an old balance is refreshed on return.
  const [isPulled, setPulled] = useState(false);
  const page = useRef<ScrollView>(null);
  useEffect(() => {
    const subscription = EventEmitter.onScrollToTop(() => {
      // The event doesn't say which screen it is for, so a wallet that is covered or on another
      // tab has to leave its position alone.
      if (navigator.screenIsCurrentlyVisible()) page.current?.scrollTo({ x: 0, y: 0 });
    });
    return () => subscription.remove();
  }, [navigator]);

  // Runs when `isLoading` changes, not when `isPulled` does. A pull sets the flag while
  // `isLoading` is still false, and the flag survives until that load has ended.
  useEffect(() => {
    if (!isLoading) setPulled(false);
  }, [isLoading]);

  // Serves both the pull and the retry of the failure page, so either can also recover a customer
  // whose status is ERROR.
  const refresh = () => {
    reload();
    // A phone without a connection doesn't even know who is there.
    if (status === CustomerState.ERROR) dispatch(CustomerActions.getCustomer());
  };
  // Some servers tell guests nothing: they still find the way in.
  if (isError && status !== CustomerState.SIGNED_OUT) {
    return (
      <MoneyApiError
        title={errorMessage}
        onRetry={refresh}
        isButtonLoading={isLoading}
        style={styles.failure}
      />
    );
  }
  // `pass` hands itself to the handler as its second argument, so the whole check can be run again
  // with the same intent. The contacts are opened by the third argument alone, which is how a
  // guest gets the sign-in first.
  const pickSomebody = (intent: MoneyIntent) => {
    const pass = () =>
      customerStatusHandler(
        navigator,
        pass,
        () => void oneAtATime(navigator).push({ screen: "zarn.MoneyContactsScreen", passProps: { intent } }),
      );
    pass();
  };
  const { moneySend, moneyRequest } = MoneyThemeManager.icons;
  return (
    <ScrollView
      ref={page}
      refreshControl={
        <RefreshControl
          refreshing={isPulled && isLoading}
          onRefresh={() => {
            // Set before the reload, so that the spinner belongs to this load from its start.
            setPulled(true);
            refresh();
          }}
          tintColor={MoneyThemeManager.colors.moneyTextBlue()}
          colors={[MoneyThemeManager.colors.moneyTextBlue()]}
        />
      }
      contentContainerStyle={styles.page}
    >
      <Banners navigator={navigator} />
      <Balances navigator={navigator} />
      <View style={styles.actions}>
        <View style={styles.action}>
          <MoneyPrimaryButton
            title={I18n.t("money_send_credits").toUpperCase()}
            renderBefore={() => <Image source={moneySend()} style={styles.actionIcon} />}
            textStyle={styles.actionText}
            onPress={() => pickSomebody(MoneyIntents.SEND)}
          />
        </View>
        <View style={styles.action}>
          <MoneyPrimaryButton
            title={I18n.t("money_request_credits").toUpperCase()}
            renderBefore={() => <Image source={moneyRequest()} style={styles.actionIcon} />}
            textStyle={styles.actionText}
            onPress={() => pickSomebody(MoneyIntents.REQUEST)}
          />
        </View>
      </View>
      <Recents navigator={navigator} />
    </ScrollView>
  );
}
