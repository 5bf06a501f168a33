import {renderHook} from '@testing-library/react-native';
import i18next from 'i18next';
import {useTranslation} from 'react-i18next';
import {firstTexts} from './firstTexts';
import {t} from './i18n';
import {signedInTexts} from './signedInTexts';

describe('the catalogue', () => {
  function textsOf(value: unknown, path: string): [string, unknown][] {
    return typeof value === 'object' && value !== null
      ? Object.entries(value).flatMap(([key, inner]) => textsOf(inner, `${path}.${key}`))
      : [[path, value]];
  }
  const texts = textsOf({...firstTexts, ...signedInTexts}, 'en');

  test('has a text for every key', () => {
    expect(texts.filter(([, text]) => typeof text !== 'string' || text.trim() === '')).toEqual([]);
  });

  test('has a singular for every plural', () => {
    const keys = new Set(texts.map(([key]) => key));
    const plurals = [...keys].filter(key => key.endsWith('_plural'));
    expect(plurals.filter(key => !keys.has(key.replace('_plural', '')))).toEqual([]);
  });
});

test.each([
  [0, 'You have 0 steps left to complete!'],
  [1, 'You have 1 step left to complete!'],
  [2, 'You have 2 steps left to complete!'],
])('%d steps are counted in the right form', (count, text) => {
  expect(t('common:registerForNhs.stepsRemaining', {count})).toBe(text);
});

test('a text without a plural serves every number', () => {
  expect(t('order:freeDeliveryOfferBanner.aFreeDeliveryUpgrade', {count: 2})).toBe('a free delivery upgrade ');
});

test('a list and a group are read whole', () => {
  const [first, bold] = t('login:loginAuthState.nhs_login_refresh_failed.content', {returnObjects: true});
  expect([first, bold]).toEqual([
    'For security reasons, we can only store patients NHS login information for',
    '30 days.',
  ]);
  const {slideFour} = t('register:welcomeCarousel.slides', {returnObjects: true});
  expect(slideFour.title).toBe('Track your order every step of the way');
});

// Here a wrong key is what is tested.
beforeAll(() => i18next.off('missingKey'));

test('a screen names one or two namespaces, and a wrong key is an error in the editor', () => {
  const {t} = renderHook(() => useTranslation(['login', 'general'])).result.current;
  expect([t('form.title'), t('login:form.title'), t('general:nhsLoginInfo.title')]).toEqual([
    'Log in to your account',
    'Log in to your account',
    'Just so you know',
  ]);
  // @ts-expect-error: misspelt
  expect(t('form.titel')).toBe('form.titel');
  // @ts-expect-error: of the second namespace, without its name
  expect(t('nhsLoginInfo.title')).toBe('nhsLoginInfo.title');
});

test('a value is inserted as it was given', () => {
  const name = "O'Neil & <Sons> / $& {{count}} $t(uploadID.title)";
  // @ts-expect-error: no such key, so the call's own text shows
  expect(t('patient', {defaultValue: 'For {{name}}', name})).toBe(`For ${name}`);
});
