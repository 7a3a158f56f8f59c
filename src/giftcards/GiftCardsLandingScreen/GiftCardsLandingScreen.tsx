/*
 * Draws the gift-card store's front: a banner, buttons to past orders and to the wallet, the first
 * categories, a redeem form and static content. The catalog comes through useAPI, whose state
 * tells FeedbackView whether to show the loader, an error with a retry, or the page. The buttons,
 * the category grid and the static content share one wrapped navigator, and the buttons also go
 * through a check of the customer's status. A redeemed card reports back through a notice, shown
 * as a toast beside the page content.
 */
import { useState } from "react";
import { View } from "react-native";
import { customerStatusHandler } from "../../account/customerStatusHandler";
import { useAPI } from "../../api/useAPI";
import { getFormattedPrice } from "../../i18n/getFormattedPrice";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { Image } from "../../kit/Image";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { Toast } from "../../kit/Toast";
import { Touchable } from "../../kit/Touchable";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import { CustomerState } from "../../store/states";
import { ThemeManager } from "../../theme/ThemeManager";
import { GiftCardRedeem } from "../../wallet/GiftCardRedeem";
import { GiftCardsCategoryGridList, viewAll } from "../GiftCardsCategoryGridList";
import { GiftCardsStaticContent } from "../GiftCardsStaticContent";
import { loadCatalog } from "../loadCatalog";
import { styles } from "./styles";

export interface GiftCardsLandingScreenProps extends ScreenProps {
  /** What a link said beside its path. */
  parentContext?: object;
}

/** With the tile for all of them they fill three rows. */
const SHOWN_CATEGORIES = 8;

/** The gift-card store's front. */
export const GiftCardsLandingScreen: ScreenComponent<GiftCardsLandingScreenProps> = ({ navigator }) => {
  // The code goes to useAPI along with the catalog request; the currency name is for the price in
  // the redeem notice.
  const { code: countryCode, currencyName } = useAppSelector(({ settings }) => settings.country);
  // Decides only whether the redeem form is drawn. The buttons are shown to guests too, and the
  // customer's status is looked at when one is pressed.
  const isSignedIn = useAppSelector(({ customer }) => customer.status === CustomerState.SIGNED_IN);
  // Amounts are in the country's money.
  const [catalog, state, message, , reload] = useAPI(() => loadCatalog(), countryCode);
  // An empty string means no toast. onHide sets it back to empty, which unmounts the toast, so the
  // next notice mounts a new one. A redeemed value of 0 or none gives the plain title without a
  // price.
  const [notice, setNotice] = useState("");
  // Made once per mount and shared, so a tap on a button and a tap on a category meet the same
  // guard.
  const [taps] = useState(() => oneAtATime(navigator));
  const { giftAddress, payments } = ThemeManager.icons;

  // The second argument runs this whole check again with the same open, and the third is open
  // itself. A retry is thus judged by the customer's status at that moment and doesn't go straight
  // to the screen.
  const withCustomer = (open: () => void) => customerStatusHandler(taps, () => withCustomer(open), open);
  const openOrders = () =>
    withCustomer(() => void taps.push({ screen: "zarn.GiftCardsOrderHistoryScreen", passProps: {} }));
  const openWallet = () => withCustomer(() => void taps.push({ screen: "zarn.WalletScreen" }));
  // The title is also the React key, so the two translations must differ. The button without
  // isHighlighted gets no background.
  const buttons = [
    { title: I18n.t("gc_past_orders"), icon: giftAddress(), onPress: openOrders, isHighlighted: true },
    { title: I18n.t("gc_my_credits"), icon: payments(), onPress: openWallet },
  ];
  // Empty while there is no catalog or it has no list. Below, at most 8 are kept and viewAll is
  // put last: 12 categories give 9 tiles, 3 give 4, and none leaves viewAll alone.
  const categories = catalog?.category_list ?? [];
  return (
    <>
      <FeedbackView
        state={state}
        renderLoader={() => <ProgressLoader />}
        errorView={{ message, buttonAction: () => void reload() }}
      >
        {() => (
          <ScrollView keyboardShouldPersistTaps="handled" style={styles.screen}>
            <View style={styles.banner}>
              <View style={styles.bannerWords}>
                <Text allowFontScaling style={styles.bannerTitle}>
                  {I18n.t("gc_banner_title")}
                </Text>
                <Text allowFontScaling style={styles.bannerText}>
                  {I18n.t("gc_banner_text")}
                </Text>
              </View>
              <Image source={ThemeManager.images.freebieBadgeIcon()} style={styles.bannerPicture} />
            </View>
            <View style={styles.buttons}>
              {buttons.map(({ title, icon, onPress, isHighlighted }) => (
                <Touchable
                  key={title}
                  accessibilityLabel={title}
                  onPress={onPress}
                  style={[styles.button, isHighlighted && styles.highlighted]}
                >
                  <Image source={icon} style={styles.buttonIcon} />
                  <Text allowFontScaling style={styles.buttonText}>
                    {title}
                  </Text>
                </Touchable>
              ))}
            </View>
            <Text allowFontScaling accessibilityRole="header" style={styles.title}>
              {I18n.t("gc_landing_title")}
            </Text>
            <GiftCardsCategoryGridList
              navigator={taps}
              giftCardsCatalog={catalog ?? {}}
              categoryList={[...categories.slice(0, SHOWN_CATEGORIES), viewAll]}
            />
            {isSignedIn ? (
              <View style={styles.redeem}>
                <GiftCardRedeem
                  onTopUpSuccess={(value) =>
                    setNotice(
                      value
                        ? I18n.t("gift_card_redeemed", { price: getFormattedPrice(value, currencyName) })
                        : I18n.t("gift_card_redeemed_title"),
                    )
                  }
                />
              </View>
            ) : null}
            <GiftCardsStaticContent navigator={taps} />
          </ScrollView>
        )}
      </FeedbackView>
      {notice ? <Toast position="top" message={notice} onHide={() => setNotice("")} /> : null}
    </>
  );
};

// drawBehind goes with the hidden tabs, so that the page reaches into the space they would take
// up.
GiftCardsLandingScreen.options = () => ({ bottomTabs: { visible: false, drawBehind: true } });
