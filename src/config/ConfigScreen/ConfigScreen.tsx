import { Pressable, View } from "react-native";
import { platform } from "../../../platform";
import config, { altConfig, type Environment, shippedStagingApiUrl } from "../../api/altConfig";
import type { CustomConfig } from "../../api/ConfigUtil";
import { SettingsDeepLink } from "../../api/SettingsDeepLink";
import { Image } from "../../kit/Image";
import { Overlay } from "../../kit/Overlay";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

interface Choice {
  label: string;
  env: Environment;
  customConfig?: CustomConfig;
  /** Tells the staging sets apart. */
  stagingApiUrl?: string;
}

const choices: readonly Choice[] = [
  { label: "Production", env: "production" },
  { label: "Staging", env: "staging", stagingApiUrl: shippedStagingApiUrl },
  { label: "Alt", env: "staging", customConfig: altConfig, stagingApiUrl: altConfig.stagingApiUrl },
];

const isCurrent = ({ env, stagingApiUrl = config.stagingApiUrl }: Choice): boolean =>
  config.env === env && config.stagingApiUrl === stagingApiUrl;

async function choose({ env, customConfig }: Choice): Promise<void> {
  try {
    await SettingsDeepLink.setDeepLinkEnv(env, customConfig);
  } catch {
    return;
  }
  setTimeout(() => platform.application.restart(), 500);
}

function EnvironmentRow({ choice }: { choice: Choice }) {
  const { menuRadioChecked, menuRadioUnchecked } = ThemeManager.icons;
  const checked = isCurrent(choice);
  return (
    <Pressable
      style={styles.row}
      accessibilityRole="radio"
      aria-checked={checked}
      disabled={checked}
      onPress={() => void choose(choice)}
    >
      <Text style={styles.label}>{choice.label}</Text>
      <Image style={styles.radio} source={checked ? menuRadioChecked() : menuRadioUnchecked()} />
    </Pressable>
  );
}

/** Moves the next run of the app to another environment. */
export function ConfigScreen({ navigator }: ScreenProps) {
  return (
    <Overlay navigator={navigator}>
      {() => (
        <View style={styles.choices} accessibilityRole="radiogroup">
          {choices.map((choice) => (
            <EnvironmentRow key={choice.label} choice={choice} />
          ))}
        </View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  choices: {
    paddingTop: 24,
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: "12 + $safeAreaBottomSpacing",
  },
  row: { flexDirection: "row", alignItems: "center", minHeight: 52 },
  label: { flex: 1, fontSize: 16 },
  radio: { width: 24, height: 24 },
});
