/*
 * Small SVG drawings, collected by name in drawings. Each component sets its own size and spreads
 * the caller's props after it, so a given width or height wins while the viewBox keeps the
 * proportions; the two word tags leave height out. Utensils, Strip and ShimmerTag each serve two
 * entries, which differ by colour, direction or word.
 */
import { useId } from "react";
import Svg, {
  Circle,
  Defs,
  Ellipse,
  G,
  LinearGradient,
  Path,
  Rect,
  Stop,
  type SvgProps,
  Text,
} from "react-native-svg";

/**
 * For stroked paths: without fill none, SVG would fill the open lines with black.
 */
const round = { strokeLinecap: "round", strokeLinejoin: "round", fill: "none" } as const;

const PinkArrow = (props: SvgProps) => (
  <Svg width={6} height={7} viewBox="0 0 6 7" {...props}>
    <Path d="M.8 1.2C.8.5 1.5.1 2.1.4l3.2 2.2c.6.4.6 1.3 0 1.7L2.1 6.6C1.5 6.9.8 6.5.8 5.8Z" fill="#FB4689" />
  </Svg>
);

const PinkArrowDown = (props: SvgProps) => (
  <Svg width={21} height={20} viewBox="0 0 21 20" {...props}>
    <Circle cx={10.5} cy={10} r={10} fill="#FFF2F7" />
    <Path d="m6.5 8.3 4 4 4-4" stroke="#E75588" strokeWidth={1.8} {...round} />
  </Svg>
);

/**
 * Each tooth is 16 wide and starts at y 6, where the one before ended: the first is Q8 -4 16 6 and
 * rises to y 1. The 25 of them reach x 400, just past the width of 393.
 */
const teeth = Array.from({ length: 25 }, (_, index) => `Q${index * 16 + 8} -4 ${index * 16 + 16} 6`).join("");

/** The two strips are the same shape, the upper one upside down. */
function Strip({ isHeader, ...props }: SvgProps & { isHeader?: boolean }) {
  const id = useId();
  // For the header the matrix turns y into 16 - y, so the teeth point down. The gradient turns
  // with the path, while the plain ground stays as it is.
  return (
    <Svg width={393} height={16} viewBox="0 0 393 16" {...props}>
      <Defs>
        <LinearGradient id={id} x1="0" y1="1" x2="0" y2="0">
          <Stop offset="0" stopColor="#F1EFFC" />
          <Stop offset="1" stopColor="#DDDAEE" />
        </LinearGradient>
      </Defs>
      <Rect width={393} height={16} fill="#F8F6FF" />
      <G transform={isHeader ? "matrix(1 0 0 -1 0 16)" : undefined}>
        <Path d={`M0 16V6${teeth}V16Z`} fill={`url(#${id})`} />
      </G>
    </Svg>
  );
}

/**
 * Drawn on a grid of 30 by 30 and without an Svg of its own, so that each user can place and scale
 * it.
 */
const Utensils = ({ body }: { body: string }) => (
  <G>
    <Rect x={5} y={6} width={20} height={19} rx={3} fill={body} />
    <Path d="M5 11V9a3 3 0 0 1 3-3h14a3 3 0 0 1 3 3v2Z" fill="#FF5876" />
    <Path d="M10 4.5V7M20 4.5V7" stroke="#626362" strokeWidth={1.4} {...round} />
    <Path
      d="M12 13.5v2.2a1.3 1.3 0 0 0 2.6 0v-2.2M13.3 13.5V22M17.5 22v-8.5c1.6 1 1.9 3.6 0 5"
      stroke="#626362"
      strokeWidth={1.1}
      {...round}
    />
  </G>
);

const CalendarUtensils = (props: SvgProps) => (
  <Svg width={29} height={29} viewBox="0 0 30 30" {...props}>
    <Utensils body="#E7EAF2" />
  </Svg>
);

/**
 * The factor 1.4 and the shift of 10.5 bring the middle of the grid, 15, to 31.5, which is the
 * disc's middle across.
 */
const CalendarUtensilsWhite = (props: SvgProps) => (
  <Svg width={63} height={64} viewBox="0 0 63 64" {...props}>
    <Circle cx={31.5} cy={32} r={31.5} fill="#E5E8F2" />
    <G transform="matrix(1.4 0 0 1.4 10.5 10.5)">
      <Utensils body="#FFFFFF" />
    </G>
  </Svg>
);

/**
 * Half of the edge of 0.607 lies outside the rectangle, so the inset of 0.3 makes room for it. The
 * radius of 9.7 is half the height, which gives a pill.
 */
const ArrowBoxRight = (props: SvgProps) => (
  <Svg width={28} height={20} viewBox="0 0 28 20" {...props}>
    <Rect
      x={0.3}
      y={0.3}
      width={27.4}
      height={19.4}
      rx={9.7}
      fill="#FA5090"
      stroke="#EFEFEF"
      strokeWidth={0.607}
    />
    <Path d="M9.5 10h9M15 6.4l3.6 3.6-3.6 3.6" stroke="#FFFFFF" strokeWidth={1.307} {...round} />
  </Svg>
);

/**
 * evenodd leaves the tick open in the green disc, and the white ellipse below shows through. The
 * ellipse is smaller than the disc, so no white appears at the rim.
 */
const CheckGreenCircle = (props: SvgProps) => (
  <Svg width={28} height={28} viewBox="0 0 28 28" {...props}>
    <Ellipse cx={14} cy={14} rx={8} ry={7} fill="#FFFFFF" />
    <Path
      fillRule="evenodd"
      d="M14 1a13 13 0 1 0 0 26 13 13 0 0 0 0-26Zm6.6 9.9-7.4 7.8a1.3 1.3 0 0 1-1.9 0l-3.9-4a1.3 1.3 0 0 1 1.9-1.8l2.9 3 6.5-6.8a1.3 1.3 0 0 1 1.9 1.8Z"
      fill="#2BAF31"
    />
  </Svg>
);

const CheckGreenCircleSmall = (props: SvgProps) => (
  <Svg width={14} height={14} viewBox="0 0 14 14" {...props}>
    <Circle cx={7} cy={7} r={7} fill="#78BE21" />
    <Path d="m4 7.2 2.1 2.1L10.1 5" stroke="#FFFFFF" strokeWidth={1.4} {...round} />
  </Svg>
);

/**
 * height has to be a number here, since the viewBox and the baseline are computed from it;
 * SvgProps would also allow text.
 */
interface TagProps extends Omit<SvgProps, "height"> {
  height: number;
  word: string;
  family: string;
}

/**
 * The word stands 4.6 above the lower edge, at 12.4 for a height of 17. The shimmer is a still
 * gradient from corner to corner, lightest near the middle.
 */
function ShimmerTag({ height, word, family, ...props }: TagProps) {
  const id = useId();
  return (
    <Svg width={42} height={height} viewBox={`0 0 42 ${height}`} {...props}>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="#FB4689" />
          <Stop offset="0.521" stopColor="#FF8CB7" />
          <Stop offset="1" stopColor="#FB4689" />
        </LinearGradient>
      </Defs>
      <Rect width={42} height={height} rx={6} fill={`url(#${id})`} />
      <Text
        x={21}
        y={height - 4.6}
        textAnchor="middle"
        fontFamily={family}
        fontSize={11}
        fontWeight="800"
        fill="#FFFFFF"
      >
        {word}
      </Text>
    </Svg>
  );
}

/**
 * The mark is a hole in the disc, made by evenodd, and takes the colour of what lies behind.
 */
const GrayExclamation = (props: SvgProps) => (
  <Svg width={13} height={14} viewBox="0 0 13 14" {...props}>
    <Path
      fillRule="evenodd"
      d="M6.5.5a6.5 6.5 0 1 0 0 13 6.5 6.5 0 0 0 0-13ZM5.8 3.7h1.4v4.2H5.8Zm0 5.3h1.4v1.4H5.8Z"
      fill="#474C56"
    />
  </Svg>
);

/**
 * The calendar's outline stops at 10, 19 and at 19, 10, which leaves the corner open for the clock
 * around 16, 16.
 */
const CalendarGrayOutline = (props: SvgProps) => (
  <Svg width={22} height={22} viewBox="0 0 22 22" {...props}>
    <Path
      d="M10 19H5a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v4M3 8.5h16M7 2.5v3M15 2.5v3"
      stroke="#838B9E"
      strokeWidth={1.5}
      {...round}
    />
    <Circle cx={16} cy={16} r={4.3} stroke="#838B9E" strokeWidth={1.5} fill="none" />
    <Path d="M16 13.8V16l1.5 1" stroke="#838B9E" strokeWidth={1.3} {...round} />
  </Svg>
);

/**
 * Ten bumps around 8, 8: the distance of 5.6 and their radius of 2.2 reach 7.8, just inside the
 * box of 16 by 16.
 */
const scallops = Array.from({ length: 10 }, (_, index) => {
  const angle = (index / 10) * 2 * Math.PI;
  return [8 + Math.cos(angle) * 5.6, 8 + Math.sin(angle) * 5.6] as const;
});

const RewardUnlocked = (props: SvgProps) => (
  <Svg width={16} height={16} viewBox="0 0 16 16" {...props}>
    <Circle cx={8} cy={8} r={6} fill="#FFFFFF" />
    {scallops.map(([x, y]) => (
      <Circle key={`${x} ${y}`} cx={x} cy={y} r={2.2} fill="#FFFFFF" />
    ))}
  </Svg>
);

const RewardLocked = (props: SvgProps) => (
  <Svg width={10} height={12} viewBox="0 0 10 12" {...props}>
    <Path
      fillRule="evenodd"
      d="M2 5V3.5a3 3 0 0 1 6 0V5a1.4 1.4 0 0 1 1.4 1.4v4A1.4 1.4 0 0 1 8 11.8H2A1.4 1.4 0 0 1 .6 10.4v-4A1.4 1.4 0 0 1 2 5Zm1.3 0h3.4V3.5a1.7 1.7 0 0 0-3.4 0ZM5 7.1a.9.9 0 0 0-.5 1.7v1.1h1V8.8A.9.9 0 0 0 5 7.1Z"
      fill="#F1F3FC"
    />
  </Svg>
);

/**
 * The light band follows the slanted sides of the bag: 2.5 outwards over a height of 26 makes
 * about 0.5 over its 5.
 */
const PickupBag = (props: SvgProps) => (
  <Svg width={61} height={60} viewBox="0 0 61 60" {...props}>
    <Circle cx={30.5} cy={30} r={30} fill="#FFF3EC" />
    <Path d="m30.5 9-4 4.5M30.5 9l4 4.5M30.5 9v8.5" stroke="#D66A2E" strokeWidth={2} {...round} />
    <Path d="M18 22h25l2.5 26a3 3 0 0 1-3 3H18.5a3 3 0 0 1-3-3Z" fill="#ED7F42" />
    <Path d="M18 22h25l.5 5h-26Z" fill="#FFC19E" />
    <Path
      d="M26 32v4a2 2 0 0 0 4 0v-4M28 32v13M34 45V32c2.8 1.5 3.2 6 0 8"
      stroke="#FFFFFF"
      strokeWidth={1.6}
      {...round}
    />
    <Path d="M9 26h3M8 32h4M49 26h3M49 32h4" stroke="#FFB084" strokeWidth={1.6} {...round} />
  </Svg>
);

/**
 * The sheet behind is drawn just where it shows, as the one in front has no fill to hide it.
 */
const CopyBlue = (props: SvgProps) => (
  <Svg width={14} height={16} viewBox="0 0 14 16" {...props}>
    <Rect x={0.8} y={3.8} width={8.9} height={11.4} rx={1.6} stroke="#3866DF" strokeWidth={1.3} fill="none" />
    <Path
      d="M4.3 1.5c.3-.4.7-.7 1.3-.7h6a1.6 1.6 0 0 1 1.6 1.6v8.2c0 .7-.4 1.3-1 1.5"
      stroke="#3866DF"
      strokeWidth={1.3}
      {...round}
    />
  </Svg>
);

export const drawings = {
  foodPinkArrow: PinkArrow,
  foodPinkArrowDown: PinkArrowDown,
  foodDealCategoryHeader: (props: SvgProps) => <Strip {...props} isHeader />,
  foodDealCategoryFooter: Strip,
  foodCalendarUtensils: CalendarUtensils,
  foodCalendarUtensilsWhite: CalendarUtensilsWhite,
  foodArrowBoxRight: ArrowBoxRight,
  foodCheckGreenCircle: CheckGreenCircle,
  foodCheckGreenCircleSmall: CheckGreenCircleSmall,
  // A height from the caller is dropped, as it would replace the 17 from which the viewBox and the
  // baseline follow. A width still goes through.
  foodNewShimmerTag: ({ height: _, ...props }: SvgProps) => (
    <ShimmerTag height={17} word="NEW!" family="Proxima Nova" {...props} />
  ),
  foodNewShimmerTagArabic: ({ height: _, ...props }: SvgProps) => (
    <ShimmerTag height={16} word="جديد" family="Cairo" {...props} />
  ),
  foodGrayExclamation: GrayExclamation,
  foodCalendarGrayOutline: CalendarGrayOutline,
  foodRewardUnlocked: RewardUnlocked,
  foodRewardLocked: RewardLocked,
  foodPickupBag: PickupBag,
  orderCopyBlueBtn: CopyBlue,
};
