/*
 * Lists what belongs to a signed-in customer, such as the wishlist, addresses and payment cards.
 * Which rows appear depends on what Marketplace.has reports; addresses and payment are always
 * among them. A press opens a screen through the navigator, pushed for most rows and as a modal
 * for addresses.
 */
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { AccountButton } from "../../kit/AccountButton";
import { Text } from "../../kit/Text";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";
import { CustomerState } from "../../store/states";
import { ThemeManager } from "../../theme/ThemeManager";
import { Section } from "./Section";
import { styles } from "./styles";

/** What the shop keeps for a customer. */
export function MyAccountMenu({ navigator }: { navigator: ScreenNavigator }) {
  const isSignedIn = useAppSelector(({ customer }) => customer.status === CustomerState.SIGNED_IN);
  const wishes = useAppSelector(({ wishlist }) => wishlist.wishlistItemsCount);
  // Guests get no section at all, not even its title. The check comes after the selectors, since
  // hooks may not be skipped between renders.
  if (!isSignedIn) return null;

  const { accountQrCode, favourite, addresses, card, claims } = ThemeManager.icons;
  const { dailySubscriptionFrequency, dailySubscriptionCalendar } = ThemeManager.icons;
  // Tracked before the push, so the event is sent whether or not the screen opens.
  const openWishlist = () => {
    AnalyticsZAT.track("my_account_wishlist");
    void navigator.push({ screen: "zarn.WishlistScreen" });
  };
  const openAddresses = () => {
    // A shop can name an address screen of its own. The name is stored without its prefix, so
    // "MyScreen" would open "zarn.MyScreen", and a screen has to be registered under that full
    // name.
    const { addressScreen } = Marketplace.shop;
    if (addressScreen) {
      void navigator.showModal({ screen: `zarn.${addressScreen}` });
      return;
    }
    // Only the shared address screen gets these props; a shop's own screen is opened without any.
    const passProps = { trackingParams: { plx: "page_account" }, isGlobalAddressChange: true };
    void navigator.showModal({ screen: "zarn.AddressSelectScreen", passProps });
  };
  // The ternary matters: with "wishes && …" a count of 0 would itself be rendered, and React
  // Native does not allow a bare number outside a Text. So 0 or a missing count shows no badge.
  const renderCount = () =>
    wishes ? (
      <View style={styles.badge}>
        <Text allowFontScaling style={styles.badgeText}>
          {wishes}
        </Text>
      </View>
    ) : null;
  // With 3 wishes the row's label for screen readers ends in ", 3", because the badge is drawn
  // separately from the title. Without wishes the label is left undefined.
  return (
    <Section title={I18n.t("my_account")}>
      {Marketplace.has("qrCode") ? (
        <AccountButton
          title={I18n.t("qr_code")}
          icon={accountQrCode}
          onPress={() => void navigator.push({ screen: "zarn.QRCodeScreen" })}
        />
      ) : null}
      {Marketplace.has("wishlist") ? (
        <AccountButton
          title={I18n.t("wishlist")}
          accessibilityLabel={wishes ? `${I18n.t("wishlist")}, ${wishes}` : undefined}
          icon={favourite}
          renderValue={renderCount}
          onPress={openWishlist}
        />
      ) : null}
      {Marketplace.has("subscriptions") ? (
        <>
          <AccountButton
            title={I18n.t("daily_account_subscriptions")}
            icon={dailySubscriptionFrequency}
            onPress={() => void navigator.push({ screen: "zarn.DailySubscriptionListScreen" })}
          />
          <AccountButton
            title={I18n.t("daily_account_auto_deliveries")}
            icon={dailySubscriptionCalendar}
            onPress={() => void navigator.push({ screen: "zarn.DailySubscriptionCartScreen" })}
          />
        </>
      ) : null}
      <AccountButton title={I18n.t("addresses")} icon={addresses} onPress={openAddresses} />
      <AccountButton
        title={I18n.t("payment")}
        icon={card}
        onPress={() => void navigator.push({ screen: "zarn.PaymentCardsScreen" })}
      />
      {Marketplace.has("claims") ? (
        <AccountButton
          title={I18n.t("claims")}
          icon={claims}
          onPress={() => void navigator.push({ screen: "zarn.ClaimsScreen" })}
        />
      ) : null}
      {Marketplace.has("complaints") ? (
        <AccountButton
          title={I18n.t("daily_complains_refunds")}
          icon={ThemeManager.icons.dailyReturnComplains}
          onPress={() => void navigator.push({ screen: "zarn.DailyReturnComplainScreen" })}
        />
      ) : null}
    </Section>
  );
}
