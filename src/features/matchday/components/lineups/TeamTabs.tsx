import { View } from 'react-native';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { ShownTeam } from '../../rules/lineups';
import { stylize } from './lineupStyles';

type TeamTabsProps = { teams: ShownTeam[]; selected: number; setPage: (page: number) => void };

export const TeamTabs = ({ teams, selected, setPage }: TeamTabsProps) => (
  <View role="tablist" style={stylize('tabs')}>
    {teams.map(({ teamName }, page) => (
      <Touchable
        key={page}
        role="tab"
        aria-selected={page === selected}
        style={[stylize('tab'), page === selected && stylize('selectedTab')]}
        onPress={() => setPage(page)}
      >
        <Text numberOfLines={1} style={stylize('tabText')}>
          {teamName}
        </Text>
      </Touchable>
    ))}
  </View>
);
