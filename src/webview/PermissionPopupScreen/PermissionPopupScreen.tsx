/*
 * Tells the customer on a modal why a tracking question follows, then leads on to it. The opener
 * hands in `requestPermission`; the close button and the main button share one handler, which
 * calls it and dismisses the modal. No answer comes back here: what follows the question is up to
 * the function passed in.
 */
import { useEffect } from "react";
import { ScrollView, View } from "react-native";
import type { ScreenOptions } from "../../../platform";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScreenView } from "../../kit/ScreenView";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenProps } from "../../navigation/screens";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

interface Props extends ScreenProps {
  /** Lets the phone ask for its own permission. */
  requestPermission?: () => void;
}

/**
 * Each entry serves as translation key and as React key of its row, so no two may be equal.
 */
const benefits = ["permission_one", "permission_two", "permission_three"];

/** Says in the app's own words why the phone is about to ask whether it may track. */
export function PermissionPopupScreen({ requestPermission, navigator }: Props) {
  // The empty list ties the event to the mount, so a re-render sends no second one.
  useEffect(() => AnalyticsZAT.track("tracking_auth_show"), []);
  // Both buttons lead on, and there is no other way out: the phone's question always comes.
  const confirm = () => {
    // The request starts first, and neither step waits for the other. Without `requestPermission`
    // a press only closes the modal.
    requestPermission?.();
    void navigator?.dismissModal();
  };
  return (
    <ScreenView offsetHeader="none">
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={ThemeManager.images.permissionHeader()} style={styles.picture} />
        <Text accessibilityRole="header" style={styles.heading}>
          {I18n.t("permission_heading")}
        </Text>
        <Text style={styles.body}>{I18n.t("permission_body")}</Text>
        {benefits.map((benefit) => (
          <View key={benefit} style={styles.benefit}>
            <Image source={ThemeManager.icons.permissionBenefit()} style={styles.benefitIcon} />
            <Text style={styles.benefitText}>{I18n.t(benefit)}</Text>
          </View>
        ))}
      </ScrollView>
      <PrimaryButton title={I18n.t("permission_button_title")} onPress={confirm} style={styles.button} />
      <Touchable accessibilityLabel={I18n.t("notification_close")} onPress={confirm} style={styles.close}>
        <Image source={ThemeManager.icons.close()} style={styles.closeIcon} />
      </Touchable>
    </ScreenView>
  );
}

// A swipe or the hardware back button would close the modal without `confirm`, and the opener,
// still waiting for an answer, would never go on.
PermissionPopupScreen.options = (): ScreenOptions => ({
  modal: { swipeToDismiss: false },
  hardwareBackButton: { dismissModalOnPress: false },
});
