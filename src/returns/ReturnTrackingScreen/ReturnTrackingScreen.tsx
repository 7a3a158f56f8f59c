/*
 * Shows the tracking steps of one return in a sheet. The record is loaded by item number, and the
 * times in its steps decide everything visible: a step with a time gets a check mark and a date,
 * and the last of these is highlighted. The title stands outside FeedbackView, so it stays in
 * place while the steps load, fail or turn out empty.
 */
import { View } from "react-native";
import { useRecord } from "../../api/useRecord";
import { formatDate } from "../../i18n/formatDate";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { Image } from "../../kit/Image";
import { Overlay } from "../../kit/Overlay";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { ReturnsService } from "../ReturnsService";
import { styles } from "./styles";

export interface ReturnTrackingScreenProps extends ScreenProps {
  returnItemNr: string;
}

/** How far the pick-up of a return has come. */
export function ReturnTrackingScreen({ navigator, returnItemNr }: ReturnTrackingScreenProps) {
  const { data, screenState, message, load } = useRecord(
    ReturnsService.getReturnItemTrackingDetails,
    returnItemNr,
  );
  // Before the record arrives data is undefined, and the code below still needs a list to search
  // and count.
  const steps = present(data?.steps);
  // With times on the first two of four steps this is 1, so the second title is highlighted. With
  // no times at all it is -1, which matches no index, and no title is highlighted.
  const latest = steps.findLastIndex(({ time }) => time);
  const { checkCircle, radio2Unchecked } = ThemeManager.icons;
  // The rail draws a line under each icon. The last step has nothing to connect to, so the end
  // style replaces its stretching line with a short grey one.
  return (
    <Overlay navigator={navigator} childrenContainerStyle={styles.sheet}>
      {() => (
        <>
          <View style={styles.header}>
            <Text accessibilityRole="header" style={styles.title}>
              {I18n.t("return_tracking_button_title")}
            </Text>
          </View>
          <FeedbackView
            state={screenState}
            offsetHeader="none"
            errorView={{ message, buttonAction: () => void load() }}
            emptyView={{ type: "RETURN_TRACKING", isVisible: steps.length === 0 }}
            style={styles.body}
          >
            {() => (
              <View style={styles.steps}>
                {steps.map(({ title, description, time }, index) => (
                  <View key={`${index} ${title}`} style={styles.step}>
                    <View style={styles.rail}>
                      <Image source={time ? checkCircle() : radio2Unchecked()} style={styles.icon} />
                      <View style={[styles.line, index === steps.length - 1 && styles.end]} />
                    </View>
                    <View style={styles.texts}>
                      <Text style={[styles.stepTitle, index === latest && styles.latest]}>{title}</Text>
                      <Text style={styles.description}>{description}</Text>
                      {time ? <Text style={styles.time}>{formatDate(time, "MMM D, HH:mm")}</Text> : null}
                    </View>
                  </View>
                ))}
              </View>
            )}
          </FeedbackView>
        </>
      )}
    </Overlay>
  );
}
