import { config } from '@/core/config/config';
import { _fetch } from '@/core/requests/_fetch';
import { getClientToken } from '@/core/session/selectors';
import { watchSession } from '@/core/session/sessionNumber';
import type { AppStore } from '@/core/state/hooks';
import { fieldsOf } from '@/core/state/maps/fieldsOf';

const selectDeviceToken = fieldsOf('appSettingsReducer')('deviceToken');

type Session = 'clientToken' | 'deviceToken' | 'userId' | 'appVersion';

/** A request in the guest's name that no slice follows. After a sign-out neither callback is called. */
export function fetchPlainly<Body>(
  store: AppStore,
  request: Omit<Parameters<typeof _fetch<Body>>[0], Session>,
) {
  const state = store.getState();
  const sessionLasts = watchSession(store.getState);
  return _fetch<Body>({
    ...request,
    successCallback: body => sessionLasts() && request.successCallback(body),
    errorCallback: error => sessionLasts() && request.errorCallback(error),
    clientToken: getClientToken(state),
    deviceToken: selectDeviceToken(state),
    userId: state.user.profile.id,
    appVersion: config.appVersion,
  });
}
