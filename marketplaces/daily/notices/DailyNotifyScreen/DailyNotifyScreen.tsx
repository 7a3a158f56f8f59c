/*
 * Sends the customer's wish for news when it opens and shows how that went. useAPI runs notify
 * with the action and misc from the props, and FeedbackView chooses by the resulting state between
 * the thanks and an error with a way to try again. Both outcomes offer the same two ways on, to
 * change the location or to move to the other marketplace.
 */
import { isAxiosError } from "axios";
import { View } from "react-native";
import type { ServerAction } from "../../../../src/api/ResolutionControl";
import { useAPI } from "../../../../src/api/useAPI";
import { I18n } from "../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { ScalableHeaderView } from "../../../../src/kit/ScalableHeaderView";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { MoveToZarnButton } from "../../../../src/switcher/MoveToZarnButton";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { DailyNotifyService } from "../DailyNotifyService";
import { styles } from "../styles";

export interface DailyNotifyScreenProps extends ScreenProps {
  /** What the customer has answered to the server's question. */
  action: ServerAction;
  /** What came with the question and goes back with the answer. */
  misc: object;
}

/**
 * Just what the request needs, without the navigator, so useAPI gets plain data as its parameters.
 */
type Notice = Pick<DailyNotifyScreenProps, "action" | "misc">;

/** Who asks once more is told by a 400 that they are on the list already. */
async function notify({ action: { path = "" }, misc }: Notice): Promise<{ data: unknown }> {
  try {
    return await DailyNotifyService.notify(path, { misc });
  } catch (error) {
    // Passed on as an ordinary answer, so this customer reads the same thanks as a new one. The
    // empty data does no harm, as the content below doesn't read it.
    if (isAxiosError(error) && error.response?.status === 400) return { data: null };
    // All else, such as a 500 or a lost connection that has no response, must reach useAPI, or the
    // screen would give thanks for a sign-up that failed.
    throw error;
  }
}

/** Signs the customer up for news of a place where nothing is delivered yet. */
export function DailyNotifyScreen({ navigator, action, misc }: DailyNotifyScreenProps) {
  const [, screenState, message, , reload] = useAPI(notify, { action, misc });
  // Made once and placed in both outcomes, of which only one is shown at a time.
  const changeLocation = (
    <PrimaryButton title={I18n.t("change_location")} onPress={() => void navigator.dismissModal()} />
  );
  const { images, colors, metrics } = ThemeManager;
  return (
    <FeedbackView
      offsetHeader="statusbar"
      state={screenState}
      style={styles.screen}
      errorView={{
        message,
        // Sends the same action and misc again. If the first request did arrive and only its
        // answer was lost, the 400 that may follow counts as success.
        buttonAction: () => void reload(),
        renderChildren: () => (
          <View style={styles.waysOn}>
            {changeLocation}
            <MoveToZarnButton style={styles.yellow} />
          </View>
        ),
      }}
    >
      {() => (
        <ScalableHeaderView
          imageSource={images.dailyNotify()}
          imageHeight={277}
          imageBackgroundColor={colors.yellowColor()}
          imageBackgroundBottomOffset={30}
          imageTopSpacing={65}
          offsetTop={metrics.statusBarHeight()}
        >
          <Text allowFontScaling accessibilityRole="header" style={styles.notifyTitle}>
            {I18n.t("daily_sign_up_title")}
          </Text>
          <Text allowFontScaling style={styles.notifyText}>
            {I18n.t("daily_sign_up_description")}
          </Text>
          <View style={styles.space} />
          <View style={styles.foot}>
            {changeLocation}
            <MoveToZarnButton style={styles.yellow} />
          </View>
        </ScalableHeaderView>
      )}
    </FeedbackView>
  );
}
