import { Image } from "../../kit/Image";
import { useAppSelector } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";

/** The logo that the server has chosen, else the built-in one. Its own size goes before the one given here. */
export function GameLogo({ width, height }: { width: number; height: number }) {
  const logo = useAppSelector(({ zur }) => zur.logo);
  const size = logo?.width && logo.height ? { width: logo.width, height: logo.height } : { width, height };
  return (
    <Image
      source={logo?.imageUrl || ThemeManager.icons.zurLogo()}
      resizeMode="contain"
      accessibilityLabel="ZUR"
      style={size}
    />
  );
}
