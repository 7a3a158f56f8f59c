/*
 * Draws the row of tiles at the top of the grocery account page. TopTiles shows a loader while the
 * customer loads, then picks OwnTiles for a signed-in customer or GuestTiles for anybody else, and
 * puts MembershipTile last in both cases. When the customer's state is unknown or failed to load,
 * UnknownCustomer stands before the guest tiles. The tiles share Tile for their looks and differ
 * in what a press does: push a screen, show a modal or follow a deep link.
 */
import { View } from "react-native";
import { UnknownCustomer } from "../../../../src/account/AccountScreen";
import { I18n } from "../../../../src/i18n/I18n";
import { Image, type ImageSource } from "../../../../src/kit/Image";
import { Loader } from "../../../../src/kit/Loader";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import { TabBarItemIndex } from "../../../../src/marketplace/TabBarItemIndex";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { CustomerState } from "../../../../src/store/states";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { styles } from "./styles";

/**
 * The title and icon are optional because the membership tile gets both from the server, which may
 * leave them out.
 */
interface TileProps {
  title?: string;
  icon?: ImageSource;
  onPress: () => void;
}

const Tile = ({ title, icon, onPress }: TileProps) => (
  <Touchable accessibilityLabel={title} onPress={onPress} style={styles.tile}>
    <Image source={icon} resizeMode="contain" style={styles.tileIcon} />
    <Text allowFontScaling numberOfLines={2} style={styles.tileText}>
      {title}
    </Text>
  </Touchable>
);

/** As the server describes it. */
interface VIPEntry {
  /**
   * Both parts are needed for a tile: { isActive: true } without params draws nothing, and neither
   * does an entry with params that isn't active.
   */
  isActive?: boolean;
  params?: { linkUrl?: string; linkText?: string; iconUrl?: string } | null;
}

function MembershipTile() {
  // The cast is unchecked, so the optional fields of VIPEntry are what makes the code below deal
  // with absent values.
  const entry = useAppSelector(({ settings }) => settings.featureFlags.vip) as VIPEntry | undefined;
  if (!entry?.isActive || !entry.params) return null;
  const { linkUrl, linkText, iconUrl } = entry.params;
  // The link goes through the app's own deep link handling rather than the navigator, with the
  // account tab named as the place it is opened from.
  const open = () =>
    EventEmitter.handleDeepLink({
      link: linkUrl ?? "",
      payload: "inAppDeepLink",
      tab: TabBarItemIndex.GROCERY_MY_ACCOUNT,
      trackingParams: { source: "/account" },
    });
  // The server sends the icon as an address, which Image takes as a { uri } source. Without one
  // the tile keeps its title and has no icon.
  return <Tile title={linkText} icon={iconUrl ? { uri: iconUrl } : undefined} onPress={open} />;
}

function OwnTiles({ navigator }: { navigator: ScreenNavigator }) {
  const { groceryAccountOrders, groceryAccountCredits } = ThemeManager.icons;
  return (
    <>
      <Tile
        title={I18n.t("orders")}
        icon={groceryAccountOrders()}
        onPress={() => void navigator.push({ screen: "zarn.GroceryOrdersScreen" })}
      />
      <Tile
        title={I18n.t("credits")}
        icon={groceryAccountCredits()}
        onPress={() => void navigator.push({ screen: "zarn.WalletScreen" })}
      />
    </>
  );
}

function GuestTiles({ navigator }: { navigator: ScreenNavigator }) {
  // Any missing step in this chain gives undefined, which counts as off, so the two separate
  // screens are the default.
  const hasOneStepSignIn = useAppSelector(({ settings }) => settings.abTests.otp_login?.config?.enabled);
  // With the test on, both tiles lead to the same combined screen and the `screen` argument is
  // ignored. With it off, "Sign in" opens zarn.SignInScreen and "Sign up" opens zarn.SignUpScreen.
  const open = (screen: "zarn.SignInScreen" | "zarn.SignUpScreen") =>
    void navigator.showModal({ screen: hasOneStepSignIn ? "zarn.SingleLoginSignUpScreen" : screen });
  const { groceryAccountSignIn, groceryAccountSignUp } = ThemeManager.icons;
  return (
    <>
      <Tile
        title={I18n.t("sign_in")}
        icon={groceryAccountSignIn()}
        onPress={() => open("zarn.SignInScreen")}
      />
      <Tile
        title={I18n.t("sign_up")}
        icon={groceryAccountSignUp()}
        onPress={() => open("zarn.SignUpScreen")}
      />
    </>
  );
}

/** What customers come here for most, or the way in. */
export function TopTiles({ navigator }: { navigator: ScreenNavigator }) {
  const status = useAppSelector(({ customer }) => customer.status);
  const isLoading = useAppSelector(({ customer }) => customer.isLoading);
  if (isLoading) {
    return (
      <View style={styles.awaited}>
        <Loader />
      </View>
    );
  }
  // These two states don't replace the guest tiles: the customer can still sign in while the
  // server's answer is missing.
  const isUnknown = status === CustomerState.UNKNOWN || status === CustomerState.ERROR;
  // Choosing a component rather than calling a function keeps hooks in order: GuestTiles calls a
  // selector and OwnTiles doesn't, so a change of status mounts the other one afresh.
  const Tiles = status === CustomerState.SIGNED_IN ? OwnTiles : GuestTiles;
  return (
    <View style={styles.tiles}>
      {isUnknown ? <UnknownCustomer styles={styles} /> : null}
      <Tiles navigator={navigator} />
      <MembershipTile />
    </View>
  );
}
