import {render, screen} from '@testing-library/react-native';
import {Children, isValidElement, type ReactElement, type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {ClipPath, Mask} from 'react-native-svg';
import type {ImageProps, SizedIllustrationProps} from '../../components/Image';
import ModalBackground from './ModalBackground';
import SvgKelvoLogoSmall from './SvgKelvoLogoSmall';
import SvgOrderPlaced from './SvgOrderPlaced';
import SvgThanksForSharing from './SvgThanksForSharing';
import SvgVerticalDividerSmall from './SvgVerticalDividerSmall';

type Sizing = 'width' | 'size' | 'style';
type Drawn = {viewBox?: string; width?: string; height?: string; id?: string; children?: ReactNode} & Record<
  string,
  unknown
>;

/** The name, the width and height of the drawing, what sizes its box, and every colour that is seen. */
const pictures = `
SvgSignInNhsLogin 320.22 59 width #005eb8 #fff #003087
SvgVisaCard 24 14 width #224DBA #fff
SvgMastercard 24 14 width #353A48 #E82C30 #ECA21D #F36D1E
SvgAmexCard 24 14 width #007ECD #fff
SvgMaestroCard 24 14 width #DEDEDE #EB001B #0099DF #6C6BBD
SvgGooglePayButton 343 48 width #000 #fff #4285F4 #34A853 #FABB05 #E94235
SvgApplePayMark 165.521 105.965 width black #FFF
SvgGooglePayMark 752 400 width #3C4043 #FFF #4285F4 #34A853 #FABB05 #E94235
SvgKelvoLogoSmall 24 24 width #46C1D1
SvgShield 50 50 width #074793
SvgSnowflake 20 20 width #074793
SvgNominateClipboard 119 119 width #2F345F #1FB5C7 #fff #7AD3DE #FFD7E9 #DE2963 #DEF4F7
SvgAcutePrescription 286 202 width #000 #fff #1D1D1B #8B623E #E4C799 #1FB5C7 #63CAD1 #7CC0C9 #AEE5EB #7AD3DE #7CBEC6 #3C3C3B #0DABE1 #171836
SvgExpressCheckout 80 80 size #AEE5EB #FFD7E9 #DE2963 #1FB5C7 #fff #2F345F #F1F8FC #DEF4F7 #C4A676
SvgGiftDelivery 80 74 width #2F355B #FFC802 #fff #F6D6E6 #989BB1 #DFF2F3 #EFF6FB
SvgNoCurrentOrders 181 144 style #E6466C #000 #ED98C4 #7CC0C9 #fff #4DA0AD #C5E4E3 #7CBEC6 #F26B30 #63CAD1 #C6C6C6
SvgNoPastOrders 199 193 style #FFD7E9 #DE2963 #989EB5 #E6E7ED #fff #FFC916 #2F345F #DEF4F7 #AEE5EB #C0C4D3 #3C4472
RedeliveryTruck 67 49 width #303558 #253746 #fff #F0D6E4 #979AAE #E1F0F2 #1FB5C7 #F1F8FC
DeliveryFailedTruck 67 49 width #303558 #253746 #fff #ED7F02 #979AAE #E1F0F2 #F1F8FC #E76F00
SvgVerification 224 152 width #1D1D1B #000 #fff #7CC0C9 #E4C799 #7CBEC6 #AEE5EB #7AD3DE #0DABE1 #63CAD1 #171836
SvgOrderPlaced 154 153 size #AEE5EB #FFD7E9 #fff #DE2963 #2F345F #7AD3DE #1FB5C7
SvgPostalOnItsWay 161 153 size #2F345F #989EB5 #DEF4F7 #fff #46C1D1 #DE2963 #1FB5C7 #AEE5EB #7AD3DE #F1F8FC #FFD7E9
SvgOrderDelivered 154 153 size #AEE5EB #FFD7E9 #DE2963 #1FB5C7 #fff #2F345F #7AD3DE #F1F8FC #DEF4F7 #C4A676
SvgDeliveryAttempted 160 153 size #2F345F #E89899 #989EB5 #DEF4F7 #fff #E55251 #1FB5C7 #AEE5EB #7AD3DE #F1F8FC
SvgExpressPostalOnItsWay 167 153 size #2F345F #46C1D1 #DE2963 #64C3CD #989EB5 #DEF4F7 #fff #F1F8FC #1FB5C7 #FFD7E9
SvgExpressDeliveryAttempted 167 153 size #2F345F #E89899 #E55251 #64C3CD #989EB5 #DEF4F7 #fff #F1F8FC #1FB5C7
SvgOrderCancelled 154 153 size #E89899 #fff #E55251 #2F345F #AEE5EB #7AD3DE
SvgGooglePlayPayment 144 55 width #3C4043 #fff #4285F4 #34A853 #FABB05 #E94235 #07073D
SvgSomethingWentWrong 272 319 width #000 #EAC692 #1D1D1B #fff #FF4C33 #C2EBFD #1EA9DF
SvgExpiredClock 145 145 size #fff #7AD3DE #2F345F #1FB5C7 #AEE5EB #FFD7E9
SvgNoMedication 161 156 style #FFD7E9 #D9F5F8 #fff #1D1D1B #B5EBF0 #FFC916 #DE2963
../../screens/Medication/SvgRequestSent 256 332 width #1C1C3B #fff #C7E9EA #C4A676 #FFD7E9 #DE2963 #62C2CB
../../screens/Medication/RepeatRequest/SvgRequestSent 219 392 size #1D1D1B #8B623E #000 #fff #936037 #ED98C4 #E6466C #7CC0C9 #F7C94A #CE970F #E4C799 #253746 #63CAD1 #7CBEC6
SvgNhsNumberPrompt 116 116 width #fff #2F345F #7AD3DE #AEE5EB #FFC916 #00A9BE #008593
SvgKelvoPrescribeLogo 401 64 width #46C1D1 #07073D
SvgKelvoLogoShape 475 450 width #07073D
SvgRenominateKelvo 161 132 width #63CAD1 #000 #1FB5C7 #878787 #fff #253746 #E6466C #CE970F #E6E6E6 #1D1D1B #F7C94A
SvgProfileHeader 113 68 size #000 #E4C799 #fff #7CC0C9 #7CBEC6 #63CAD1 #9C9DB5
SvgCardHand 315 170 width #B79665 #E4C799 #000 #fff #63CAD1 #12989B #1D1D1B
SvgAddressBookHand 801 571 width #fff #B79665 #E4C799 #000 #01011A #2F345F #575D84 #373D6A #EC5A41 #63CAD1 #086A74
SvgGuestSetPassword 140 139 size #AEE5EB #7AD3DE #1FB5C7 #F7C94A #3C4472 #008593 #fff
SvgThanksForRegistering 320 239 style #07073D #8B623E #00A9BE #936037 #F1F8FC #DEF4F7 #7CC0C9 #F7C94A #CE970F #E4C799 #373D6A #FFD7E9 #DE2963 #7AD3DE #7CBEC6 #2F345F
SvgPrivateToNhs 158 157 width #fff #2F345F #7AD3DE #AEE5EB #FFC916 #00A9BE #008593
SvgPrivateNhsVerification 232 202 width #1D1D1B #000 #DE2963 #AEE5EB #fff #7CC0C9 #E4C799 #FFD7E9 #7CBEC6 #7AD3DE #0DABE1 #63CAD1 #171836
SvgBiometricKeyAndLock 194 185 width #2F345F #FFC81A #00ACE6 #FFC71A
SvgHappyLaptop 199 154 width #1EA9DF #fff #000 #C2EBFD #1D1D1B #9BD2F1
SvgLogo 133 44 size #38C4CD #07073D
SvgLanding 253 250 size #1C1C3B #fff #C7E9EA #69C2CA #62C2CB #FFDAAE #C4A676 #7DC0C8 #E4EFEF #DE2963 #FFD7E9 #6AC0C7 #E5F4F5 #FFD4E4 #656572
SvgNhsServices 123 32 size #005EB8 #000
SvgNhsLogo 34 14 size #005EB8
SvgIdUpload 330 261 size #64C2CB #A4D0ED #8ABEC7 #4E9DA8 #1D1D1B #fff
SvgMedicationList 336 343 width #46C1D1 #403333 #fff #E6E7ED #1C1C3B #07073D #AEE5EB #2F345F #008593 #000 #EAC692 #FF4C33 #1D1D1B #5B9DBA #323232
SvgMedicationSelect 341 347 width #46C1D1 #403333 #fff #E6E7ED #1C1C3B #07073D #AEE5EB #000 #1D1D1B #844C18 #37C4CC #203748
SvgScheduleOrder 336 333 width #46C1D1 #fff #1C1C3B #07073D #AEE5EB #2F345F #EFDABD #B59E69 #303558 #FF5310 #B2B2B2 #F7C94A #000
SvgTrackDelivery 340 346 width #46C1D1 #403333 #fff #E6E7ED #1C1C3B #AEE5EB #044F53 #7AD3DE #DE2963 #EAC692 #2DA5E0 #1D1D1B #000
SvgVerifyEmail 178 178 width #DEF4F7 #7BD3DE #F7CA49 #F38E02 #fff #0A6A74 #07073D
SvgCheckEmail 156 156 width #DEF4F7 #7BD3DE #F7CA49 #F38E02 #fff #0A6A74 #1D1D1B
SvgNhsLoginRegisterWelcome 216 247 width #2F345F #253746 #fff #C0C4D3 #E6E7ED #07073D #005EB8 #086A74 #3C4472 #C4A676 #FFC916
SvgWelcomeToKelvo 295 307 width #00A9BE #DE2963 #FFD7E9 #DEF4F7 #2E6872 #55B3C4 #8FD1DC #204E52 #000 #9C9DB5 #E4C799 #fff #63CAD1 #7CC0C9 #7CBEC6
SvgSadLaptop 288 222 width #1EA9DF #fff #000 #C2EBFD #1D1D1B #9BD2F1
SvgReverifyNhsLoginDetails 238 323 width #2F345F #253746 #fff #E6E7ED #C0C4D3 #005EB8 #07073D #EAD3C1 #37C4CC #203748 #000 #1D1D1B
SvgKelvoLock 160 161 width #AEE5EB #7AD3DE #1FB5C7 #F7C94A #3C4472 #008593 #fff
SvgThanksForSharing 223 210 width #C2EBFD #000 #E4C799 #fff #63CAD1 #7CBEC6 #7CC0C9 #9C9DB5 #936037 #844C18 #FFC81A #1D1D1B #DA3937
`
  .trim()
  .split('\n')
  .map(line => {
    const [name, width, height, sizing, ...palette] = line.split(' ');
    return {name, width: Number(width), height: Number(height), sizing: sizing as Sizing, palette};
  });

const boxes: Record<Sizing, object> = {width: {width: 200}, size: {width: 50, height: 50}, style: {}};

const childrenOf = ({props}: ReactElement<Drawn>) =>
  Children.toArray(props.children).filter(child => isValidElement<Drawn>(child));
const partsOf = (part: ReactElement<Drawn>): ReactElement<Drawn>[] => [part, ...childrenOf(part).flatMap(partsOf)];
const idsOf = (drawing: ReactElement<Drawn>) => partsOf(drawing).flatMap(({props}) => props.id ?? []);

/** What is painted: shapes that only clip or mask others have no colour of their own. */
const paintedParts = (part: ReactElement<Drawn>): ReactElement<Drawn>[] =>
  part.type === ClipPath || part.type === Mask ? [] : [part, ...childrenOf(part).flatMap(paintedParts)];

const boxOf = (frame: ReactElement<ImageProps>) => StyleSheet.flatten(frame.props.containerStyle);

function open(name: string) {
  const picture: (props: object) => ReactElement<ImageProps> = require(`./${name}`).default;
  const frame = picture({windowWidth: 200, size: 50});
  const Source = frame.props.Source as () => ReactElement<Drawn>;
  return {box: boxOf(frame), drawing: Source()};
}

test.each(pictures)('$name has its shape, its sizing and its colours', ({name, width, height, sizing, palette}) => {
  const {box, drawing} = open(name);
  const {viewBox = `0 0 ${drawing.props.width} ${drawing.props.height}`} = drawing.props;
  expect(viewBox.split(' ').slice(2).map(Number)).toEqual([width, height]);
  expect(box).toEqual({aspectRatio: width / height, ...boxes[sizing]});

  const colours = paintedParts(drawing).flatMap(({props}) => [props.fill, props.stroke, props.stopColor]);
  const seen = colours.filter(colour => typeof colour === 'string' && !/^(none|url)/.test(colour));
  expect(new Set(seen.map(colour => String(colour).toLowerCase()))).toEqual(
    new Set(palette.map(colour => colour.toLowerCase())),
  );

  const references = partsOf(drawing).flatMap(({props: {children, ...own}}) =>
    Object.values(own).flatMap(value => /^url\(#(.+)\)$/.exec(String(value))?.[1] ?? []),
  );
  expect(references.sort()).toEqual(idsOf(drawing).sort());
});

test('no two pictures share an id', () => {
  const ids = pictures.flatMap(({name}) => idsOf(open(name).drawing));
  expect(new Set(ids).size).toBe(ids.length);
});

test.each<[SizedIllustrationProps, object]>([
  [{}, {width: 154, height: 153}],
  [{height: 100}, {width: 154, height: 100}],
  [
    {size: 0, width: 10, height: 10},
    {width: 0, height: 0},
  ],
  [
    {size: null, height: null},
    {width: 154, height: null},
  ],
  [
    {size: 100, style: [{width: 80}]},
    {width: 80, height: 100},
  ],
])('a picture with a size of its own, given %j', (props, box) => {
  expect(boxOf(SvgOrderPlaced(props))).toEqual({aspectRatio: 154 / 153, ...box});
});

test('the style of a picture wins over the width of the window', () => {
  const picture = SvgThanksForSharing({windowWidth: 294, style: {width: '70%'}});
  expect(boxOf(picture)).toEqual({aspectRatio: 223 / 210, width: '70%'});
});

test('the marks in the checkout header can be found, and the backdrop takes no place', () => {
  render(
    <>
      <SvgKelvoLogoSmall />
      <SvgVerticalDividerSmall />
    </>,
  );
  expect(screen.getByTestId('kelvo-logo-sml')).toHaveStyle({aspectRatio: 1});
  expect(screen.getByTestId('vertical-divider')).toHaveStyle({aspectRatio: 17 / 24});
  render(<ModalBackground />);
  expect(screen.root.props).toMatchObject({accessibilityRole: 'image', style: {position: 'absolute'}});
});
