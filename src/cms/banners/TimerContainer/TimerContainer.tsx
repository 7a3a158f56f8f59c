/*
 * Puts a countdown on a rounded badge with a picture or a colour behind it. The values come from
 * the server, so defaults and limits are applied here before they go to the kit's timer, which
 * gets the end and the callback. Callers first ask `isSet` whether there is a countdown to draw.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { getTimerPosition, type TimerPosition } from "../../../kit/getTimerPosition";
import { Image } from "../../../kit/Image";
import { TimerDefault } from "../../../kit/Timer";
import { fill } from "../../../theme/fill";
import { StyleSheet } from "../../../theme/StyleSheet";

/** A countdown, as the server wants it to look. */
export interface CmsTimer {
  /** ISO 8601, such as "2031-05-04T18:00:00.000Z". */
  expiry?: string;
  imageUrl?: string;
  bgColor?: string;
  fontColor?: string;
  fontSize?: number | string;
  position?: TimerPosition;
  disableDays?: boolean;
  displayUnitsBottom?: boolean;
  showLabels?: boolean;
  appendText?: string;
}

/** Servers send an empty record, or an empty list, where there is no countdown. */
export const isSet = (timer: CmsTimer | undefined): timer is CmsTimer => Object.keys(timer ?? {}).length > 0;

/**
 * Without `style` the badge lies absolutely over its parent, at the place that `getTimerPosition`
 * gives. Any `style` replaces both parts of that, so the badge then takes its place in the
 * parent's layout.
 */
export interface TimerContainerProps {
  timer: CmsTimer;
  onExpire?: () => void;
  /** In place of the timer's own position over its parent. */
  style?: StyleProp<ViewStyle>;
  /**
   * Comes after the standard padding, so it can override it.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * A wished font size must be larger than this to count.
 */
const SMALLEST = 8;

/** A countdown on a ground of its own. */
export function TimerContainer({ timer, onExpire, style, containerStyle }: TimerContainerProps) {
  // The colour is used only where there is no picture.
  const { expiry, imageUrl, bgColor = "transparent", position } = timer;
  const { disableDays, displayUnitsBottom, showLabels = true, appendText } = timer;
  // An empty text falls back to white too, which a default in the destructuring wouldn't do.
  const fontColor = timer.fontColor || "white";
  // "20" becomes 20 and is kept; 8 isn't above the limit and gives 12. A missing or unreadable
  // size is NaN, which fails the comparison and gives 12 as well.
  const wish = Number(timer.fontSize);
  const look = { color: fontColor, fontSize: wish > SMALLEST ? wish : 12 };
  return (
    <View style={style ?? [styles.over, getTimerPosition(position)]}>
      <View style={[styles.badge, imageUrl ? null : { backgroundColor: bgColor }]}>
        {imageUrl ? <Image source={imageUrl} style={styles.ground} /> : null}
        <View style={[styles.room, containerStyle]}>
          <TimerDefault
            expiry={expiry}
            onExpire={onExpire}
            disableDays={disableDays}
            displayUnitsBottom={displayUnitsBottom}
            digitsOnly={!showLabels}
            appendText={appendText}
            textStyle={{ color: fontColor }}
            digitsStyle={look}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  over: { position: "absolute", alignItems: "center", justifyContent: "center" },
  badge: { borderRadius: 8, overflow: "hidden" },
  ground: fill,
  room: { paddingVertical: 10, paddingHorizontal: 20 },
});
