/*
 * Draws the foil as SVG and rubs it away with a mask, in which white keeps the foil and black
 * hides it. The path text in `rubbed` is the only state: a touch appends a dot, each move appends
 * a line to it, and the next render draws the mask from the whole path. The parent hears of a new
 * touch, but not of its moves.
 */
import { memo, useId, useState } from 'react';
import { View, type GestureResponderEvent } from 'react-native';
import Svg, { G, Mask, Path, Rect } from 'react-native-svg';
import type { Size } from '@/platform/windowSize/contract';
import { stylize } from './scratchAreaStyles';

const ERASER_THICKNESS = 24;
/**
 * The stripes are half as wide as this and lie twice this apart along the top edge.
 */
const STRIPE = 14;

type ScratchCanvasProps = Size & { canErase: boolean; onErase: (isRubbed: true) => void };

/** An opaque foil that goes where the finger has been. All rubs are one path in one mask. */
export const ScratchCanvas = memo(function ScratchCanvas({
  width,
  height,
  canErase,
  onErase,
}: ScratchCanvasProps) {
  const [rubbed, setRubbed] = useState('');
  // The id keeps the masks of several canvases apart. Characters such as colons are taken out, as
  // it is used within `url(#…)`.
  const mask = `scratch${useId().replace(/\W/g, '')}`;
  const { backgroundColor, color } = stylize('cover');

  const pointOf = ({ nativeEvent }: GestureResponderEvent) =>
    `${Math.round(nativeEvent.locationX)} ${Math.round(nativeEvent.locationY)}`;
  // Appends to the latest path, so that no point is lost when several events come before a render.
  const add = (stroke: string) => setRubbed(path => path + stroke);

  return (
    <View
      testID="scratchCanvas"
      style={stylize('canvas')}
      onStartShouldSetResponder={() => canErase}
      onResponderTerminationRequest={() => false}
      onResponderGrant={event => {
        // A line without any length would leave no dot on some phones.
        add(`M${pointOf(event)}h0.1`);
        // Called again at each new touch, so the receiver has to bear repeats.
        onErase(true);
      }}
      onResponderMove={event => add(`L${pointOf(event)}`)}
    >
      <View style={stylize('untouched')} aria-hidden>
        <Svg width={width} height={height}>
          <G>
            <Mask id={mask} maskUnits="userSpaceOnUse" x={0} y={0} width={width} height={height}>
              <Rect width={width} height={height} fill="white" />
              <Path
                d={rubbed}
                fill="none"
                stroke="black"
                strokeWidth={ERASER_THICKNESS}
                strokeLinecap="round"
                strokeLinejoin="round"
              />
            </Mask>
            <G mask={`url(#${mask})`}>
              <Rect width={width} height={height} fill={backgroundColor} />
              <Rect width={width} height={height} fill={color} opacity={0.15} />
              <Path d={stripes(width, height)} stroke={color} strokeOpacity={0.06} strokeWidth={STRIPE / 2} />
            </G>
          </G>
        </Svg>
      </View>
    </View>
  );
});

/**
 * Diagonals from above the top edge down to the left. For 280 by 140 there are 420 / 28 + 1 = 16:
 * the first runs through the top left corner, the last through the bottom right one.
 */
const stripes = (width: number, height: number) =>
  Array.from(
    { length: Math.ceil((width + height) / (2 * STRIPE)) + 1 },
    (_, index) => `M${2 * STRIPE * index + STRIPE} ${-STRIPE}l${-2 * height} ${2 * height}`,
  ).join('');
