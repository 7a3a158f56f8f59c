/*
 * Renders the membership sheet from the texts and pictures in modalDetails, leaving out the blocks
 * whose data is absent. The main button closes the sheet and then follows the membership link,
 * while the other button just closes it. Both go through useSheet, which also supplies the props
 * that drive the overlay. Whoever opened the sheet hears of its end through onDismiss, which is
 * called on unmount and so doesn't depend on which button was used.
 */
import { useEffect, useEffectEvent } from "react";
import { View } from "react-native";
import { platform } from "../../../../platform";
import { SafeArea } from "../../../../src/device/SafeArea";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { Overlay, useSheet } from "../../../../src/kit/Overlay";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { presentTexts } from "../../../../src/utils/presentTexts";
import type { FoodVipPopupData } from "../FoodVipPopupData";
import { goToVipUrl } from "../goToVipUrl";

/**
 * Everything about the sheet's content is optional: with no modalDetails it still shows both
 * buttons with their translated labels.
 */
export interface FoodVIPCartOverlayScreenProps extends ScreenProps {
  /** Who waits for an order is told in one sentence. */
  modalDetails?: FoodVipPopupData & { nudgeMessage?: string };
  orderSubtotal?: number;
  onDismiss?: () => void;
  /**
   * Wins over the picture of the same name in modalDetails, which is used when this one is
   * undefined.
   */
  headerImageUrl?: string;
  /**
   * Changes only the source reported to analytics: page_tracking instead of page_checkout.
   */
  isOrderTracking?: boolean;
  /**
   * Puts a pink to white fade behind the upper half of the content.
   */
  gradientBg?: boolean;
}

/**
 * Keeps the marked-up texts at their designed size whatever font size the phone is set to.
 */
const unscaled = { allowFontScaling: false };
/**
 * Where the main button leads when the data names no link.
 */
const landingPage = "/zarnone";

/** What the membership brings, and the way to it. */
export function FoodVIPCartOverlayScreen(props: FoodVIPCartOverlayScreenProps) {
  const { navigator, modalDetails = {}, onDismiss, isOrderTracking = false, gradientBg = false } = props;
  // These defaults step in for undefined only: an empty title stays empty and hides its block, and
  // nudgeMessage is not used for it. The button labels further down use || instead, so an empty
  // label does fall back to the translation.
  const {
    title = modalDetails.nudgeMessage,
    messages,
    bannerImageUrl,
    buttonLink = landingPage,
  } = modalDetails;
  const { headerImageUrl = modalDetails.headerImageUrl } = props;
  const { sheet, close, leaveFor } = useSheet();
  // An effect event sees the latest onDismiss, so the effect below needs no dependency on it. With
  // onDismiss as a dependency, the cleanup would run at each change of the callback and report a
  // closed sheet that is still open.
  const tellClosed = useEffectEvent(() => onDismiss?.());
  // The work is all in the cleanup, which the empty list ties to unmounting.
  useEffect(() => () => tellClosed(), []);

  // The link is followed from within leaveFor, so that the sheet is dismissed before the app
  // navigates. The title goes along to analytics as the text the customer saw, mark-up included.
  const open = () =>
    leaveFor(() =>
      goToVipUrl({ source: isOrderTracking ? "page_tracking" : "page_checkout", text: title }, buttonLink),
    );
  return (
    <Overlay
      {...sheet}
      navigator={navigator}
      accessibilityLabel={I18n.t("food_membership")}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <View style={styles.content}>
          {gradientBg ? (
            <platform.views.Gradient
              colors={["#FCE2E8", "#FFFFFF"]}
              start={{ x: 0, y: 0 }}
              end={{ x: 0, y: 1 }}
              style={styles.gradient}
            />
          ) : null}
          {headerImageUrl ? (
            <Image source={{ uri: headerImageUrl }} resizeMode="contain" style={styles.header} />
          ) : null}
          {title ? (
            <HtmlView
              value={title}
              stylesheet={titleStyle}
              nodeComponentProps={unscaled}
              style={styles.title}
            />
          ) : null}
          {presentTexts(messages).map((message, index) => (
            <View key={index} style={styles.message}>
              <View style={styles.bullet} />
              <HtmlView
                value={message}
                stylesheet={messageStyle}
                nodeComponentProps={unscaled}
                style={styles.messageText}
              />
            </View>
          ))}
          {bannerImageUrl ? (
            <Image source={{ uri: bannerImageUrl }} resizeMode="contain" style={styles.banner} />
          ) : null}
          <PrimaryButton
            title={modalDetails.buttonText || I18n.t("food_vip_open")}
            onPress={open}
            style={styles.button}
          />
          <Button
            title={modalDetails.skipButtonText || I18n.t("food_vip_skip")}
            onPress={close}
            style={[styles.button, styles.skip]}
            textStyle={styles.skipText}
          />
        </View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  sheet: { overflow: "hidden", borderTopStartRadius: 16, borderTopEndRadius: 16 },
  content: {
    gap: 14,
    paddingTop: 24,
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : 15),
  },
  gradient: { position: "absolute", top: 0, start: 0, end: 0, height: "50%" },
  header: { height: 40 },
  title: { marginHorizontal: 24 },
  titleText: { textAlign: "center", fontSize: "$appFontBody", lineHeight: 24, color: "$blackColor" },
  message: { flexDirection: "row", marginHorizontal: 24 },
  messageText: { flex: 1 },
  messageBody: { fontSize: "$increasedLargeFont", lineHeight: 23, color: "$foodPaleBlack" },
  bullet: {
    width: 6,
    height: 6,
    marginTop: 9,
    marginEnd: 10,
    borderRadius: 3,
    backgroundColor: "$accentColor",
  },
  banner: { width: "$screenWidth", aspectRatio: 6 },
  button: {
    width: "$screenWidth - 32",
    height: 48,
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 2,
    borderRadius: 14,
    borderColor: "$accentColor",
  },
  skip: { backgroundColor: "$whiteColor" },
  skipText: { fontSize: "$appFontBody", fontWeight: "bold", color: "$accentColor" },
});

/**
 * Keyed by tag: the style is meant for the p elements of the title's mark-up.
 */
export const titleStyle = { p: styles.titleText };
export const messageStyle = { p: styles.messageBody };
