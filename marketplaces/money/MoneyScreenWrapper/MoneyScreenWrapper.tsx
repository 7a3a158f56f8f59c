/*
 * Draws the frame of a Money screen: a background image, a top, and the children under it. With
 * withSwitcher the top is the marketplace switcher, and the title, the navigator and the button
 * flags go unread. Otherwise the whole props go on to Header, which sets the title between two
 * sides, with the way back at the start and either close or help at the end. No state is kept
 * here, so what shows follows from the props alone.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { UIManager } from "../../../src/kit/UIManager";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { ExperienceSwitcher } from "../../../src/switcher/ExperienceSwitcher";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { MoneyGradient } from "../MoneyGradient";
import MoneyThemeManager from "../theme/MoneyTheme";
import { styles } from "./styles";

interface HeaderProps {
  title?: string;
  /**
   * Makes no difference beside isModal, which leaves the back button out already.
   */
  hideBackButton?: boolean;
  /** Closes instead of going back, and offers no help. */
  isModal?: boolean;
  /**
   * Counts only without isModal, since a modal has its close button in that place.
   */
  hideHelpButton?: boolean;
}

interface SwitcherProps {
  /** The marketplaces stand at the top, in place of a header. */
  withSwitcher?: boolean;
  /**
   * Read only beside withSwitcher, as is isHomeScreen.
   */
  isSwitcherExpanded?: boolean;
  isHomeScreen?: boolean;
}

export interface MoneyScreenWrapperProps extends HeaderProps, SwitcherProps {
  /** Whoever shows no control to leave by needs none. */
  navigator?: ScreenNavigator;
  children?: ReactNode;
}

/** The frame of Money's own screens: its background, and the way out, to help or to other marketplaces. */
export function MoneyScreenWrapper(props: MoneyScreenWrapperProps) {
  const { withSwitcher, isSwitcherExpanded, isHomeScreen, children } = props;
  // Stands first among the children in both layouts, because later siblings are painted over
  // earlier ones.
  const ground = (
    <Image
      source={MoneyThemeManager.images.moneyScreenBackground()}
      resizeMode="cover"
      style={styles.ground}
    />
  );
  if (withSwitcher) {
    return (
      <View style={[styles.screen, styles.underSwitcher]}>
        {ground}
        <ExperienceSwitcher
          isSelfSpacing
          isHomeScreen={isHomeScreen}
          expandedSwitcher={isSwitcherExpanded}
          style={[styles.switcher, { marginTop: ThemeManager.metrics.homeSwitcherTopOffset(true) - 10 }]}
          buttonStyle={styles.marketplace}
          textStyle={styles.marketplaceName}
        />
        {children}
      </View>
    );
  }
  // The top padding is asked for at each render, so it can't sit in the shared styles.
  return (
    <View style={[styles.screen, { paddingTop: UIManager.contentTopOffset("statusbar") }]}>
      {ground}
      <Header {...props} />
      {children}
    </View>
  );
}

/**
 * Both sides are rendered even when they hold no button, or the title would slide off the middle.
 * Without a navigator, back and close still show, but a press does nothing.
 */
function Header({ navigator, title, hideBackButton, isModal, hideHelpButton }: MoneyScreenWrapperProps) {
  const { icons } = MoneyThemeManager;
  return (
    <View style={styles.header}>
      <View style={styles.side}>
        {hideBackButton || isModal ? null : (
          <Touchable
            accessibilityLabel={I18n.t("back")}
            onPress={() => void navigator?.pop()}
            style={styles.button}
          >
            <Image source={icons.back()} style={styles.icon} />
          </Touchable>
        )}
      </View>
      <Text
        allowFontScaling
        accessibilityRole={title ? "header" : undefined}
        numberOfLines={2}
        style={styles.title}
      >
        {title}
      </Text>
      <View style={[styles.side, styles.end]}>
        {isModal ? (
          <Touchable
            accessibilityLabel={I18n.t("close")}
            onPress={() => void navigator?.dismissModal()}
            style={styles.button}
          >
            <Image source={icons.moneyModalClose()} style={styles.icon} />
          </Touchable>
        ) : hideHelpButton ? null : (
          <HelpButton navigator={navigator} />
        )}
      </View>
    </View>
  );
}

/**
 * The navigator is checked before oneAtATime wraps it, so a press without one is simply ignored.
 * The gradient shows as a thin rim only, because the inner view covers all but the frame's
 * padding.
 */
function HelpButton({ navigator }: Pick<MoneyScreenWrapperProps, "navigator">) {
  return (
    <Touchable
      accessibilityLabel={I18n.t("money_help")}
      activeOpacity={1}
      onPress={() => navigator && void oneAtATime(navigator).push({ screen: "zarn.MoneyFaqsScreen" })}
    >
      <MoneyGradient style={styles.helpFrame}>
        <View style={styles.help}>
          <Text style={styles.helpText}>{I18n.t("money_help")}</Text>
        </View>
      </MoneyGradient>
    </Touchable>
  );
}
