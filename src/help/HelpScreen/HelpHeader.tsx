/*
 * Draws the bar above a help page: a back button where there is a way back, the title, the close
 * button and, while there are orders to choose from, group tabs with a search field and a year
 * picker. It keeps no state of its own. Group and year go to the help hook, the search text to the
 * search hook, and the measured height to the parent, which needs it because the bar covers the
 * top of the page.
 */
import { Platform, ScrollView, View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Picker } from "../../kit/Picker";
import { SearchInput } from "../../kit/SearchInput";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ScreenState } from "../../store/states";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";
import type { Help } from "./useHelp";
import type { useOrderSearch } from "./useOrderSearch";

interface Props {
  help: Help;
  search: ReturnType<typeof useOrderSearch>;
  navigator: ScreenNavigator;
  onClose: () => void;
  /** The page has moved beneath the header. */
  shouldBlurHeader: boolean;
  /**
   * Called from onLayout, so again whenever the height changes, for example when the tabs and
   * filters appear. HelpScreen passes the value to the order list as its top offset.
   */
  onHeight: (height: number) => void;
}

/** Lies over the top of the page. */
export function HelpHeader({ help, search, navigator, onClose, shouldBlurHeader, onHeight }: Props) {
  // goBack is undefined when there is no earlier page to return to; the back button is then left
  // out and only closing remains.
  const { page, goBack, orders, screenState } = help;
  const { back, closeModal } = ThemeManager.icons;
  // Reloading counts as having orders, so tabs and search field stay mounted while a new group or
  // year is fetched. Unmounting them would make the bar jump and take the focus from the field.
  const hasOrders = screenState === ScreenState.SUCCESS || screenState === ScreenState.RELOADING;
  // The capital letter matters: JSX treats a lower-case name as a built-in element, not as a
  // variable that holds a component.
  const { Blur } = platform.views;
  return (
    <Blur
      amount={shouldBlurHeader ? 12 : 1}
      fallbackColor={ThemeManager.colors.whiteColor()}
      style={styles.header}
    >
      {shouldBlurHeader || Platform.OS === "ios" ? <View style={styles.dim} /> : null}
      <View onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}>
        <View style={styles.headerRow}>
          {goBack ? (
            <Touchable accessibilityLabel={I18n.t("back")} onPress={goBack} style={styles.headerButton}>
              <Image source={back()} style={styles.headerIcon} />
            </Touchable>
          ) : null}
          <Text accessibilityRole="header" numberOfLines={1} style={styles.headerText}>
            {page?.header || I18n.t("help_title")}
          </Text>
          <Touchable accessibilityLabel={I18n.t("close")} onPress={onClose} style={styles.headerButton}>
            <Image source={closeModal()} style={styles.headerIcon} />
          </Touchable>
        </View>
        {hasOrders && orders && orders.groups.length > 0 ? (
          <>
            <GroupTabs help={help} />
            <View style={styles.filters}>
              <SearchInput
                value={search.text}
                onChangeText={search.setText}
                placeholder={I18n.t("find_items")}
                style={styles.search}
              />
              {orders.years.length > 0 ? (
                <Picker
                  accessibilityLabel={I18n.t("help_year")}
                  data={orders.years.map(({ name }) => name)}
                  selectedValue={orders.years[orders.yearIndex]?.name}
                  onChange={(_, index) => help.selectYear(index)}
                  navigator={navigator}
                  style={styles.year}
                />
              ) : null}
            </View>
          </>
        ) : null}
      </View>
    </Blur>
  );
}

/**
 * Shown only when there is at least one group; the optional chaining below satisfies the type,
 * which lets orders be undefined.
 */
function GroupTabs({ help: { orders, selectGroup } }: { help: Help }) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      accessibilityRole="tablist"
      contentContainerStyle={styles.tabs}
    >
      {orders?.groups.map(({ dataGroup = "", title }) => {
        // The default for a missing dataGroup is used alike for the key, this comparison and the
        // selection, so the three agree on which tab is meant.
        const isSelected = dataGroup === orders.selectedGroup;
        return (
          <Touchable
            key={dataGroup}
            accessibilityRole="tab"
            accessibilityLabel={title}
            aria-selected={isSelected}
            onPress={() => selectGroup(dataGroup)}
            style={[styles.tab, isSelected && styles.selectedTab]}
          >
            <Text style={[styles.tabText, isSelected && styles.selectedTabText]}>{title}</Text>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}
