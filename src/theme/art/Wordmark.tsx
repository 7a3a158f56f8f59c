/*
 * Draws a brand's name as SVG text, either on a tile fitted to it or across a whole screen. Both
 * components choose the script and its font by isArabic, and take names and colours from the Brand
 * they are given.
 */
import Svg, { Rect, Text } from "react-native-svg";
import { PictureBox, type PictureProps } from "../PictureBox";

export interface Brand {
  latin: string;
  arabic: string;
  ground: string;
  ink: string;
}

/** The shop's name on a tile in its colour; that is the whole logo. */
export function Wordmark({ brand, isArabic, ...rest }: PictureProps & { brand: Brand; isArabic?: boolean }) {
  const name = isArabic ? brand.arabic : brand.latin;
  // The text is not measured, so its width is estimated from the number of characters: 6 Latin
  // ones give 22 + 75 = 97, and an empty name leaves a tile of 22. Another font or font size needs
  // other factors.
  const width = 22 + name.length * (isArabic ? 12 : 12.5);
  return (
    <PictureBox width={width * 0.9} height={30} {...rest}>
      <Svg viewBox={`0 0 ${width} 34`} width="100%" height="100%">
        <Rect width={width} height={34} rx={10} fill={brand.ground} />
        <Text
          x={width / 2}
          y={isArabic ? 23 : 24}
          textAnchor="middle"
          fontFamily={isArabic ? "Cairo" : "Proxima Nova"}
          fontWeight="800"
          fontSize={isArabic ? 20 : 23}
          letterSpacing={isArabic ? 0 : -0.4}
          fill={brand.ink}
        >
          {name}
        </Text>
      </Svg>
    </PictureBox>
  );
}

/** The first thing that is seen: the marketplace's colour, and its name in the middle. */
export function Splash({
  brand,
  isArabic,
  note,
  ...rest
}: PictureProps & { brand: Brand; isArabic?: boolean; note?: string }) {
  // slice fills a box of any shape and cuts what stands over equally at both ends, so the name
  // near the middle stays in view.
  return (
    <PictureBox width={375} height={812} {...rest}>
      <Svg viewBox="0 0 375 812" width="100%" height="100%" preserveAspectRatio="xMidYMid slice">
        <Rect x={-400} y={-400} width={1200} height={1700} fill={brand.ground} />
        <Text
          x={187.5}
          y={410}
          textAnchor="middle"
          fontFamily={isArabic ? "Cairo" : "Proxima Nova"}
          fontWeight="800"
          fontSize={64}
          letterSpacing={isArabic ? 0 : -1}
          fill={brand.ink}
        >
          {isArabic ? brand.arabic : brand.latin}
        </Text>
        {note ? (
          <Text
            x={187.5}
            y={760}
            textAnchor="middle"
            fontFamily={isArabic ? "Cairo" : "Proxima Nova"}
            fontWeight="600"
            fontSize={16}
            fill={brand.ink}
          >
            {note}
          </Text>
        ) : null}
      </Svg>
    </PictureBox>
  );
}
