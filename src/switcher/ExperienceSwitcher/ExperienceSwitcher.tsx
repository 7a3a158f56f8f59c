/*
 * Draws the available marketplaces as a row of buttons and, on a home screen outside money, puts a
 * gradient behind them and the address and search bars below. The entries come from the customer's
 * data in the store, and a press goes through open, which keeps a cover over the whole until
 * openExperience has finished. With fewer than two entries there is nothing to choose, so a home
 * screen shows the logo and other screens show no row. Alert visibility travels the other way,
 * from GlobalInfo up to Header, which then widens its bottom margin.
 */
import { memo, useCallback, useContext, useMemo, useState } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { GroceryGlobalInfo } from "../../../marketplaces/daily/GroceryGlobalInfo";
import { platform } from "../../../platform";
import { lazyModule } from "../../cms/lazyModule";
import { Image } from "../../kit/Image";
import { ExperienceUtil, type SwitcherEntry } from "../../marketplace/ExperienceUtil";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { AnimatedSearchConfig } from "../../search/SearchBarButton";
import { useAppSelector } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import { openExperience } from "../experience";
import { GlobalInfo } from "../GlobalInfo";
import { ExperienceRow } from "./ExperienceRow";
import { SearchRow } from "./SearchRow";
import { styles } from "./styles";

const DailyGlobalInfo = lazyModule(
  async () => (await import("../../../marketplaces/daily/first/home/DailyGlobalInfo")).DailyGlobalInfo,
);

export interface ExperienceSwitcherProps {
  /** With pictures and subtexts, not with names alone. */
  expandedSwitcher?: boolean;
  isHomeScreen?: boolean;
  /**
   * Asks for white buttons even where no gradient lies behind them.
   */
  isSplashScreen?: boolean;
  /**
   * The address and search bars need it: a home screen without a navigator gets no more than the
   * gradient and the row or logo.
   */
  navigator?: ScreenNavigator;
  style?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  isSelfSpacing?: boolean;
  /** Texts that roll by in the way into search. */
  animatedSearchConfig?: AnimatedSearchConfig;
  isSwitcherBottomBarHidden?: boolean;
  /** Where it stands: the position of the tab, whether that is seen, and whether it may grow. Nothing reads them yet. */
  tab?: number;
  isActiveScreen?: boolean;
  isExpandableSwitcher?: boolean;
}

/**
 * The state hook stands before the early returns because React needs the same hooks in the same
 * order on each render, whichever branch is taken.
 */
const Header = memo(function Header({ navigator }: { navigator: ScreenNavigator }) {
  const [isAlertVisible, setAlertVisible] = useState(false);
  if (Marketplace.isGrocery()) return <GroceryGlobalInfo navigator={navigator} />;
  if (Marketplace.isDaily()) return <DailyGlobalInfo navigator={navigator} />;
  return (
    <GlobalInfo
      isHome
      navigator={navigator}
      trackingParams={{ plx: "page_home" }}
      style={[styles.header, isAlertVisible && styles.headerWithAlert]}
      onAlertVisibilityChange={setAlertVisible}
    />
  );
});

const Background = memo(function Background() {
  const { Gradient } = platform.views;
  const { softBrandColor, whiteColor } = ThemeManager.colors;
  return <Gradient colors={[softBrandColor(), whiteColor()]} style={styles.gradient} />;
});

/** The row of marketplaces, with the customer's address and the way into search below it on home screens. */
export function ExperienceSwitcher(props: ExperienceSwitcherProps) {
  const { expandedSwitcher = false, isHomeScreen, isSplashScreen, navigator, buttonStyle } = props;
  const context = useContext(Marketplace.context);
  const whoami = useAppSelector((state) => state.whoami.data);
  // Worked out again when whoami changes, so other renders hand ExperienceRow the same array.
  const entries = useMemo(() => ExperienceUtil.getAvailableExperiencesConfig(whoami), [whoami]);
  const [isSwitching, setSwitching] = useState(false);
  // Decides about the gradient and both bars together. On a home screen in money it is false,
  // which leaves the row or logo alone.
  const isOnGradient = Boolean(isHomeScreen) && !context.isMoney();

  // The parts are drawn again for what they show, not whenever the page scrolls or its tab is left.
  const getButtonStyle = useCallback(() => buttonStyle, [buttonStyle]);
  // An external entry leaves the cover down, since setSwitching gets false for it; another entry
  // raises it before the await and lowers it after. The empty dependency list keeps the same
  // function across renders.
  const open = useCallback(async (entry: SwitcherEntry) => {
    setSwitching(!entry.isExternal);
    await openExperience(entry);
    setSwitching(false);
  }, []);

  // The order is the stacking: the gradient comes first to lie behind, the cover last to lie over
  // the row and the bars.
  return (
    <View style={[styles.container, props.isSelfSpacing && styles.selfSpacing, props.style]}>
      {isOnGradient && <Background />}
      {entries.length > 1 ? (
        <ExperienceRow
          entries={entries}
          isExpanded={expandedSwitcher}
          isWhite={isOnGradient || isSplashScreen}
          buttonStyle={getButtonStyle}
          textStyle={props.textStyle}
          onPress={open}
        />
      ) : (
        isHomeScreen && (
          <View style={styles.single}>
            <Image source={ThemeManager.images.logo(context)} resizeMode="contain" style={styles.logo} />
          </View>
        )
      )}
      {isOnGradient && navigator && (
        <>
          <Header navigator={navigator} />
          <SearchRow
            navigator={navigator}
            animatedSearchConfig={props.animatedSearchConfig}
            isHidden={Boolean(props.isSwitcherBottomBarHidden)}
          />
        </>
      )}
      {isSwitching && <View style={styles.loadingCover} />}
    </View>
  );
}
