import { Pressable, View } from "react-native";
import { platform } from "../../../platform";
import config, { altConfig, type Environment, shippedStagingApiUrl } from "../../api/altConfig";
import type { CustomConfig } from "../../api/ConfigUtil";
import { SettingsDeepLink } from "../../api/SettingsDeepLink";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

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

/** Moves the next run of the app to another environment. */
export function ConfigScreen({ navigator }: ScreenProps) {
  const { icons } = ThemeManager;
  return (
    <View style={styles.screen}>
      <Pressable
        style={styles.backdrop}
        accessibilityRole="button"
        accessibilityLabel={I18n.t("common_cancel")}
        onPress={() => void navigator.dismissOverlay()}
      />
      <View style={styles.sheet} accessibilityRole="radiogroup">
        {choices.map((choice) => {
          const checked = isCurrent(choice);
          return (
            <Pressable
              key={choice.label}
              style={styles.row}
              accessibilityRole="radio"
              aria-checked={checked}
              disabled={checked}
              onPress={() => void choose(choice)}
            >
              <Text style={styles.label}>{choice.label}</Text>
              <Image
                style={styles.radio}
                source={checked ? icons.menuRadioChecked() : icons.menuRadioUnchecked()}
              />
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}
