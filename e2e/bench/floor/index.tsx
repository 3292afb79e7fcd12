// The floor of the start's figures: the least that an app of this kind is. A store with a worker, a stack, an icon.
import Ionicons from '@expo/vector-icons/Ionicons';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { registerRootComponent } from 'expo';
import { Map } from 'immutable';
import { Text } from 'react-native';
import { Provider, useSelector } from 'react-redux';
import { applyMiddleware, legacy_createStore, type Action } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { put } from 'redux-saga/effects';
import { createSelector } from 'reselect';

const closed = Map({ isOpen: false });
/**
 * Setting a value gives a new Map, and that is how the selector and the page notice the change.
 * Other actions return the same state.
 */
const gate = (state = closed, { type }: Action) => (type === 'OPEN' ? state.set('isOpen', true) : state);
const selectSign = createSelector([(state: typeof closed) => state.get('isOpen')], isOpen =>
  isOpen ? 'Tervetuloa' : 'Suljettu',
);

const workers = createSagaMiddleware();
/**
 * The middleware has to be part of the store before its saga runs; run throws otherwise.
 */
const store = legacy_createStore(gate, applyMiddleware(workers));
// The action goes through during this call, before the root component is registered, so the first
// render already says "Tervetuloa".
workers.run(function* () {
  yield put({ type: 'OPEN' });
});

function GatePage() {
  return (
    <Text testID="sign">
      <Ionicons name="ticket" /> {useSelector(selectSign)}
    </Text>
  );
}

const { Navigator, Screen } = createStackNavigator();

// The provider is outermost because the page inside the navigator reads the store.
registerRootComponent(() => (
  <Provider store={store}>
    <NavigationContainer>
      <Navigator>
        <Screen name="Portti" component={GatePage} />
      </Navigator>
    </NavigationContainer>
  </Provider>
));
