/*
 * Shows an alert over the map when the device's location can't be had, and nothing in the other
 * location states. A refused permission also gets a button to the settings, since the customer can
 * change that there; a general error gets its text alone.
 */
import { ScrollView, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { ThemeManager } from "../../theme/ThemeManager";
import { MapUtil } from "../MapUtil";
import { styles } from "./styles";

const { ERROR, PERMISSION_DENIED } = MapUtil.LOCATION_STATES;

/**
 * Typed as plain strings so that `includes` accepts any location state. The map screen reads it
 * too, to hold back its tooltip while this alert is up.
 */
export const failures: readonly string[] = [ERROR, PERMISSION_DENIED];

interface Props {
  locationState: keyof typeof MapUtil.LOCATION_STATES;
  onGoToSettings: () => void;
}

/** Why the map doesn't know where the customer is. */
export function ErrorMessage({ locationState, onGoToSettings }: Props) {
  const isRefused = locationState === PERMISSION_DENIED;
  if (!failures.includes(locationState)) return null;
  return (
    <View accessibilityRole="alert" style={styles.error}>
      <ScrollView contentContainerStyle={styles.errorContent}>
        <Image source={ThemeManager.icons.mapError()} style={styles.errorIcon} />
        <Text allowFontScaling style={styles.errorText}>
          {I18n.t(isRefused ? "location_permission_denied" : "location_error_message")}
        </Text>
        {isRefused && (
          <Button
            title={I18n.t("go-to-settings")}
            onPress={onGoToSettings}
            style={styles.settingsButton}
            textStyle={styles.link}
          />
        )}
      </ScrollView>
    </View>
  );
}
