import { useEffect } from "react";
import type { DynamicLoaderScreenProps } from "../../../../src/cms/DynamicLoaderScreen";
import { HomePage } from "../../../../src/home/HomePage";
import type { ScreenComponent } from "../../../../src/navigation/screens";
import { useAppDispatch } from "../../../../src/store/AppHooks";
import { startInstantHome } from "../startInstantHome";

/** The marketplace's first tab. It comes with the cart, whose quantities every tile shows. */
export const InstantHomeScreen: ScreenComponent = (props: DynamicLoaderScreenProps) => {
  const { navigator } = props;
  const dispatch = useAppDispatch();
  useEffect(() => startInstantHome(navigator, dispatch), [navigator, dispatch]);
  return <HomePage {...props} />;
};

InstantHomeScreen.options = HomePage.options;
