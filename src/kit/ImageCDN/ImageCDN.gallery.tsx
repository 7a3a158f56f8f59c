/*
 * Shows Image with icons and pictures of the theme, and ImageCDN with a picture fetched by its
 * key.
 */
import { ThemeManager } from "../../theme/ThemeManager";
import type { Story } from "../gallery";
import { Image } from "../Image";
import { ImageCDN } from "./ImageCDN";

const { icons, images } = ThemeManager;
const icon = { width: 32, height: 32 };
const photo = { width: 120, height: 138, borderRadius: 12 };

export default {
  title: "Pictures",
  states: [
    { name: "Icon", render: () => <Image source={icons.shareBlack()} style={icon} /> },
    {
      name: "Icon in another colour",
      // Image puts this style after the icon's own, so the tint wins over a colour set there.
      render: () => (
        <Image
          source={icons.favouriteActive()}
          style={[icon, { tintColor: ThemeManager.colors.redColor() }]}
        />
      ),
    },
    { name: "Picture of the theme", render: () => <Image source={images.giftYellow()} style={photo} /> },
    {
      name: "Picture of the shop, by its key",
      // The key alone is enough, as ImageCDN builds the address from it with the type "default".
      render: () => <ImageCDN imageKey="Z00512V_1" style={photo} />,
    },
  ],
} satisfies Story;
