import { ScrollView, View } from 'react-native';
import { constants } from '@/core/helpers/constants';
import { useAppDispatch, useAppSelector } from '@/core/state/hooks';
import { texts } from '@/core/texts/texts';
import { SubmitButton } from '@/ui/buttons/SubmitButton';
import { EmptyPage } from '@/ui/emptyPage/EmptyPage';
import { shareLink } from '@/ui/system/shareLink';
import { EnterRecommendCodeLink } from '../components/recommend/EnterRecommendCodeLink';
import {
  RecommendCodeBlock,
  RecommendDescriptionBlock,
  RecommendSubTitleBlock,
  RecommendTitleBlock,
} from '../components/recommend/recommendBlocks';
import { stylize } from '../components/recommend/recommendStyles';
import { getShareData } from '../state/userActions';
import { selectShareData, selectShareDataError, selectShareDataLoading } from '../state/userSelectors';

/** The guest's own code, to be shared with a friend. Whoever opens the page asks for its data. */
export function RecommendPage() {
  const dispatch = useAppDispatch();
  const shareData = useAppSelector(selectShareData);
  const loading = useAppSelector(selectShareDataLoading);
  const failed = useAppSelector(selectShareDataError);

  if (loading || failed) {
    return (
      <EmptyPage
        isLoading={loading}
        color={constants.defaultBackground}
        text={texts.noRecomendUrl}
        callBack={() => dispatch(getShareData())}
      />
    );
  }
  return (
    <View style={stylize('page')}>
      <ScrollView>
        <RecommendTitleBlock title={shareData.title} />
        <RecommendDescriptionBlock description={shareData.shortDescription} />
        <RecommendSubTitleBlock subTitle={texts.RecommendPageSubTitle} />
        <RecommendCodeBlock code={shareData.code} />
      </ScrollView>
      <EnterRecommendCodeLink
        linkText={texts.profileRecommendCodeLink}
        linkDescription={texts.profileRecommendCodeDescription}
        styleContainer={stylize('link')}
        styleDescription={stylize('linkDescription')}
      />
      <SubmitButton
        buttonText={texts.shareButtonText}
        style={stylize('shareButton')}
        onPress={() => void shareLink(shareData)}
      />
    </View>
  );
}
