/*
 * Presents the game as a row of slides that advance by themselves, with a button beneath to go on.
 * The slides are read from the store, and the screen asks for none itself. On mounting it records
 * that the intro has been shown and tracks the view. The cross, the back key and the button then
 * leave through one shared step, each dismissing the modal.
 */
import { useEffect } from "react";
import { ScrollView, View } from "react-native";
import { platform } from "../../../platform";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Slider } from "../../kit/Slider";
import type { ScreenProps } from "../../navigation/screens";
import { useBackKey } from "../../navigation/useBackKey";
import { useAppSelector } from "../../store/AppHooks";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { GameLogo } from "../shell/GameLogo";
import { IconButton } from "../shell/IconButton";
import { ZURButton } from "../shell/ZURButton";
import { ZURText } from "../shell/ZURText";
import { ZURUtil } from "../ZURUtil";

/** Presents the game, once on each phone. */
export function ZURIntroScreen({ navigator }: ScreenProps) {
  // With no slides only the background and the header are drawn. The button comes and goes with
  // the slides, so the cross and the back key have to work without them.
  const slides = present(useAppSelector(({ zur }) => zur.intro));
  const { images, icons, colors, metrics } = ThemeManager;
  // Runs once per mount and doesn't look at the slides, so an intro that came up without any
  // counts as shown, too.
  useEffect(() => {
    void ZURUtil.setSkipIntro();
    AnalyticsZAT.track("rsl_flash_screen");
  }, []);
  // Tracks first and then starts the dismissal without waiting for it. The event is the only thing
  // that differs between the ways out.
  const leave = (event: string) => {
    AnalyticsZAT.track(event);
    void navigator.dismissModal();
  };
  const closeModal = () => leave("rsl_intro_close");
  // Makes the back key the same as the cross, down to the event it tracks.
  useBackKey(closeModal);
  // A slide is keyed by its title, or by its index where the title is null or undefined. An empty
  // title is still used as it stands, so the titles of the slides should differ. The gradient of
  // the button is drawn through renderBefore and fills it, which is why the button's style clips
  // what goes past its round corners.
  return (
    <View style={styles.screen}>
      <Image source={images.zurIntroBg()} resizeMode="cover" style={fill} />
      <View style={styles.header}>
        <View style={styles.close}>
          <IconButton icon={icons.zurClose()} label={I18n.t("close")} onPress={closeModal} />
        </View>
        <GameLogo width={148} height={36} />
      </View>
      {slides.length > 0 ? (
        <ScrollView contentContainerStyle={styles.content}>
          <Slider
            views={slides.map(({ imageUrl, title, description }, index) => (
              <View key={title ?? index} style={styles.slide}>
                <Image source={imageUrl} resizeMode="contain" style={styles.picture} />
                <ZURText accessibilityRole="header" style={styles.title}>
                  {title}
                </ZURText>
                <ZURText style={styles.description}>{description}</ZURText>
              </View>
            ))}
            infinite
            autoScroll
            isViewable
            effectiveScreenWidth={metrics.screenWidth()}
            pagerStyle={styles.pager}
            indicatorStyle={styles.dot}
            indicatorColor="#A7A7A7"
            indicatorActiveColor={colors.zurGold()}
          />
          <ZURButton
            title={I18n.t("zur_explore")}
            onPress={() => leave("rsl_explore_cta")}
            renderBefore={() => (
              <platform.views.Gradient
                colors={[colors.zurGold(), colors.zurOrange()]}
                start={{ x: 0, y: 0 }}
                end={{ x: 1, y: 0 }}
                style={fill}
              />
            )}
            style={styles.explore}
            titleStyle={[ThemeManager.styles.zurSemiboldTextStyle(), styles.exploreText]}
          />
        </ScrollView>
      ) : null}
    </View>
  );
}

ZURIntroScreen.options = () => ZURUtil.navigationOptions();

/**
 * Gives the same result whichever way the phone is turned: 390 by 844 and 844 by 390 both yield
 * 390.
 */
const shorterSide = () => Math.min(ThemeManager.metrics.screenWidth(), ThemeManager.metrics.screenHeight());

/**
 * The picture's height is bounded twice. On a screen 390 by 844 the choice is between 468, from
 * the width, and 514, what is left after 330 for the rest, so it is 468. Turned sideways only 60
 * would be left, so the floor of 120 applies.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$zurBlack" },
  header: { alignItems: "center", paddingTop: "$statusBarHeightValue + 8" },
  close: { alignSelf: "flex-end", marginEnd: 8 },
  content: { flexGrow: 1, justifyContent: "center", paddingBottom: "$safeAreaBottomSpacing + 16" },
  slide: { width: "$screenWidth", alignItems: "center", paddingHorizontal: 24 },
  picture: {
    width: "$screenWidth",
    /** So that the button is in sight on small phones, too, and on those turned sideways. */
    height: () =>
      Math.min(
        ThemeManager.metrics.screenWidth() * 1.2,
        Math.max(ThemeManager.metrics.screenHeight() - 330, 120),
      ),
  },
  title: { fontSize: 20, fontWeight: "bold", textAlign: "center", color: "$whiteColor" },
  description: { marginTop: 8, fontSize: 14, textAlign: "center", color: "$whiteColor" },
  pager: { marginTop: 24 },
  dot: { width: 6, height: 6 },
  explore: {
    alignSelf: "center",
    // A shorter side of 390 makes the button 156 wide, and turning the phone doesn't stretch it.
    width: () => shorterSide() * 0.4,
    // About 53 for the same phone, so the proportions of the button hold on every screen.
    height: () => shorterSide() * 0.135,
    justifyContent: "center",
    marginTop: 24,
    overflow: "hidden",
    borderRadius: 40,
  },
  exploreText: { fontSize: "$increasedBaseFont" },
});
