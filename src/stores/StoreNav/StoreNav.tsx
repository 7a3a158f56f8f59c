/*
 * Draws a store's banner, logo, name, invitations and tabs from the settings in storeInfo, leaving
 * out the parts that have no data. It holds no state of its own: following is left to
 * FollowButton, the turns of the invitations to CallToAction, and a pressed tab is passed up to
 * the parent.
 */
import { ScrollView, View } from "react-native";
import { platform } from "../../../platform";
import config from "../../api/altConfig";
import { shareAddress } from "../../device/shareAddress";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { ImageCDN } from "../../kit/ImageCDN";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { StoreInfo } from "../../navigation/storeInfo";
import { ThemeManager } from "../../theme/ThemeManager";
import { CallToAction } from "./CallToAction";
import { FollowButton } from "./FollowButton";
import { styles } from "./styles";

interface Props {
  /** Pages that belong to no store have no header. */
  storeInfo?: StoreInfo;
  /**
   * Gets the url of the pressed tab. The press doesn't move the selection by itself; that follows
   * isSelected in the settings, so the parent has to supply new ones.
   */
  onPressTab?: (path: string) => void;
  navigator: ScreenNavigator;
}

/** The header of a store's pages, and the way between them. */
export function StoreNav({ storeInfo, onPressTab, navigator }: Props) {
  if (!storeInfo?.settings) return null;
  // With the empty lists, a store without tabs or invitations still gets its header: the tab row
  // has no buttons and CallToAction draws nothing.
  const { name, subtitle, bannerUrl, logo, tabs = [], callToActions = [] } = storeInfo.settings;
  // The two are independent: without storeCode there is no follow button, without storeUrl no
  // share button. The shared address puts no slash between locale and storeUrl, so storeUrl has to
  // begin with one, as in en-ae and /store/noor.
  const { storeCode, storeUrl } = storeInfo;
  // Read while rendering and not on import, so the platform has to be provided only before a
  // header is drawn.
  const { Gradient } = platform.views;
  // The order of the pictures matters: the shade lies over the banner and the logo over both. The
  // logo hangs only where there is a banner to hang from.
  return (
    <View style={styles.store}>
      <View>
        {bannerUrl ? <Image source={bannerUrl} resizeMode="cover" style={styles.banner} /> : null}
        {bannerUrl ? <Gradient colors={["rgba(0,0,0,0)", "rgba(0,0,0,0.25)"]} style={styles.shade} /> : null}
        {logo ? (
          <ImageCDN
            imageKey={logo}
            type="cms"
            resizeMode="cover"
            style={[styles.logo, bannerUrl ? styles.hanging : null]}
          />
        ) : null}
      </View>
      <View style={styles.titleRow}>
        <View style={styles.texts}>
          <Text accessibilityRole="header" style={styles.name}>
            {name}
          </Text>
          {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
        </View>
        {storeCode ? <FollowButton store={storeInfo} storeCode={storeCode} navigator={navigator} /> : null}
        {storeUrl ? (
          <Touchable
            accessibilityLabel={I18n.t("share")}
            onPress={() =>
              shareAddress(`${config.productionBaseUrl}/${I18n.selectedLocale()}${storeUrl}`, name)
            }
            style={styles.share}
          >
            <Image source={ThemeManager.icons.sharePLP()} style={styles.shareIcon} />
          </Touchable>
        ) : null}
      </View>
      <CallToAction entries={callToActions} navigator={navigator} />
      <ScrollView
        accessibilityRole="tablist"
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tabs}
      >
        {tabs.map((tab) => (
          <Touchable
            key={tab.url}
            accessibilityLabel={undefined}
            accessibilityRole="tab"
            aria-selected={Boolean(tab.isSelected)}
            onPress={() => onPressTab?.(tab.url)}
            style={[styles.tab, tab.isSelected && styles.selectedTab]}
          >
            <Text style={[styles.tabText, tab.isSelected && styles.selectedTabText]}>{tab.name}</Text>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}
