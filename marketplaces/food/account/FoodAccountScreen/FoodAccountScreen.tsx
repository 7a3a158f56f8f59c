/*
 * Puts the food account tab together from its own header, banner and menu and the shared account
 * sections. The parts get the same wrapped navigator, and those defined here read what they need
 * from the store or from a hook, so the page passes no customer down. Outside production the
 * address of the staging food API is printed at the bottom.
 */
import {
  AccountPage,
  accountOptions,
  ContactMenu,
  MyAccountMenu,
  Section,
  SettingsMenu,
  SignOut,
} from "../../../../src/account/AccountScreen";
import config from "../../../../src/api/altConfig";
import { I18n } from "../../../../src/i18n/I18n";
import { AccountButton } from "../../../../src/kit/AccountButton";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import { TabBarItemIndex } from "../../../../src/marketplace/TabBarItemIndex";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { usePushOnce } from "../../../../src/navigation/usePushOnce";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { CustomerState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { FoodAnalytics } from "../../FoodAnalytics";
import { FoodZendeskChat } from "../../FoodZendeskChat";
import { usePictureHeight } from "../../usePictureHeight";
import { AccountHeader } from "./AccountHeader";
import { useVIPBanner } from "./useVIPBanner";

const { FOOD_MY_ACCOUNT, FOOD_FAVORITES } = TabBarItemIndex;

/**
 * The picture is drawn as wide as the screen, at the height that usePictureHeight gives for that
 * width.
 */
function VIPBanner({ navigator }: { navigator: ScreenNavigator }) {
  const { bannerImageUrl, linkUrl } = useVIPBanner(navigator);
  const width = ThemeManager.metrics.screenWidth();
  const { height } = usePictureHeight(bannerImageUrl, width);
  // Covers the time before the first load and a membership without a picture. The hooks have to
  // stay above this return, as React needs them called in the same order on each render.
  if (!bannerImageUrl) return null;
  // Reached only with a link, since the button is disabled without one. The tab's index goes along
  // so that the link opens on this tab.
  const open = () => {
    EventEmitter.handleDeepLink({
      link: linkUrl ?? "",
      payload: "inAppDeepLink",
      tab: FOOD_MY_ACCOUNT,
      trackingParams: { source: "/account" },
    });
    // The picture's address tells which banner was pressed, just as it does for the views of the
    // page.
    FoodAnalytics.trackVipNavigation({ source: "food_account", vipBannerUrl: bannerImageUrl });
  };
  return (
    <Touchable accessibilityLabel={I18n.t("food_account_membership")} onPress={open} disabled={!linkUrl}>
      <Image source={bannerImageUrl} style={{ width, height }} />
    </Touchable>
  );
}

/**
 * Orders are listed only for a signed-in customer, while favourites and support are there for
 * guests too. Favourites is a tab of its own, so the page switches to it instead of pushing a
 * screen.
 */
function FoodMenu({ navigator }: { navigator: ScreenNavigator }) {
  // Selecting the comparison rather than the customer means that the menu is drawn anew only when
  // its result changes, not when a name or an email does.
  const isSignedIn = useAppSelector(({ customer }) => customer.status === CustomerState.SIGNED_IN);
  const { shipment, favourite, help } = ThemeManager.icons;
  return (
    <Section title={I18n.t("food_account_food")}>
      {isSignedIn ? (
        <AccountButton
          title={I18n.t("food_account_orders")}
          icon={shipment}
          onPress={() => void navigator.push({ screen: "zarn.FoodMyOrdersScreenWithBack" })}
        />
      ) : null}
      <AccountButton
        title={I18n.t("food_account_favorites")}
        icon={favourite}
        onPress={() => navigator.switchToTab(FOOD_FAVORITES)}
      />
      <AccountButton
        title={I18n.t("food_account_support")}
        icon={help}
        onPress={() => FoodZendeskChat.startChat()}
      />
    </Section>
  );
}

/** The food marketplace's account tab. */
export const FoodAccountScreen: ScreenComponent = (props: ScreenProps) => {
  // Wrapped once for the whole page, so that the parts below share one wrapper.
  const navigator = usePushOnce(props.navigator);
  return (
    <AccountPage navigator={navigator} style={styles.page} contentContainerStyle={styles.content}>
      <AccountHeader navigator={navigator} />
      <VIPBanner navigator={navigator} />
      <FoodMenu navigator={navigator} />
      <MyAccountMenu navigator={navigator} />
      <SettingsMenu navigator={navigator} />
      <ContactMenu navigator={navigator} />
      <SignOut />
      {config.env === "production" ? null : <Text style={styles.staging}>{config.stagingFoodApiUrl}</Text>}
    </AccountPage>
  );
};

// Uses the same tab index that the banner sends along with its link.
FoodAccountScreen.options = accountOptions(FOOD_MY_ACCOUNT);

const styles = StyleSheet.create({
  page: { backgroundColor: "$whiteColor" },
  content: { flexGrow: 1, paddingBottom: 24 },
  staging: { textAlign: "center", fontSize: 17, fontWeight: "bold" },
});
