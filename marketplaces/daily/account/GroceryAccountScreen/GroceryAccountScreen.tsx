/*
 * Puts the account tab together from a greeting, tiles, an update banner and a menu, with the
 * app's version at the end. The parts that lead elsewhere share one wrapped navigator, made here
 * from the one in the props.
 */
import { useEffect, useMemo } from "react";
import { AccountPage, AppUpdateBanner, accountOptions } from "../../../../src/account/AccountScreen";
import { GroceryAnalytics } from "../../../../src/analytics/GroceryAnalytics";
import config from "../../../../src/api/altConfig";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { TabBarItemIndex } from "../../../../src/marketplace/TabBarItemIndex";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { leftToRight } from "../../../../src/utils/leftToRight";
import { Greeting } from "./Greeting";
import { Menu } from "./Menu";
import { styles } from "./styles";
import { TopTiles } from "./TopTiles";

/** Held for so long, the version leads to the choice of the server. */
const LONG_PRESS = 3000;

/** The grocery marketplace's account tab. */
export const GroceryAccountScreen: ScreenComponent = (props: ScreenProps) => {
  // Kept between renders, so the children get the same object until the navigator in the props
  // changes.
  const navigator = useMemo(() => oneAtATime(props.navigator), [props.navigator]);
  // The empty list makes this run once per mount and not at every render.
  useEffect(() => GroceryAnalytics.trackAccountSection("complaint"), []);

  // Version and build are wrapped as one piece, such as "1.2 (34)", apart from the translated word
  // before them.
  const version = `${I18n.t("version")} ${leftToRight(`${config.version} (${config.build})`)}`;
  // The version is announced as plain text and doesn't fade when touched, so nothing hints that it
  // can be held. A short press does nothing, and the overlay opens only after 3000 ms. The
  // server's address below it appears only in the staging environment.
  return (
    <AccountPage navigator={navigator} style={styles.page} contentContainerStyle={styles.content}>
      <Greeting />
      <TopTiles navigator={navigator} />
      <AppUpdateBanner />
      <Menu navigator={navigator} />
      <Touchable
        accessibilityLabel={version}
        accessibilityRole="text"
        activeOpacity={1}
        delayLongPress={LONG_PRESS}
        onLongPress={() => void navigator.showOverlay({ screen: "zarn.ConfigScreen" })}
        style={styles.version}
      >
        <Text allowFontScaling style={styles.versionText}>
          {version}
        </Text>
      </Touchable>
      {config.env === "staging" ? <Text style={styles.staging}>{config.stagingGroceryApiUrl}</Text> : null}
    </AccountPage>
  );
};

// Uses the same options builder as the general account screen and passes the grocery tab's own
// index.
GroceryAccountScreen.options = accountOptions(TabBarItemIndex.GROCERY_MY_ACCOUNT);
