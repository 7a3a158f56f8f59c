/*
 * Leads through three steps that replace each other: a blank view while language and theme are
 * prepared, the intro, and the choice of a country. The last step has no successor here, since the
 * choice starts the app again.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { AnalyticsAdjust } from "../../../analytics/AnalyticsAdjust";
import { I18n } from "../../../i18n/I18n";
import { coveredStatusBar } from "../../../navigation/coveredStatusBar";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import { CountrySelector } from "../CountrySelector";
import { IntroVideo } from "../IntroVideo";

type Step = "EmptyView" | "IntroVideo" | "Onboarding";

/** Welcomes a new customer, who then says where to shop. */
export function OnboardingScreen() {
  const [step, setStep] = useState<Step>("EmptyView");

  // The theme is configured after the language. `finally` goes on even if one of them fails, so
  // nobody is left with the blank view.
  useEffect(() => {
    AnalyticsAdjust.setup();
    I18n.initForLaunchScreen()
      .then(ThemeManager.configure)
      .finally(() => setStep("IntroVideo"));
  }, []);

  if (step === "IntroVideo") return <IntroVideo isOnboarding onFinishVideo={() => setStep("Onboarding")} />;
  return step === "Onboarding" ? <CountrySelector /> : <View style={styles.empty} />;
}

OnboardingScreen.options = coveredStatusBar;

const styles = StyleSheet.create({
  empty: { flex: 1, backgroundColor: "$whiteColor" },
});
