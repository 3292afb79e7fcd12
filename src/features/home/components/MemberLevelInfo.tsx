import { Image, View } from 'react-native';
import type { MembershipRecord, UserProfile } from '@/api/records';
import { textOf, texts } from '@/core/texts/texts';
import { localImageUrls } from '@/features/membership/components/memberCardPictures';
import { endDateText } from '@/features/membership/rules/endDate';
import { iconsOf } from '@/theme/iconsOf';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { stylize, stylizeConst } from './frontPageStyles';

type MemberLevelInfoProps = {
  profile: Partial<UserProfile>;
  verifyUser: () => void;
  openMemberCard: () => void;
};

/** Greets a member by name and level; invites everybody else to become one. */
export function MemberLevelInfo({ profile, verifyUser, openMemberCard }: MemberLevelInfoProps) {
  const { membership } = profile;
  const level = membership && textOf(`memberLevel_${membership.memberLevel}`);

  if (!level) {
    return (
      <Touchable style={stylize('verifyLink')} onPress={verifyUser}>
        <Text style={stylize('verifyLinkText')}>{texts.memberLevel_none}</Text>
        <LinkIcon name="VERIFY_LINK" style={stylize('verifyLinkIcon')} />
      </Touchable>
    );
  }
  return (
    <View style={stylize('member')}>
      <View style={stylize('memberData')}>
        <Text role="heading" style={stylize('userName')}>
          {`${texts.hello} ${profile.firstName ?? ''}`}
        </Text>
        <Text style={stylize('memberLevel')}>{level}</Text>
        <Text style={stylize('memberStatus')}>{statusOf(membership)}</Text>
        <Touchable style={stylize('memberCardLink')} onPress={openMemberCard}>
          <Text style={stylize('memberCardLinkText')}>{texts.viewMembershipDetails}</Text>
          <LinkIcon name="MEMBER_CARD_LINK" style={stylize('memberCardLinkIcon')} />
        </Touchable>
      </View>
      {/* The link beside it says the same to a screen reader. */}
      <Touchable aria-hidden tabIndex={-1} style={stylize('memberCard')} onPress={openMemberCard}>
        <Image
          source={localImageUrls[membership.memberLevel]}
          resizeMode="contain"
          style={stylize('memberCardImage')}
        />
      </Touchable>
    </View>
  );
}

/** A membership that goes on by itself has no last day. */
function statusOf({ recurringActive, endDateString }: MembershipRecord) {
  if (recurringActive || !endDateString) return texts.membershipActive;
  return `${texts.membershipExpires} ${endDateText(endDateString)}`;
}

function LinkIcon({ name, style }: { name: string; style: ReturnType<typeof stylize> }) {
  return <Icon {...iconsOf(stylizeConst)(name)} style={style} />;
}
