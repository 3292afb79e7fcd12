/*
 * Draws the row that offers signing up by e-mail, with one icon on its face and another for its
 * action. It keeps no state: a press goes straight to the caller's signUpByEmail.
 */
import { View } from 'react-native';
import { texts } from '@/core/texts/texts';
import { Icon } from '@/ui/icons/Icon';
import { AnimatedListItem } from '@/ui/rows/AnimatedListItem';
import { stylize, stylizeConst } from './signUpStyles';

export function SignUpByEmailRow({ signUpByEmail }: { signUpByEmail: () => void }) {
  // The icons' names, libraries, sizes and colours come from the style constants, so a change of
  // look belongs there. The row's entrance waits 400 ms.
  return (
    <AnimatedListItem
      actionType="WIDE"
      animationDelay={400}
      style={stylize('signUpCaseButton')}
      titleText={texts.signUpByEmail}
      titleStyle={stylize('authListItemStyle')}
      contentText={texts.signInDescriptionEmail}
      onPress={signUpByEmail}
      faceIcon={
        <Icon
          name={stylizeConst('EMAIL_ICON_NAME')}
          lib={stylizeConst('ICON_BUTTONS_FACE_LIBRARY')}
          size={stylizeConst('SIZE_BUTTONS_FACE_ICON')}
          color={stylizeConst('COLOR_BUTTONS_FACE_ICON')}
          style={stylize('signUpButtonCaseFaceIcon')}
        />
      }
      actionIcon={
        <View style={stylize('signUpCaseButtonActionIcon')}>
          <Icon
            name={stylizeConst('ICON_BUTTONS_ACTION_NAME')}
            lib={stylizeConst('ICON_BUTTONS_ACTION_LIBRARY')}
            size={stylizeConst('SIZE_BUTTONS_ACTION_ICON')}
            color={stylizeConst('COLOR_BUTTONS_ACTION_ICON')}
            style={stylize('actionGlyph')}
          />
        </View>
      }
    />
  );
}
