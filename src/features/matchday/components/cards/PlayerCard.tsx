import { memo, useState } from 'react';
import { Image, View } from 'react-native';
import type { LineupPlayer } from '@/api/records';
import { useAppSelector } from '@/core/state/hooks';
import { selectMiniOrderStatusOpened } from '@/features/orders/state/orderSelectors';
import { iconsOf } from '@/theme/iconsOf';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/Touchable';
import { stylize, stylizeConst } from '../goalStyles';
import { PlayerCardInfo } from './PlayerCardInfo';

type PlayerCardProps = { player: LineupPlayer; onPress?: ((player: LineupPlayer) => void) | null };

export const PlayerCard = memo(function PlayerCard({ player, onPress }: PlayerCardProps) {
  const barOpen = useAppSelector(selectMiniOrderStatusOpened);
  const [sizes, setSizes] = useState<{ card?: number; info?: number; picture?: number }>({});

  const measure = (part: 'card' | 'info', height: number) =>
    setSizes(known => {
      if (known.picture !== undefined) return known;
      const card = part === 'card' ? height : known.card;
      const info = part === 'info' ? height : known.info;
      // The picture is measured once, and has to fill the card also when the order's bar has gone.
      const bar = barOpen ? (stylizeConst<number>('HEIGHT_NAV_BAR') ?? 0) + 7 : 0;
      return { card, info, picture: card && info ? card - info + bar : undefined };
    });

  const height = sizes.picture;
  return (
    <Touchable
      role={onPress ? 'button' : 'group'}
      activeOpacity={stylizeConst('PLAYER_CARD_ACTIVE_OPACITY_TOUCH')}
      style={stylize('card')}
      onPress={() => onPress?.(player)}
      onLayout={({ nativeEvent }) => measure('card', nativeEvent.layout.height)}
    >
      {height !== undefined &&
        (player.imageUrl ? (
          <Image source={{ uri: player.imageUrl }} resizeMethod="resize" style={{ height }} />
        ) : (
          <View style={[stylize('portrait'), { height }]}>
            <Icon {...iconsOf(stylizeConst)('DEFAULT_PLAYER_IMAGE')} />
          </View>
        ))}
      <PlayerCardInfo player={player} onHeight={info => measure('info', info)} />
    </Touchable>
  );
});
