/*
 * Shows the logo and both kinds of header button as gallery states.
 */
import type { Story } from "../../../kit/gallery";
import { ThemeManager } from "../../../theme/ThemeManager";
import { HeaderButton } from "../HeaderButton";
import { HeaderImageButton } from "../HeaderImageButton";
import { Logo } from "./Logo";

/**
 * Together with tab index 0, this name and link make the logo a text that can be pressed.
 */
const store = { storeCode: "stride", storeUrl: "/stride", settings: { name: "Stride" } };

export default {
  title: "Parts of the top bar",
  states: [
    { name: "Logo", render: () => <Logo /> },
    { name: "Logo of a store", render: () => <Logo storeInfo={store} screenTabIndex={0} /> },
    { name: "HeaderButton", render: () => <HeaderButton text="Need help?" /> },
    {
      name: "HeaderImageButton",
      // The function itself is passed, since the button calls it.
      render: () => (
        <HeaderImageButton image={ThemeManager.icons.optionsIcon} imageStyle={{ width: 24, height: 24 }} />
      ),
    },
  ],
} satisfies Story;
