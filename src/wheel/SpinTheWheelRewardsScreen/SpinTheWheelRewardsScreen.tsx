/*
 * Lists the prizes a signed-in customer has won, and offers guests a sign-in view under the same
 * header. OfCustomer chooses between the two. Rewards then loads the page through useWheelAnswer,
 * whose screenState decides whether a loader, an error with retry, or the list is drawn. Pulling
 * the list down fetches again in the REFRESHING state, which leaves the present list on screen
 * meanwhile.
 */
import { View } from "react-native";
import { OfCustomer } from "../../account/OfCustomer";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { FlatList } from "../../kit/FlatList";
import { Image } from "../../kit/Image";
import { RefreshControl } from "../../kit/RefreshControl";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { ScreenState } from "../../store/states";
import { ThemeManager } from "../../theme/ThemeManager";
import { yellowScreen } from "../look";
import { openStaticPage } from "../openStaticPage";
import { SignInFirst } from "../SignInFirst";
import { SpinTheWheelButton } from "../SpinTheWheelButton";
import { SpinTheWheelError } from "../SpinTheWheelError";
import { SpinTheWheelHeader } from "../SpinTheWheelHeader";
import { SpinTheWheelLoader } from "../SpinTheWheelLoader";
import { SpinTheWheelLogo } from "../SpinTheWheelLogo";
import { SpinTheWheelRewardItem } from "../SpinTheWheelRewardItem";
import { SpinTheWheelService } from "../SpinTheWheelService";
import { useAppearance } from "../useAppearance";
import { useWheelAnswer } from "../useWheelAnswer";
import type { WheelReward, WheelRewardsPage } from "../WheelData";
import { styles } from "./styles";

/**
 * This and the small components below stand outside Rewards so that their identity stays the same
 * between renders. Defined inside, Empty and Separator would be new component types each time and
 * would be mounted afresh.
 */
const renderItem = ({ item }: { item: WheelReward }) => <SpinTheWheelRewardItem data={item} />;

const Empty = () => (
  <View style={styles.empty}>
    <Image source={ThemeManager.images.stwEmptyBox()} style={styles.box} />
    <Text allowFontScaling accessibilityRole="header" style={styles.title}>
      {I18n.t("stw_rewards_empty_title")}
    </Text>
    <Text allowFontScaling style={styles.text}>
      {I18n.t("stw_rewards_empty_text")}
    </Text>
  </View>
);

const Separator = () => <View style={styles.separator} />;

/**
 * Shared by the guest view and the list. Back pops this screen off the stack, which leads to the
 * wheel beneath; the wheel's own back button dismisses the whole modal instead.
 */
const Header = ({ navigator }: Pick<ScreenProps, "navigator">) => (
  <SpinTheWheelHeader
    navigator={navigator}
    title={I18n.t("stw_my_rewards")}
    leftIcon={ThemeManager.icons.stwArrowLeft()}
    leftLabel={I18n.t("back")}
    onBackPress={() => void navigator.pop()}
    style={styles.header}
  />
);

/** All that the customer has won on the wheel. */
export const SpinTheWheelRewardsScreen = ({ navigator }: ScreenProps) => (
  <OfCustomer
    navigator={navigator}
    renderGuest={(signIn) => (
      <SignInFirst
        navigator={navigator}
        signIn={signIn}
        header={<Header navigator={navigator} />}
        title={I18n.t("empty_view_sign_in_required_title")}
      />
    )}
  >
    <Rewards navigator={navigator} />
  </OfCustomer>
);

// A function, as the screen options are asked for when the screen is shown, not built here.
SpinTheWheelRewardsScreen.options = () => yellowScreen;

/**
 * Kept apart from the screen so that its hooks, and with them the request, run just where
 * OfCustomer renders its children.
 */
function Rewards({ navigator }: Pick<ScreenProps, "navigator">) {
  const { data, error, screenState, fetchData } = useWheelAnswer(
    () => SpinTheWheelService.getRewards(),
    "stw_rewards_error",
  );
  useAppearance(navigator, () => AnalyticsZAT.track("stw_rewards_page"));

  const { icons, images, colors } = ThemeManager;
  // Passing REFRESHING is what keeps the list mounted: the render below draws the page in that
  // state as well as in SUCCESS, and the RefreshControl spins for as long as it lasts.
  const refresh = () => {
    AnalyticsZAT.track("stw_refresh_pull");
    void fetchData(ScreenState.REFRESHING);
  };
  const gotoTermsAndConditions = () => {
    AnalyticsZAT.track("stw_tnc_cta", { pn: "rewards" });
    // The address comes with the rewards page, and data is optional by type, hence the optional
    // access.
    openStaticPage(navigator, data?.tncUrl, I18n.t("stw_terms_and_conditions"));
  };

  // Called as a plain function, not used as a component, so a new render of Rewards updates the
  // list in place and keeps its scroll position. A page without rewards falls back to an empty
  // array, which brings up Empty. An empty logoUrl falls back to the bundled logo just as a
  // missing one does. Rewards without a spinCode are keyed by their index, such as "3".
  const renderPage = ({ logoUrl, rewards = [] }: WheelRewardsPage) => (
    <>
      <Image source={images.stwRaysBg()} style={styles.rays} />
      <SpinTheWheelLogo source={logoUrl || images.stwLogo()} />
      <FlatList
        data={rewards}
        renderItem={renderItem}
        keyExtractor={({ spinCode }, index) => spinCode ?? String(index)}
        offsetHeader="none"
        scrollEnabled={rewards.length > 0}
        showsVerticalScrollIndicator={false}
        refreshControl={
          <RefreshControl
            refreshing={screenState === ScreenState.REFRESHING}
            onRefresh={refresh}
            tintColor={colors.whiteColor()}
          />
        }
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={Empty}
        ListFooterComponent={
          <SpinTheWheelButton
            title={I18n.t("stw_terms_and_conditions")}
            onPress={gotoTermsAndConditions}
            renderBefore={() => <Image source={icons.stwDocument()} style={styles.icon} />}
            renderAfter={() => <Image source={icons.stwChevronRight()} style={styles.icon} />}
            style={styles.terms}
          />
        }
        contentContainerStyle={styles.list}
      />
    </>
  );

  // The header stays in each state, so the customer can leave while loading or after a failure.
  // Data alone is not enough to draw the page: in the ERROR state the message stands by itself,
  // even if an earlier page is still held.
  return (
    <View style={styles.screen}>
      <Header navigator={navigator} />
      {screenState === ScreenState.LOADING ? <SpinTheWheelLoader /> : null}
      {screenState === ScreenState.ERROR ? (
        <SpinTheWheelError
          message={error}
          onRetry={() => void fetchData()}
          trackingParams={{ pn: "stw_rewards" }}
        />
      ) : null}
      {data && (screenState === ScreenState.SUCCESS || screenState === ScreenState.REFRESHING)
        ? renderPage(data)
        : null}
    </View>
  );
}
