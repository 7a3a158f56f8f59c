/*
 * Collects the loaders and page skeletons in one wide gallery story, so their shapes can be
 * compared. None of the states holds data or reacts to presses; they differ in the component and
 * the few props it gets.
 */
import { View } from "react-native";
import { ContainerLoadingPlaceholder } from "../ContainerLoadingPlaceholder";
import { ExperienceSwitcherSkeletonLoader } from "../ExperienceSwitcherSkeletonLoader";
import type { Story } from "../gallery";
import { HomeScreenSkeletonLoader } from "../HomeScreenSkeletonLoader";
import { ProgressLoader } from "../ProgressLoader";
import { SplashScreenSkeletonLoader } from "../SplashScreenSkeletonLoader";

export default {
  title: "Loaders and skeletons",
  isWide: true,
  states: [
    {
      name: "ProgressLoader",
      // A fixed height of 120 gives the loader a bounded area.
      render: () => (
        <View style={{ height: 120 }}>
          <ProgressLoader />
        </View>
      ),
    },
    { name: "Home", render: () => <HomeScreenSkeletonLoader /> },
    {
      name: "Switcher, United Arab Emirates",
      // The same skeleton is shown for two country codes, AE here and SA next.
      render: () => <ExperienceSwitcherSkeletonLoader countryCode="AE" />,
    },
    { name: "Switcher, Saudi Arabia", render: () => <ExperienceSwitcherSkeletonLoader countryCode="SA" /> },
    { name: "First page", render: () => <SplashScreenSkeletonLoader /> },
    {
      name: "Placeholder",
      // Size and outer margin come from the caller, here 280 by 60.
      render: () => <ContainerLoadingPlaceholder width={280} height={60} styles={{ marginHorizontal: 16 }} />,
    },
  ],
} satisfies Story;
