import { ImageBackground, ScrollView, View } from 'react-native';
import type { NewsRecord } from '@/api/records';
import type { ScreenProps } from '@/core/navigation/Navigator';
import { timeStringOf } from '@/features/catalogue/rules/timeStringOf';
import { Text } from '@/ui/Text';
import { AppToolbar } from '@/ui/toolbar/AppToolbar';
import { stylize } from './newsDetailsStyles';

declare module '@/core/navigation/RouteRecord' {
  interface RouteParams {
    ZefNewsDetailsPage: { highlight: NewsRecord };
  }
}

/** A piece of news: the route carries it as `highlight`. */
export function ZefNewsDetailsPage(props: ScreenProps<'ZefNewsDetailsPage'>) {
  const news: Partial<NewsRecord> = props.route.highlight ?? {};

  return (
    <View style={stylize('page')}>
      {/* Nothing on it takes the focus, without which keys don't scroll. */}
      <ScrollView tabIndex={0}>
        <ImageBackground
          resizeMethod="resize"
          source={news.imageUrl ? { uri: news.imageUrl } : undefined}
          style={stylize('picture')}
        >
          <View style={stylize('pictureContent')}>
            <Text role="heading" style={stylize('title')}>
              {news.title}
            </Text>
            <Text style={stylize('description')}>{news.shortDescription}</Text>
            {news.publishTime ? <Text style={stylize('date')}>{timeStringOf(news.publishTime)}</Text> : null}
          </View>
        </ImageBackground>
        <Text style={stylize('fullText')}>{news.fullText}</Text>
      </ScrollView>
      <AppToolbar {...props} mainPage style={stylize('bar')} />
    </View>
  );
}
