import {act, renderHook} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {Dimensions} from 'react-native';
import {DesignSystemProvider, useDesignSystem} from './DesignSystem';
import {useTextScaling} from './designTextStyles';

const resizeWindow = (width: number) =>
  act(() => Dimensions.set({window: {width, height: 800, scale: 2, fontScale: 1}}));

const inProvider = {
  wrapper: ({children}: PropsWithChildren) => <DesignSystemProvider>{children}</DesignSystemProvider>,
};

test('the older scale follows the window width, the newer one stays', () => {
  resizeWindow(360);
  const {result} = renderHook(useDesignSystem, inProvider);
  const sizes = () =>
    Object.entries(result.current.textStyles).map(
      ([name, {fontSize, lineHeight}]) => `${name} ${fontSize}/${lineHeight}`,
    );
  const newer = ['H1 32/40', 'H2 28/36', 'H3 24/32', 'T1 20/28', 'T2 16/24', 'T3 14/22', 'B1 16/24', 'B2 14/22'];
  const fixed = [...newer, 'ostrel-label 12/20', 'ostrel-btn 16/16'];

  const older360 = ['header1 24/24', 'header2 20/24', 'title1 16/19', 'title2 14/19.5'];
  expect(sizes()).toEqual([...older360, 'body1 16/24', 'body2 14/21', 'label 12/15.5', 'button 16/16', ...fixed]);

  resizeWindow(320);
  const older320 = ['header1 21.5/21.5', 'header2 18/21.5', 'title1 14/17', 'title2 12.5/17.5'];
  expect(sizes()).toEqual([...older320, 'body1 14/21.5', 'body2 12.5/18.5', 'label 10.5/14', 'button 14/14', ...fixed]);
});

test('the scaling function is new exactly when the width changes', () => {
  resizeWindow(360);
  const {result, rerender} = renderHook(useTextScaling);
  const first = result.current.getScaledStyles;
  expect(first(16)).toEqual({fontSize: 16, lineHeight: 19});
  rerender({});
  expect(result.current.getScaledStyles).toBe(first);
  resizeWindow(720);
  expect(result.current.getScaledStyles(16)).toEqual({fontSize: 32, lineHeight: 38.5});
});

test('text outside the provider has the default sizes and the platform’s face', () => {
  expect(renderHook(useDesignSystem).result.current.textStyles.title2).toEqual({fontSize: 14, lineHeight: 20});
});
