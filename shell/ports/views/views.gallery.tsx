/*
 * Shows some of the phone's views in the gallery, each as a named state with fixed sample data.
 * The calendar needs a component of its own, because the month and the day it shows are held by
 * its caller; the other states only pass props.
 */
import { useState } from "react";
import { View } from "react-native";
import { platform } from "../../../platform";
import type { Story } from "../../../src/kit/gallery";
import { Image } from "../../../src/kit/Image";
import { ThemeManager } from "../../../src/theme/ThemeManager";

const green = "#147a47";

function Calendar() {
  const { MonthCalendar } = platform.views;
  // The month is held as its first day. `onMonthChange` counts months from 1, so 2 and 2027 become
  // "2027-02-01".
  const [month, setMonth] = useState("2027-03-01");
  const [day, setDay] = useState("2027-03-11");
  // The limits span February and March only, so each month gets one arrow: "next" in February, the
  // other one in March, turned by 180 degrees. The chosen day comes last among the marks, so
  // choosing 4 March replaces its green mark with the filled one.
  return (
    <MonthCalendar
      month={month}
      minimumDate="2027-02-10"
      maximumDate="2027-03-25"
      markedDates={{
        "2027-03-04": { color: green, borderColor: green },
        "2027-03-18": { color: green, borderColor: green },
        [day]: { color: "#fff", backgroundColor: green },
      }}
      renderArrow={(direction) =>
        (direction === "next") === month.startsWith("2027-02") ? (
          <View style={direction !== "next" && { transform: [{ rotate: "180deg" }] }}>
            <Image source={ThemeManager.icons.dailyArrowRightCalendar()} style={{ width: 18, height: 18 }} />
          </View>
        ) : null
      }
      onDayPress={setDay}
      onMonthChange={(number, year) => setMonth(`${year}-${String(number).padStart(2, "0")}-01`)}
    />
  );
}

export default {
  title: "Views of the phone",
  states: [
    { name: "MonthCalendar", render: () => <Calendar /> },
    {
      name: "ZoomableImage",
      // The view is looked up when the state is rendered, not when this module loads.
      render: () => (
        <platform.views.ZoomableImage
          source={{ uri: "https://cdn.zarn.example/banner/en/hero/big-weekend.png" }}
          accessibilityLabel="Big weekend"
          style={{ height: 220 }}
        />
      ),
    },
    {
      name: "SecuredVideo",
      render: () => (
        <platform.views.SecuredVideo
          config={{ playlist: [{ file: "https://cdn.zarn.example/video/showreel.mp4" }], pipEnabled: true }}
          style={{ aspectRatio: 16 / 9 }}
        />
      ),
    },
  ],
} satisfies Story;
