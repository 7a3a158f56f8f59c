/*
 * Draws the photo with the crop box over it and turns finger movements into wished boxes. It keeps
 * no box of its own: each move goes to onChange, and the box that comes back as a prop is what is
 * drawn. The touch handlers are made once and read the current props through a ref.
 */
import { useMemo } from "react";
import { PanResponder, View } from "react-native";
import { Image } from "../../kit/Image";
import { fill } from "../../theme/fill";
import { useLatest } from "../../utils/useLatest";
import { type CropBox, drag, type Grip, type Size } from "./cropBox";
import { HANDLE, styles } from "./styles";

interface Props {
  uri: string;
  /**
   * The size that the box's insets are measured against.
   */
  shown: Size;
  box: CropBox;
  /** Gets what the finger asks for, which may be more than can be had. */
  onChange: (wished: CropBox) => void;
}

/**
 * Each name serves as the grip for drag and is taken apart below to place its handle. Handles find
 * their touch handlers by index in this list.
 */
const corners = ["topLeft", "topRight", "bottomLeft", "bottomRight"] as const;

/** A picture with a box that can be moved by its middle and resized by its corners. */
export function CropArea({ uri, shown, box, onChange }: Props) {
  const { topLeft, bottomRight } = box;
  // Insets count from the picture's own edges, so they serve as the four position styles
  // unchanged.
  const frame = { left: topLeft.x, top: topLeft.y, right: bottomRight.x, bottom: bottomRight.y };
  const latest = useLatest({ box, onChange });
  // Made once, so that a render in the middle of a drag doesn't replace the responder that is
  // following the finger.
  const grips = useMemo(() => {
    const responderOf = (grip: Grip) => {
      let start = latest.current.box;
      return PanResponder.create({
        onStartShouldSetPanResponder: () => true,
        // Refuses to hand the gesture over to another view while a drag is going on.
        onPanResponderTerminationRequest: () => false,
        onPanResponderGrant: () => {
          // dx and dy count from the start of the gesture, so they must be added to the box as it
          // was then. From 50, moves of 10 and then 20 give 60 and 70; added to the current box
          // they would give 80.
          start = latest.current.box;
        },
        onPanResponderMove: (_event, { dx, dy }) => latest.current.onChange(drag(start, grip, dx, dy)),
      }).panHandlers;
    };
    return { middle: responderOf("middle"), corners: corners.map(responderOf) };
  }, []);

  return (
    <View style={shown}>
      <Image source={uri} resizeMode="contain" style={fill} />
      <View style={[styles.band, { left: 0, top: 0, right: 0, height: frame.top }]} />
      <View style={[styles.band, { left: 0, bottom: 0, right: 0, height: frame.bottom }]} />
      <View style={[styles.band, { left: 0, top: frame.top, bottom: frame.bottom, width: frame.left }]} />
      <View style={[styles.band, { right: 0, top: frame.top, bottom: frame.bottom, width: frame.right }]} />
      <View style={[styles.box, frame]}>
        {[1, 2].map((third) => (
          <View
            key={third}
            style={[styles.line, { left: 0, right: 0, height: 1, top: `${(100 * third) / 3}%` }]}
          />
        ))}
        {[1, 2].map((third) => (
          <View
            key={third}
            style={[styles.line, { top: 0, bottom: 0, width: 1, left: `${(100 * third) / 3}%` }]}
          />
        ))}
        <View {...grips.middle} style={styles.middle} />
        {corners.map((corner, index) => {
          // "topLeft" becomes top 0 and left 0. Both strokes share that place and so form an
          // angle.
          const place = {
            [corner.startsWith("top") ? "top" : "bottom"]: 0,
            [corner.endsWith("Left") ? "left" : "right"]: 0,
          };
          return (
            <View key={corner} {...grips.corners[index]} style={[styles.handle, place]}>
              <View style={[styles.stroke, place, { width: HANDLE, height: 10 }]} />
              <View style={[styles.stroke, place, { width: 10, height: HANDLE }]} />
            </View>
          );
        })}
      </View>
    </View>
  );
}
