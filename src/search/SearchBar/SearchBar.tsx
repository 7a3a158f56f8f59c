import { type ReactNode, useContext, useState } from "react";
import { Keyboard, type ReturnKeyTypeOptions, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { SearchInput } from "../../kit/SearchInput";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { EventEmitter } from "../../links/EventEmitter";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { fill } from "../../theme/fill";
import { ThemeManager } from "../../theme/ThemeManager";
import { ImageSearchButton } from "../ImageSearchButton";
import { fieldWidths, styles } from "./styles";

export interface SearchBarProps {
  navigator: ScreenNavigator;
  /** Typed into; otherwise the whole bar leads to the search. */
  active?: boolean;
  /** What stands beside the field: the marketplace's logo, a button that leaves, or nothing. */
  type?: "logo" | "cancel" | "full";
  value?: string;
  onChangeText?: (text: string) => void;
  onSubmit?: (text: string) => void;
  /** Stands at the start of the field. */
  renderStoreSelection?: () => ReactNode;
  returnKeyType?: ReturnKeyTypeOptions;
  /** Leaves room for the wishlist beside the logo. */
  isWishlist?: boolean;
  /** The bottom tab that the search opens on. */
  tab?: number;
}

const untilKeyboardLeaves = 10;

/** The bar with the search field, at the top of search screens. */
export function SearchBar(props: SearchBarProps) {
  const { navigator, active = false, type = "logo", value = "", onChangeText, onSubmit, tab } = props;
  const context = useContext(Marketplace.context);
  const [isInputEmpty, setInputEmpty] = useState(!value);

  const updateText = (text: string) => {
    setInputEmpty(!text);
    onChangeText?.(text);
  };
  const goToSearch = () =>
    EventEmitter.handleDeepLink({ link: "/search-screen", payload: "inAppDeepLink", tab });
  const dismiss = () => {
    Keyboard.dismiss();
    setTimeout(() => void navigator.pop({ animationType: "fade" }), untilKeyboardLeaves);
  };

  const placeholder = I18n.t(Marketplace.isFood() ? "food_search_placeholder" : "search_placeholder");
  return (
    <View style={styles.bar}>
      {type === "logo" && (
        <Image source={ThemeManager.images.logo(context)} resizeMode="contain" style={styles.logo} />
      )}
      <View style={{ width: fieldWidths[type](Boolean(props.isWishlist)) }}>
        <View aria-hidden={!active} pointerEvents={active ? "auto" : "none"}>
          <SearchInput
            value={value}
            onChangeText={updateText}
            onSubmit={onSubmit}
            placeholder={placeholder}
            editable={active}
            // Takes typing at once, and again if what is still leaving has kept the focus.
            autoFocus={active}
            shouldAutoFocus={active}
            returnKeyType={props.returnKeyType}
            renderStoreSelection={props.renderStoreSelection}
            style={Marketplace.isFood() ? styles.foodField : styles.field}
          />
        </View>
        {active ? null : <Touchable accessibilityLabel={placeholder} onPress={goToSearch} style={fill} />}
        {isInputEmpty && <ImageSearchButton navigator={navigator} tab={tab} style={styles.camera} />}
      </View>
      {type === "cancel" && (
        <Touchable accessibilityLabel={undefined} onPress={dismiss} style={styles.cancel}>
          <Text style={styles.cancelText}>{I18n.t("common_cancel")}</Text>
        </Touchable>
      )}
    </View>
  );
}
