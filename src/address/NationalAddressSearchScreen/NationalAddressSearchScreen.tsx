/*
 * Looks up a building by an eight-character code while the customer types. Each change of the text
 * drops the earlier answer, and a text of full length either goes to AddressService or, where its
 * form is wrong, becomes an error at once. The outcome is kept as a message with an optional
 * position. That position decides whether the row under the field is a button, which hands the
 * place to the caller and closes the modal, or just an alert.
 */
import { useRef, useState } from "react";
import { View } from "react-native";
import type { MapPoint } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { FormUtils } from "../../kit/FormUtils";
import { Image } from "../../kit/Image";
import { Loader } from "../../kit/Loader";
import { ScreenView } from "../../kit/ScreenView";
import { Text } from "../../kit/Text";
import { TextInput } from "../../kit/TextInput";
import { Touchable } from "../../kit/Touchable";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { ThemeManager } from "../../theme/ThemeManager";
import { useNewest } from "../../utils/useNewest";
import { AddressService, type ServerPosition } from "../AddressService";
import { MapUtil } from "../MapUtil";
import { styles } from "./styles";

export interface NationalAddressSearchScreenProps extends ScreenProps {
  /** Gets the position in degrees. */
  onSelectLocation: (position: MapPoint) => void;
}

const LENGTH = 8;

/**
 * The position marks a success: a result without one gets the error icon and can't be pressed.
 */
type Result = { message: string; position?: ServerPosition };

/**
 * Prefers the server's own text in response.data.error. A failure without a response, or with an
 * error that is empty or no string, gets the general message.
 */
const refusalOf = (failure: unknown): string => {
  const { error } = (failure as { response?: { data?: { error?: unknown } } })?.response?.data ?? {};
  return typeof error === "string" && error ? error : I18n.t("national_address_error");
};

/** Finds a building in Saudi Arabia by its four letters and four digits. */
export const NationalAddressSearchScreen: ScreenComponent = (props: NationalAddressSearchScreenProps) => {
  const { navigator, onSelectLocation } = props;
  const [value, setValue] = useState("");
  const [loading, setLoading] = useState(false);
  const [result, setResult] = useState<Result>();
  const input = useRef<TextInput>(null);
  // Each call starts a new turn and returns a check that tells whether that turn is still the
  // latest.
  const begin = useNewest();

  const getNationalAddress = async (addressCode: string) => {
    const isNewest = begin();
    setLoading(true);
    // Both outcomes become a Result here, so a refused request doesn't throw and the caller need
    // not catch anything.
    const answer = await AddressService.getNationalAddress(addressCode).then(
      ({ data }) => ({ message: I18n.t("national_address_success", { addressCode }), position: data }),
      (failure) => ({ message: refusalOf(failure) }),
    );
    // A later change of the text has already reset loading and result, so a late answer must touch
    // neither.
    if (!isNewest()) return;
    setLoading(false);
    setResult(answer);
  };

  const handleTextChange = (typed: string) => {
    // Digits are converted first, because the pattern below accepts only 0 to 9.
    const text = FormUtils.toLatinDigits(typed);
    // An answer for what stood here before no longer counts.
    begin();
    setLoading(false);
    setValue(text);
    setResult(undefined);
    // The field's maxLength is the same number, so the request goes out with the last character
    // and needs no button.
    if (text.length < LENGTH) return;
    // ABCD1234 is sent, and abcd1234 too, just as it was typed; ABC12345 gets the error without a
    // request.
    if (/^[a-z]{4}[0-9]{4}$/i.test(text)) void getNationalAddress(text);
    else setResult({ message: I18n.t("national_address_error") });
  };

  const clearSearch = () => {
    // Takes the same way as typing, so that a request still under way is dropped as well.
    handleTextChange("");
    input.current?.ref?.focus();
  };

  const found = result?.position;
  const position = found && MapUtil.getFormattedLocation({ latitude: found.lat, longitude: found.lng });
  const onLocationSelected = () => {
    if (!position) return;
    onSelectLocation(position);
    void navigator.dismissModal();
  };

  const { searchBar, clearInput, mapAddress, mapError } = ThemeManager.icons;
  return (
    <ScreenView>
      <View style={styles.box}>
        <Image source={searchBar()} style={styles.icon} />
        <TextInput
          ref={input}
          accessibilityLabel={I18n.t("national_address_placeholder")}
          placeholder={I18n.t("national_address_placeholder")}
          placeholderTextColor={ThemeManager.colors.steelColor()}
          value={value}
          onChangeText={handleTextChange}
          maxLength={LENGTH}
          autoFocus
          autoCorrect={false}
          autoCapitalize="characters"
          style={styles.input}
        />
        {value ? (
          <Touchable accessibilityLabel={I18n.t("search_clear")} onPress={clearSearch}>
            <Image source={clearInput()} style={styles.icon} />
          </Touchable>
        ) : null}
      </View>
      <View>
        {result ? (
          <Touchable
            accessibilityLabel={result.message}
            accessibilityRole={position ? "button" : "alert"}
            disabled={!position}
            onPress={onLocationSelected}
            style={styles.result}
          >
            <Image source={position ? mapAddress() : mapError()} style={styles.icon} />
            <Text allowFontScaling style={styles.message}>
              {result.message}
            </Text>
          </Touchable>
        ) : null}
        {loading ? <Loader size={24} style={styles.loader} /> : null}
      </View>
      {result ? null : (
        <Text allowFontScaling style={styles.hint}>
          {I18n.t("national_address_hint")}
        </Text>
      )}
    </ScreenView>
  );
};
NationalAddressSearchScreen.options = () => ({
  topBar: { title: { text: I18n.t("national_address_title") } },
});
