/*
 * Shows the countries it is given in a sheet, one row each with tick, dial code, name and flag,
 * and hands the pressed one to the caller. The list and the selected code both come in as props
 * and no choice is stored here, so the tick moves only when the caller passes another code. The
 * sheet's handle is shared by the rows and the close button, which both close through it.
 */
import { useRef } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { FlatList } from "../../kit/FlatList";
import { Image } from "../../kit/Image";
import { Overlay, type OverlayHandle } from "../../kit/Overlay";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenProps } from "../../navigation/screens";
import { ThemeManager } from "../../theme/ThemeManager";
import type { CountryPhoneCode } from "../CustomerService";
import { styles } from "./styles";

/**
 * Just the three fields that a row shows or is keyed by, so a caller can pass full phone codes or
 * smaller objects.
 */
type Entry = Pick<CountryPhoneCode, "dial_code" | "name" | "country_code">;

export interface PhoneCodeListingScreenProps extends ScreenProps {
  title: string;
  list: readonly Entry[];
  /** The dial code that is ticked. */
  selectedCode?: string;
  /**
   * Gets the whole entry, not just its code. Closing the sheet without a choice doesn't call it.
   */
  onSelect?: (entry: Entry) => void;
}

/** The countries whose numbers can sign in, each with its dial code. */
export function PhoneCodeListingScreen(props: PhoneCodeListingScreenProps) {
  const { navigator, title, list, selectedCode, onSelect } = props;
  const sheet = useRef<OverlayHandle>(null);
  const { icons, images, metrics } = ThemeManager;

  // The caller hears of the choice first and the sheet closes after it. If onSelect throws, the
  // sheet stays open.
  const choose = (entry: Entry) => {
    onSelect?.(entry);
    sheet.current?.close();
  };
  const renderItem = ({ item }: { item: Entry }) => {
    // The match goes by dial code, not by country: with "+1" selected, each entry that has "+1" is
    // ticked. List keys go by country_code instead, which therefore has to differ between entries.
    const isSelected = item.dial_code === selectedCode;
    return (
      <Touchable
        accessibilityLabel={`${item.name} ${item.dial_code}`}
        accessibilityRole="radio"
        accessibilityState={{ checked: isSelected }}
        onPress={() => choose(item)}
        style={styles.row}
      >
        <Image source={icons.tick()} style={[styles.tick, !isSelected && styles.hidden]} />
        <Text allowFontScaling style={styles.code}>
          {item.dial_code}
        </Text>
        <Text allowFontScaling style={styles.name}>
          {item.name}
        </Text>
        <Image source={images.countryCircle(item.country_code)} style={styles.flag} />
      </Touchable>
    );
  };

  // The overlay's own close button is hidden because the header draws one beside the title. On a
  // screen 800 high the animation height comes to 320, while the sheet's style lets it grow to
  // 560.
  return (
    <Overlay
      scrollsItself
      ref={sheet}
      navigator={navigator}
      accessibilityLabel={title}
      hideCloseButton
      animationArbitraryHeight={metrics.screenHeight() * 0.4}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <>
          <View style={styles.header}>
            <Text allowFontScaling accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
            <Touchable
              accessibilityLabel={I18n.t("close")}
              onPress={() => sheet.current?.close()}
              style={styles.close}
            >
              <Image source={icons.closeModal()} style={styles.closeIcon} />
            </Touchable>
          </View>
          <FlatList
            data={list}
            accessibilityRole="radiogroup"
            keyExtractor={({ country_code }) => country_code}
            renderItem={renderItem}
            offsetHeader="none"
            ListFooterComponent={
              <Text allowFontScaling style={styles.disclaimer}>
                {I18n.t("phone_login_disclaimer")}
              </Text>
            }
          />
        </>
      )}
    </Overlay>
  );
}
