/*
 * Draws a named icon as vector shapes: a path, a path in white on a coloured disc, or a brand's
 * name on a card. A render uses what is known of the drawing at that moment; if it is not loaded,
 * an effect fetches it and a counter forces another render. The style's tint recolours a plain
 * path, but neither a disc nor a card.
 */
import { useEffect, useReducer } from "react";
import { I18nManager, StyleSheet } from "react-native";
import Svg, { Circle, Path, Rect, Text } from "react-native-svg";
import { drawingOf, isDrawingLoaded, loadDrawing } from "./drawings";
import { PictureBox, type PictureProps } from "./PictureBox";

/**
 * The size shrinks with the label's length up to a limit of 11. On a width of 38, four letters
 * reach the limit and eight get about 6.7.
 */
const letterIn = (width: number, label: string) => Math.min(11, (1.42 * width) / label.length);

/** What would be too small to read in one line stands in two. */
function linesOf(label: string, width: number): { lines: string[]; size: number } {
  const size = letterIn(width, label);
  const words = label.split(" ");
  // Only a label of exactly two words is split; a long single word or three words stay on one
  // line, however small.
  if (size >= 8 || words.length !== 2) return { lines: [label], size };
  // The longer word sets the size for both lines, and 9.5 is also the distance between them, so
  // larger letters would run into each other.
  return { lines: words, size: Math.min(9.5, ...words.map((word) => letterIn(width, word))) };
}

/** A payment brand is its name on a card: nobody's trademark is drawn. */
const Plate = ({ label, color, width }: { label: string; color: string; width: number }) => {
  const { lines, size } = linesOf(label, width);
  return (
    <Svg
      viewBox={`0 0 ${width} 24`}
      preserveAspectRatio={width > 38 ? `x${I18nManager.isRTL ? "Max" : "Min"}YMid` : undefined}
      width="100%"
      height="100%"
    >
      <Rect x={0.5} y={0.5} width={width - 1} height={23} rx={4} fill="#FFFFFF" stroke="#D9DCE4" />
      {lines.map((line, index) => (
        <Text
          key={line}
          x={width / 2}
          y={lines.length > 1 ? 10.5 + 9.5 * index : 15.5}
          textAnchor="middle"
          fontFamily="Proxima Nova"
          fontWeight="800"
          fontSize={size}
          fill={color}
        >
          {line}
        </Text>
      ))}
    </Svg>
  );
};

/** One icon of the table. Its drawing is downloaded with its family's when it is first shown. */
export function Picture({ name, ...rest }: PictureProps & { name: string }) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  // Asked anew at each render instead of being kept in state, so a drawing that another icon has
  // fetched is used at once.
  const isLoaded = isDrawingLoaded(name);
  useEffect(() => {
    if (isLoaded) return;
    let isWanted = true;
    loadDrawing(name).then(
      () => isWanted && redraw(),
      () => undefined,
    );
    // Runs on unmounting and before the effect runs for another name, so a late download no longer
    // redraws for an icon that is gone. A failed one is swallowed and tried again only when the
    // effect next runs.
    return () => {
      isWanted = false;
    };
  }, [name, isLoaded]);

  const { path, label, color, isOnDisc, isDirectional } = drawingOf(name);
  const { tintColor: tint, width, height } = StyleSheet.flatten(rest.style) ?? {};
  // A long name has room where its place is wide.
  const room = (24 * Number(width)) / Number(height) || 0;
  // In units of a card 24 high. Ten letters in a place of 120 by 24 get 84; in a square place, or
  // one without numeric lengths, the card stays at 38.
  const plateWidth = Math.max(38, Math.min(room, 7 * label.length + 14));
  return (
    <PictureBox {...rest} isMirrored={isDirectional && I18nManager.isRTL}>
      {label ? <Plate label={label} color={color} width={plateWidth} /> : null}
      {path ? (
        <Svg viewBox="0 0 256 256" width="100%" height="100%">
          {isOnDisc ? <Circle cx={128} cy={128} r={128} fill={color} /> : null}
          <Path
            d={path}
            fill={isOnDisc ? "#FFFFFF" : typeof tint === "string" ? tint : color}
            transform={isOnDisc ? "translate(44.8 44.8) scale(0.65)" : undefined}
          />
        </Svg>
      ) : null}
    </PictureBox>
  );
}
