/*
 * Draws the steps of an order as a vertical rail of icons and texts, or a single step as the
 * status of an item. The current step is the first with a filled status; it decides which icons
 * count as reached, how far the line is coloured and which step offers buttons. A local flag
 * switches between the short and the full list, and both components share one renderer for a
 * step's texts.
 */
import { useState } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import type { OrderActionButton } from "../OrderActionButton";
import { OrderButtons } from "../OrderButtons";
import type { TrackingStep } from "../OrderData";
import { currentStep, iconOf, shortTimeline } from "./steps";
import { styles } from "./styles";

interface Props {
  timeline: readonly TrackingStep[];
  onPress: (button: OrderActionButton) => void;
}

/** How far an order has come: in short, or every step. */
export function Timeline({ timeline, onPress }: Props) {
  const [isExpanded, setExpanded] = useState(false);
  // Stands after the hook, which React needs to run on each render, whether the timeline is empty
  // or not.
  if (timeline.length === 0) return null;
  const current = currentStep(timeline);
  const short = shortTimeline(timeline);
  const shown = isExpanded ? timeline : short;
  // Found by object identity, which works because the short list holds the same step objects as
  // the full one. For a, b, now, d, e with now as current, the short list is a, now, e and gives
  // 1, while the full list gives 2. Without a current step it is -1, so no step counts as reached.
  const reached = current ? shown.indexOf(current) : -1;
  const toggle = () => {
    AnalyticsZAT.track("tracking_toggle");
    setExpanded(!isExpanded);
  };
  const { arrowUp, arrowDown } = ThemeManager.icons;
  // With reached at 1, the line below index 0 takes the current step's colour and the one below
  // index 1 keeps its default. The toggle appears only when the short list leaves something out.
  return (
    <View style={styles.block}>
      {shown.map((step, index) => (
        <View key={step.key ?? index} style={styles.step}>
          <View style={styles.rail}>
            <Image
              source={iconOf(step.key, index <= reached)}
              accessibilityLabel={index > reached ? I18n.t("tracking_step_ahead") : undefined}
              style={styles.stepIcon}
            />
            {index < shown.length - 1 ? (
              <View
                style={[
                  styles.line,
                  index < reached && { backgroundColor: current?.status?.highStatusColor },
                ]}
              />
            ) : null}
          </View>
          <StepText step={step} isCurrent={step === current} onPress={onPress} />
        </View>
      ))}
      {timeline.length > short.length ? (
        <Button
          title={I18n.t(isExpanded ? "hide_tracking_timeline" : "show_tracking_timeline")}
          onPress={toggle}
          renderAfter={() => (
            <Image source={isExpanded ? arrowUp() : arrowDown()} style={styles.toggleIcon} />
          )}
          style={styles.toggle}
          textStyle={styles.link}
        />
      ) : null}
    </View>
  );
}

/** What became of a single item. */
export function ItemStatus({ timeline: [step] }: Pick<Props, "timeline">) {
  // Only the first step is used, and it is drawn as reached. No onPress is passed on, so StepText
  // shows no buttons here.
  if (!step) return null;
  const badge = { backgroundColor: step.status?.highStatusColor };
  return (
    <View style={[styles.block, styles.step]}>
      <View style={[styles.badge, badge]}>
        <Image source={iconOf(step.key, true)} style={styles.badgeIcon} />
      </View>
      <StepText step={step} isCurrent />
    </View>
  );
}

interface StepTextProps {
  step: TrackingStep;
  isCurrent: boolean;
  /** Of its buttons, where it shows them. */
  onPress?: Props["onPress"];
}

function StepText({ step, isCurrent, onPress }: StepTextProps) {
  const { text, subText, cancelReason, subStatusActions } = step;
  const { message, highStatusColor } = step.status ?? {};
  return (
    <View style={styles.stepTexts}>
      <Text style={isCurrent ? [styles.currentStep, { color: highStatusColor }] : undefined}>{text}</Text>
      {subText ? <Text style={styles.note}>{subText}</Text> : null}
      {message ? <Text style={styles.note}>{message}</Text> : null}
      {cancelReason ? (
        <Text style={styles.note}>
          <Text style={[styles.note, { color: highStatusColor }]}>{I18n.t("cancellation_reason")}</Text>{" "}
          {cancelReason}
        </Text>
      ) : null}
      {isCurrent && onPress ? <OrderButtons buttons={present(subStatusActions)} onPress={onPress} /> : null}
    </View>
  );
}
