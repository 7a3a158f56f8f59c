import { Image } from "../../kit/Image";
import { useAppSelector } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import { amountOf } from "../../utils/amountOf";

/** The logo that the server has chosen, else the built-in one. Its own size goes before the one given here. */
export function GameLogo({ width, height }: { width: number; height: number }) {
  const logo = useAppSelector(({ zur }) => zur.logo);
  const own = { width: amountOf(logo?.width), height: amountOf(logo?.height) };
  const size = own.width && own.height ? own : { width, height };
  return (
    <Image
      source={logo?.imageUrl || ThemeManager.icons.zurLogo()}
      resizeMode="contain"
      accessibilityLabel="ZUR"
      style={size}
    />
  );
}
