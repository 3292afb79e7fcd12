import { useEffect, useState, type ReactElement, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { windowSize } from '@/platform/windowSize/windowSize';
import { baseStyles } from '@/theme/baseStyles';
import { nativeDriver } from '../animationDriver';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

/** The whole row is pressed, only its action icon, or both apart. */
const actionTypes = { WIDE: 'WIDE', NARROW: 'NARROW', DOUBLED: 'DOUBLED' } as const;

export type AnimatedListItemProps = {
  actionType: keyof typeof actionTypes;
  /** The row's press where it is wide, else the action icon's. */
  onPress: () => void;
  /** The press of the left part of a doubled row. */
  onDataPress?: () => void;
  style?: StyleProp<ViewStyle>;
  faceIcon?: ReactNode;
  actionIcon?: ReactNode;
  /** What screen readers call the action icon where it is pressed on its own. */
  actionLabel?: string;
  /** Of a wide row that stands among several to choose from. */
  isChosen?: boolean;
  titleText?: string | ReactElement;
  contentText?: string;
  additionText?: string;
  titleStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<TextStyle>;
  /** How long the row waits before it slides in, in milliseconds. */
  animationDelay?: number;
};

/** A list row that slides in from the left. With growing delays the rows arrive in turn. */
export function AnimatedListItem({ animationDelay = 200, ...row }: AnimatedListItemProps) {
  const [offset] = useState(() => new Animated.Value(-windowSize.get().width));

  useEffect(() => {
    const slide = Animated.timing(offset, {
      toValue: 0,
      duration: 200,
      delay: animationDelay,
      ...nativeDriver,
    });
    slide.start();
    return () => slide.stop();
    // Once for each row, whatever its delay becomes.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return <Animated.View style={{ transform: [{ translateX: offset }] }}>{layoutOf(row)}</Animated.View>;
}

AnimatedListItem.actionTypes = actionTypes;

function layoutOf(row: Omit<AnimatedListItemProps, 'animationDelay'>) {
  const { actionType, onPress, onDataPress, style, actionIcon, actionLabel, isChosen } = row;
  const info = (
    <View style={styles.info}>
      {row.faceIcon}
      <Texts {...row} />
    </View>
  );
  const action = (
    <Touchable aria-label={actionLabel} onPress={onPress}>
      {actionIcon}
    </Touchable>
  );
  switch (actionType) {
    case 'WIDE':
      return (
        <Touchable
          role={isChosen === undefined ? 'button' : 'radio'}
          aria-checked={isChosen}
          style={[styles.row, style]}
          onPress={onPress}
        >
          {info}
          {actionIcon}
        </Touchable>
      );
    case 'NARROW':
      return (
        <View style={[styles.row, style]}>
          {info}
          {action}
        </View>
      );
    case 'DOUBLED':
      return (
        <View style={[styles.row, style]}>
          <Touchable style={styles.fullSize} onPress={onDataPress}>
            {info}
          </Touchable>
          {action}
        </View>
      );
    default:
      return null;
  }
}

function Texts(
  row: Pick<
    AnimatedListItemProps,
    'titleText' | 'titleStyle' | 'contentStyle' | 'contentText' | 'additionText'
  >,
) {
  const { titleText, contentText, additionText } = row;
  const contentStyle = [baseStyles().textListItemText, row.contentStyle];
  return (
    <View style={styles.fullSize}>
      {typeof titleText === 'string' && titleText ? (
        <Text style={[baseStyles().textListItemTitle, row.titleStyle]}>{titleText}</Text>
      ) : (
        titleText
      )}
      {!!contentText && <Text style={contentStyle}>{contentText}</Text>}
      {!!additionText && <Text style={contentStyle}>{additionText}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  fullSize: { flex: 1 },
  row: { paddingVertical: 5, flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  info: { flex: 1, flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
});
