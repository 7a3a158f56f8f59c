/*
 * Lists the customer's subscriptions, either as a screen or as a part of another one. One answer
 * from useSubscriptions feeds the list, the pause notes, the payment warning and the modals.
 * Changes come back through update with new data, or through load where everything is read again.
 * A parent that embeds the list steers it through the ref.
 */
import { type Ref, useImperativeHandle, useRef } from "react";
import { View } from "react-native";
import { OfCustomer } from "../../../../../src/account/OfCustomer";
import { I18n } from "../../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../../src/kit/FeedbackView";
import { FlatList, type FlatListHandle } from "../../../../../src/kit/FlatList";
import { Image } from "../../../../../src/kit/Image";
import { ScreenView } from "../../../../../src/kit/ScreenView";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import { oneAtATime } from "../../../../../src/navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../../../../src/navigation/screens";
import { ScreenState } from "../../../../../src/store/states";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { toAmount } from "../../../../../src/utils/toAmount";
import { DailySubscriptionItem } from "../DailySubscriptionItem";
import { DailySubscriptionService } from "../DailySubscriptionService";
import { useSubscriptions } from "../useSubscriptions";
import { ListHeader } from "./ListHeader";
import { NoSubscriptions } from "./NoSubscriptions";
import { PauseNote } from "./PauseNote";
import { styles } from "./styles";

/** For a screen that shows the list as one of its tabs. */
export interface SubscriptionListHandle {
  /**
   * With true the list is loaded in the RELOADING state, otherwise in LOADING.
   */
  loadSubscriptions: (isReload?: boolean) => void;
  scrollToTop: () => void;
}

export interface DailySubscriptionListScreenProps extends ScreenProps {
  /** Stands in another screen. */
  isComponent?: boolean;
  /**
   * Filled by SubscriptionList, to which it is passed on with the other props.
   */
  ref?: Ref<SubscriptionListHandle>;
}

/** All that the customer has delivered again and again, and the ways to change how. */
export const DailySubscriptionListScreen: ScreenComponent = (props: DailySubscriptionListScreenProps) => (
  <OfCustomer navigator={props.navigator}>
    <SubscriptionList {...props} />
  </OfCustomer>
);
DailySubscriptionListScreen.options = () => ({
  topBar: { title: { text: I18n.t("daily_account_subscriptions") } },
});

function SubscriptionList({ navigator, isComponent = false, ref }: DailySubscriptionListScreenProps) {
  // The "product" view is the one that carries subsProduct and the preferences, so changes made
  // from here ask for it as well.
  const { info, screenState, message, load, update } = useSubscriptions(() =>
    DailySubscriptionService.getSubscriptions("product", undefined, true),
  );
  // The length stands in only where subCount is undefined: two products without a count give 2,
  // but a count of 0 stays 0 and shows the empty view.
  const { subsProduct = [], skuEnricher, subCount = subsProduct.length, preferences = {}, subPause } = info;
  // Only an explicit false means that the address is not served; a missing flag raises no warning.
  const isServed = info.isSubEnabled !== false;
  const list = useRef<FlatListHandle>(null);
  const open = oneAtATime(navigator);
  // Without a dependency list the handle is made anew after each render, so the parent calls the
  // current load.
  useImperativeHandle(ref, () => ({
    loadSubscriptions: (isReload = false) =>
      void load(isReload ? ScreenState.RELOADING : ScreenState.LOADING),
    // Does nothing while the list is not mounted, for example when the empty view stands in its
    // place.
    scrollToTop: () => list.current?.flatListRef?.scrollToOffset({ offset: 0, animated: true }),
  }));

  // The settings get the whole answer and need no read of their own to begin with what is shown
  // here.
  const openSettings = () =>
    void open.showModal({
      screen: "zarn.DailySubscriptionSettingsScreen",
      passProps: { subscriptionInfo: info, onUpdate: update },
    });
  const changeLocation = () =>
    void open.showModal({
      screen: "zarn.DailyAddressSelectScreen",
      passProps: {
        isSubscription: true,
        subscriptionAddressCode: preferences.address?.addressCode,
        subscriptionView: "product",
        onSubscriptionUpdateSuccess: update,
      },
    });
  // A chosen card leads to a full load, because no new list is taken from that callback.
  const choosePayment = () =>
    void open.showModal({
      screen: "zarn.DailyPaymentMethodsScreen",
      passProps: {
        validPaymentMethods: preferences.validPaymentMethods ?? [],
        onSelectCardSuccess: () => void load(),
      },
    });

  // Inside another screen a plain View is enough. Both candidates are fixed components, so a
  // render does not remount the content.
  const Container = isComponent ? View : ScreenView;
  // One icon serves both warnings, the one about the address and the one about payment.
  const { dailySubscriptionError } = ThemeManager.icons;
  // A pause that is running replaces the header, and with it the way to the calendar. One that has
  // data but is not active is noted below the list instead, and an empty pause object shows no
  // note at all. List keys include the index, so two entries with the same sku still differ.
  return (
    <FeedbackView
      state={screenState}
      offsetHeader={isComponent ? "none" : undefined}
      errorView={{ message, buttonAction: () => void load() }}
      emptyView={{
        isVisible: toAmount(subCount) === 0,
        // The empty view can also change the address, since the lack of subscriptions may go along
        // with an address that is not served.
        renderCustomView: () => (
          <NoSubscriptions navigator={navigator} isServed={isServed} onChangeLocation={changeLocation} />
        ),
      }}
    >
      {() => (
        <Container style={styles.screen}>
          {subPause?.isActive ? (
            <PauseNote pause={subPause} onEdit={openSettings} />
          ) : (
            <ListHeader
              onSettings={openSettings}
              onCalendar={() =>
                void open.showModal({ screen: "zarn.DailySubscriptionCalendarScreen", passProps: {} })
              }
            />
          )}
          <FlatList
            ref={list}
            data={subsProduct}
            keyExtractor={({ sku }, index) => `${sku}-${index}`}
            offsetHeader="none"
            showsVerticalScrollIndicator={false}
            estimatedItemSize={190}
            contentContainerStyle={styles.list}
            ListHeaderComponent={
              isServed ? null : (
                <View style={styles.warning}>
                  <Image source={dailySubscriptionError()} style={styles.icon} />
                  <Text allowFontScaling style={styles.warningText}>
                    {I18n.t("daily_sub_disabled_location")}
                  </Text>
                </View>
              )
            }
            renderItem={({ item, index }) => (
              <DailySubscriptionItem
                data={{ subProduct: item, skuEnricher }}
                navigator={navigator}
                enableItemLink
                onUpdate={update}
                style={index > 0 && styles.divided}
              />
            )}
          />
          {preferences.selectedPaymentMethod ? null : (
            <Touchable accessibilityLabel={undefined} onPress={choosePayment} style={styles.payment}>
              <Image source={dailySubscriptionError()} style={styles.icon} />
              <Text allowFontScaling style={styles.warningText}>
                {I18n.t("daily_sub_no_payment_card")}
              </Text>
            </Touchable>
          )}
          {subPause && Object.keys(subPause).length > 0 && !subPause.isActive ? (
            <PauseNote pause={subPause} onEdit={openSettings} />
          ) : null}
        </Container>
      )}
    </FeedbackView>
  );
}
