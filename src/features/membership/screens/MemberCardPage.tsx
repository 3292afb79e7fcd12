import { useEffect } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { openingOnce } from '@/core/navigation/openingOnce';
import { routeTo } from '@/core/navigation/routeTo';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { useStoreChange } from '@/core/state/useStoreChange';
import { texts } from '@/core/texts/texts';
import { selectUserProfile } from '@/features/account/state/profileSelectors';
import { setActiveMembership } from '@/features/account/state/userActions';
import { toast } from '@/platform/toast/toast';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { AppToolbar } from '@/ui/toolbar/AppToolbar';
import { PageBackground } from '@/ui/turntable/PageBackground';
import { Turntable } from '@/ui/turntable/Turntable';
import { MemberCardBack } from '../components/MemberCardBack';
import { MemberCardFront } from '../components/MemberCardFront';
import { stylize, stylizeConst } from '../components/memberCardStyles';
import { MemberStarAnimation } from '../components/MemberStarAnimation';
import { DEFAULT_BACKGROUND_COLORS } from '../rules/memberLevels';
import { getActiveMembership } from '../state/membershipActions';
import { selectActiveMembership } from '../state/membershipSelectors';

/** The card comes from the profile, so it can be shown without a connection. */
export function MemberCardPage(screen: ScreenProps<'MemberCardPage'>) {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(selectUserProfile);
  const { memberLevel, levelDescription, backgroundColor, backgroundImageUrl } = profile.membership ?? {};
  const colorKey = DEFAULT_BACKGROUND_COLORS[memberLevel ?? 0];

  useEffect(() => void dispatch(getActiveMembership()), [dispatch]);
  useStoreChange(selectActiveMembership, membership => {
    if (!membership) return;
    dispatch(setActiveMembership(membership));
    toast.show(texts.profileUpdated);
  });

  return (
    <View style={stylize('page')}>
      <AppToolbar {...screen} title={texts.memberCardTitle} />
      <PageBackground
        backgroundConfig={{
          uri: backgroundImageUrl,
          backgroundColor: backgroundColor || (colorKey && stylizeConst<string>(colorKey)),
        }}
      >
        <MemberStarAnimation level={memberLevel} />
        <View style={stylize('memberAnimationContainer')}>
          <Turntable
            frontSide={<MemberCardFront profile={profile} />}
            backSide={levelDescription ? <MemberCardBack text={levelDescription} /> : undefined}
          />
        </View>
        <SubmitButton
          buttonText={texts.openMembershipBuying}
          onPress={() => openingOnce(screen).push(routeTo('ZefMembershipBuyingPage'))}
        />
      </PageBackground>
    </View>
  );
}
