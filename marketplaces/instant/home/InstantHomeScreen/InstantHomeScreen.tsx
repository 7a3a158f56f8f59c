import { useEffect } from "react";
import type { DynamicLoaderScreenProps } from "../../../../src/cms/DynamicLoaderScreen";
import { HomePage } from "../../../../src/home/HomePage";
import type { ScreenComponent } from "../../../../src/navigation/screens";
import { useAppDispatch } from "../../../../src/store/AppHooks";
import { InstantCartActions } from "../../cart/InstantCartActions";
import { InstantConfigActions } from "../../config/InstantConfigActions";

/** The marketplace's first tab. It comes with the cart, whose quantities every tile shows. */
export const InstantHomeScreen: ScreenComponent = (props: DynamicLoaderScreenProps) => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(InstantCartActions.getCartData({}));
    dispatch(InstantConfigActions.getInstantConfig());
  }, [dispatch]);
  return <HomePage {...props} />;
};

InstantHomeScreen.options = HomePage.options;
