/*
 * Offers three environments as radio rows, stores the one that is pressed and then restarts the
 * app. The running `config` is only read here, to mark and disable the row that matches it. The
 * recorded requests stand beneath while `HTTPLogger` is enabled.
 */
import { View } from "react-native";
import { platform } from "../../../platform";
import { HTTPLogger } from "../../analytics/HTTPLogger";
import config, { altConfig, type Environment, shippedStagingApiUrl } from "../../api/altConfig";
import type { CustomConfig } from "../../api/ConfigUtil";
import { SettingsDeepLink } from "../../api/SettingsDeepLink";
import { Overlay } from "../../kit/Overlay";
import { RadioRow } from "../../kit/RadioRow";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { DebugLogs } from "../../webview/DebugLogs";

/**
 * `env` and `customConfig` are what gets stored; `stagingApiUrl` only serves to recognise the
 * current choice.
 */
interface Choice {
  label: string;
  env: Environment;
  customConfig?: CustomConfig;
  /** Tells the staging sets apart. */
  stagingApiUrl?: string;
}

/**
 * Staging and Alt share their `env`, so each needs its `stagingApiUrl` to be told from the other.
 */
const choices: readonly Choice[] = [
  { label: "Production", env: "production" },
  { label: "Staging", env: "staging", stagingApiUrl: shippedStagingApiUrl },
  { label: "Alt", env: "staging", customConfig: altConfig, stagingApiUrl: altConfig.stagingApiUrl },
];

/**
 * A choice without `stagingApiUrl` is compared with the running one and so matches by `env` alone,
 * as Production does. On Alt's settings, Staging agrees in `env` but fails on the address, and
 * only Alt is marked.
 */
const isCurrent = ({ env, stagingApiUrl = config.stagingApiUrl }: Choice): boolean =>
  config.env === env && config.stagingApiUrl === stagingApiUrl;

async function choose({ env, customConfig }: Choice): Promise<void> {
  try {
    // Awaited, so the restart is planned only after the choice has been stored.
    await SettingsDeepLink.setDeepLinkEnv(env, customConfig);
  } catch {
    // The app runs on as it was, with no message and no restart.
    return;
  }
  // Nothing cancels this timer, so the restart also comes if the screen is closed within the half
  // second.
  setTimeout(() => platform.application.restart(), 500);
}

/** Moves the next run of the app to another environment. Staff also see the requests of this one. */
export function ConfigScreen({ navigator }: ScreenProps) {
  // The mark comes from `config`, not from state, so a press doesn't move it.
  return (
    <Overlay scrollsItself navigator={navigator}>
      {() => (
        <>
          <View style={styles.choices} accessibilityRole="radiogroup">
            {choices.map((choice) => (
              <RadioRow
                key={choice.label}
                title={choice.label}
                isSelected={isCurrent(choice)}
                isMarkLast
                disabled={isCurrent(choice)}
                onPress={() => void choose(choice)}
              />
            ))}
          </View>
          {HTTPLogger.isEnabled ? (
            <View style={styles.logs}>
              <DebugLogs />
            </View>
          ) : null}
        </>
      )}
    </Overlay>
  );
}

/**
 * Only the logs may shrink, so the choices keep their height when both don't fit.
 */
const styles = StyleSheet.create({
  choices: {
    paddingTop: 24,
    paddingHorizontal: "$edgeSpacing",
    paddingBottom: 12,
  },
  logs: { flexShrink: 1, paddingBottom: "$safeAreaBottomSpacing" },
});
