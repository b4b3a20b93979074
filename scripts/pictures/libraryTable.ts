import { range } from 'es-toolkit';
import { flat, mark } from './looks';
import { blue, dim, green, grey, ink, orange, pale, red, white, yellow } from './palette';
import { round, svg } from './svg';
import { folder, type Picture } from './table';

/** The scanner's line of light with a fading trail, which moves across the camera picture. */
const scanBar = svg(
  375,
  163,
  '<g fill="#FF7A52">',
  ...range(20).map(band => `<rect y="${band * 8}" width="375" height="8" opacity="${round(band / 40)}"/>`),
  '<rect y="160" width="375" height="3" rx="1.5"/></g>',
);

/** The pictures of the second component library. */
export const libraryPictures: Picture[] = folder('', {
  alipay: ['alipay', flat('currency-cny', blue, 'bold')],
  arrowDownCircleYellow: ['arrow-down-circle-yellow', mark('caret-circle-down', yellow)],
  arrowLeft: ['arrow-left', flat('caret-left', white, 'bold')],
  arrowMore: ['arrow-more', flat('caret-double-right', grey)],
  arrowRight: ['arrow-right', flat('caret-right', grey, 'bold')],
  bannerDefault: ['banner-default', flat('megaphone', dim)],
  bannerInfo: ['banner-info', flat('megaphone', blue)],
  billRent: ['bill-rent', flat('bulldozer', red)],
  billService: ['bill-service', flat('wrench', blue)],
  calendar: ['calendar', flat('calendar-blank', grey)],
  cardBlue: ['card-blue', flat('credit-card', blue)],
  cardBlueFull: ['card-blue-full', flat('credit-card', blue, 'fill')],
  cardYellow: ['card-yellow', flat('credit-card', yellow)],
  cardYellowFull: ['card-yellow-full', flat('credit-card', yellow, 'fill')],
  checkCircleFilled: ['check-circle-filled', mark('check-circle', red)],
  checkCircleFilledDisabled: ['check-circle-filled-disabled', mark('check-circle', pale)],
  checkCircleFilledGreen: ['check-circle-filled-green', mark('check-circle', green)],
  checked: ['checked', flat('check', red, 'bold')],
  circle: ['circle', mark('circle', pale, 'regular')],
  circleDisabled: ['circle-disabled', mark('circle', '#E8E8E8')],
  close: ['close', flat('x', grey, 'bold')],
  closeCircleFilled: ['close-circle-filled', mark('x-circle', pale)],
  closeCircleFilledRed: ['close-circle-filled-red', mark('x-circle', red)],
  dot: ['dot', flat('dot-outline', red, 'fill')],
  down: ['down', flat('caret-down', grey, 'bold')],
  eye: ['eye', flat('eye', grey)],
  eyeClosed: ['eye-closed', flat('eye-closed', grey)],
  flashlight: ['flashlight', flat('flashlight', white)],
  flashlightOn: ['flashlight-on', flat('flashlight', ink, 'fill')],
  helpCircleFilled: ['help-circle-filled', mark('question', yellow)],
  idBadge: ['id-badge', flat('identification-badge', grey)],
  idPerson: ['id-person', flat('identification-card', grey)],
  info: ['info', flat('info', grey)],
  infoBlue: ['info-blue', flat('info', blue)],
  location: ['location', flat('map-pin', grey)],
  logistics: ['logistics', flat('truck', grey)],
  more: ['more', flat('dots-three', ink, 'bold')],
  qrCode: ['qr-code', flat('qr-code', white)],
  qrCodeScan: ['qr-code-scan', scanBar],
  search: ['search', flat('magnifying-glass', grey)],
  time: ['time', flat('clock', grey)],
  unionpay: ['unionpay', flat('credit-card', red, 'fill')],
  wallet: ['wallet', flat('wallet', orange)],
  wepay: ['wepay', flat('chats-circle', green, 'fill')],
});
