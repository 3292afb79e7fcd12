import { memo } from 'react';
import { View, type ColorValue } from 'react-native';
import { DropIn } from '../DropIn';
import { Loader } from '../loaders/Loader';
import { EmptyPageRetryIcon } from './EmptyPageRetryIcon';
import { stylize, stylizeConst } from './emptyPageStyles';
import { EmptyPageText } from './EmptyPageText';

type EmptyPageProps = {
  isLoading: boolean;
  /** Shown when nothing is being loaded. */
  text: string;
  /** Tries again. */
  callBack: () => void;
  /** Of the loader. */
  color?: ColorValue;
};

/**
 * The page in place of data that are missing; it drops in from above. It redraws only when `isLoading`
 * changes, so that text and callback belong to the request that has just ended.
 */
export const EmptyPage = memo(
  function EmptyPage({ isLoading, text, callBack, color }: EmptyPageProps) {
    return (
      <View style={stylize('containerStyle')}>
        <DropIn style={stylize('initialAnimated')}>
          {isLoading ? (
            <Loader style={stylize('loaderStyle')} size={stylizeConst('LOADER_SIZE')} color={color} />
          ) : (
            <EmptyPageRetryIcon callBack={callBack} />
          )}
          <EmptyPageText text={isLoading ? '' : text} />
        </DropIn>
      </View>
    );
  },
  (before, after) => before.isLoading === after.isLoading,
);
