/*
 * Shows suggested stores as a strip that scrolls sideways, with a logo and a name for each. A
 * press reports the store's `storeUrl` and leaves the navigation to the owner.
 */
import { ScrollView, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { ImageCDN } from "../../kit/ImageCDN";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { SuggestedStore } from "../SearchSuggestionsData";
import { styles } from "./styles";

interface Props {
  /**
   * `storeCode` serves as the key, so it has to be unique within the list.
   */
  stores: readonly SuggestedStore[];
  onPress: (path: string) => void;
}

/** Stores whose name begins like the typed text. */
export function StoreSuggestions({ stores, onPress }: Props) {
  // Without stores the header and the bottom border go too.
  if (stores.length === 0) return null;
  // The strip sets its own handling of taps, since it is a scroll view inside the list: a tap on a
  // store counts at once though the keyboard is open. `settings` is optional, so a store without
  // it stays pressable but has no logo, name or label.
  return (
    <View style={styles.stores}>
      <Text allowFontScaling accessibilityRole="header" style={styles.storesHeader}>
        {I18n.t("store_suggestions_header")}
      </Text>
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.storesRow}
      >
        {stores.map(({ storeCode, storeUrl, settings }) => (
          <Touchable
            key={storeCode}
            accessibilityLabel={settings?.name}
            onPress={() => onPress(storeUrl)}
            style={styles.store}
          >
            <View style={styles.storeLogo}>
              <ImageCDN
                imageKey={settings?.logo}
                type="cms"
                resizeMode="contain"
                style={styles.storePicture}
              />
            </View>
            <Text numberOfLines={2} style={styles.storeName}>
              {settings?.name}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}
