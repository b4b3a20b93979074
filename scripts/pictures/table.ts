import { logo, wordmark } from './logo';
import { disc, flat, mark, menu, scene, sortArrows, stamp, tile, placeholder } from './looks';
import { alert, blue, dim, green, grey, hue, ink, orange, pale, red, white, yellow } from './palette';
import { billTitle, fullRibbon, paymentGround, receiptBand, receiptEdge, ribbon } from './paper';
import { avatar, idCard } from './people';
import { spinner } from './spinner';

export interface Picture {
  /** The name by which screens refer to the picture. */
  key: string;
  /** The file's path in the folder of pictures. */
  file: string;
  /** An SVG as text, or a GIF. */
  art: string | Buffer;
}

type Rows = Record<string, readonly [stem: string, art: Picture['art']]>;

export const folder = (name: string, rows: Rows): Picture[] =>
  Object.entries(rows).map(([key, [stem, art]]) => {
    const file = `${stem}.${typeof art === 'string' ? 'svg' : 'gif'}`;
    return { key, file: name ? `${name}/${file}` : file, art };
  });

/** All pictures of the app. Each row has the picture's name, its file and the way it is drawn. */
export const pictures: Picture[] = [
  ...folder('', {
    login_icon: ['login-icon', logo(64)],
    avatar: ['avatar', avatar()],
    default: ['default', placeholder('image', pale)],
    default2: ['default2', placeholder('image-square', pale)],
  }),

  ...folder('nav-bar-icons', {
    nav_bar_add: ['icon_add', flat('plus')],
    nav_bar_back: ['icon_back', flat('caret-left')],
    nav_bar_close: ['icon_close', flat('x')],
    nav_bar_location: ['icon_location', flat('map-pin')],
    nav_bar_map: ['icon_map', flat('map-trifold')],
    nav_bar_screen: ['icon_screen', flat('funnel')],
    nav_bar_search: ['icon_search', flat('magnifying-glass')],
    nav_bar_set: ['icon_set', flat('gear-six')],
    nav_bar_sms: ['icon_sms', flat('chat-circle-dots')],
    nav_bar_edit: ['icon_edit', flat('note-pencil')],
    nav_bar_more_action: ['more_action', flat('dots-three', ink, 'bold')],
  }),

  ...folder('option-icons', {
    option_icon_right: ['icon_right', flat('caret-right', grey, 'bold')],
    option_icon_add: ['icon-add', flat('plus')],
    option_icon_add_circle: ['add-circle', flat('plus-circle')],
    option_icon_delete: ['icon-delete', flat('trash')],
    option_icon_filter: ['icon-filter', flat('funnel', dim)],
    option_icon_open_large: ['icon-open-large', flat('caret-circle-down', grey)],
    option_icon_open_small: ['icon-open-small', flat('caret-down', grey, 'bold')],
    option_icon_pack_large: ['icon-pack-large', flat('caret-circle-up', grey)],
    option_icon_pack_small: ['icon-pack-small', flat('caret-up', grey, 'bold')],
    option_icon_right_red: ['icon_right_red', flat('caret-right', red, 'bold')],
    option_icon_right_blue: ['icon_right_blue', flat('caret-right', blue, 'bold')],
  }),

  ...folder('form-icons', {
    form_icon_right: ['icon-more', flat('caret-right', grey, 'bold')],
    form_icon_camera: ['icon-camera', flat('camera', grey)],
    form_icon_close: ['close', flat('x', grey, 'bold')],
    form_icon_calendar: ['icon-calendar', flat('calendar-blank', grey)],
    form_icon_delete: ['icon-delete', flat('trash', red)],
    form_icon_delete_black: ['icon-delete-black', mark('x-circle', dim)],
    form_icon_delete_gray: ['icon-delete-gray', mark('x-circle', pale)],
    form_icon_id_card_behind: ['icon-id-card-behind', idCard('emblem')],
    form_icon_id_card_front: ['icon-id-card-front', idCard('portrait')],
    form_icon_attachment: ['attachment', flat('paperclip', grey, 'bold')],
    form_icon_location: ['location', flat('map-pin', blue, 'fill')],
    form_icon_phone: ['phone', flat('phone', blue, 'fill')],
  }),

  ...folder('tab-icons', {
    tab_workbench: ['workbench', flat('squares-four', grey)],
    tab_workbench_active: ['workbench_active', flat('squares-four', red, 'fill')],
    tab_center: ['center', flat('user-circle', grey)],
    tab_center_active: ['center_active', flat('user-circle', red, 'fill')],
    tab_diduda: ['diduda', flat('address-book', grey)],
    tab_diduda_active: ['diduda_active', flat('address-book', red, 'fill')],
    tab_league: ['shop_default', flat('storefront', grey)],
    tab_league_active: ['shop_choose_active', flat('storefront', red, 'fill')],
    tab_left_arrow: ['left_arrow', flat('caret-left', white)],
  }),

  ...folder('bubble-icons', {
    bubble_add_devices: ['add-device', menu('bulldozer')],
    bubble_associate_customer: ['associate-customer', menu('link')],
    bubble_add_warehouse: ['add-warehouse', menu('warehouse')],
    bubble_add_customer: ['add-customer', menu('user-plus')],
    bubble_add_contract: ['add-contract', menu('file-plus')],
    bubble_add_business: ['add-business', menu('handshake')],
    bubble_add_clue: ['add-clue', menu('lightbulb')],
    bubble_file_text: ['file-text', menu('file-text')],
    bubble_log: ['log', menu('clock-counter-clockwise')],
    bubble_process: ['process', menu('list-checks')],
    bubble_qrcode_scanner: ['qrcode-scan', menu('scan')],
  }),

  ...folder('error-status', {
    empty: ['empty', scene('folder-open', 'minus-circle')],
    NoContractData: ['no-contract-data', scene('file-text', 'minus-circle')],
    NoMyEquipmentData: ['no-my-equipment-data', scene('bulldozer', 'minus-circle')],
    NoNetwork: ['no-network', scene('plugs', 'x-circle')],
    NoFavoriteData: ['no-favorite-data', scene('folder-star', 'heart')],
    NoFootprintData: ['no-footprint-data', scene('footprints', 'clock')],
    NoMsgData: ['no-msg-data', scene('chat-centered-text', 'minus-circle')],
  }),

  ...folder('other-icons', {
    other_uncertified_arrow: ['other-icon-uncertified-arrow', flat('caret-right', orange, 'bold')],
    icon_other_arrow_right: ['icon_other_arrow_right', flat('caret-right', grey)],
    other_icon_arrow_right_black: ['icon_other_arrow_right_black', flat('caret-right', ink, 'bold')],
    icon_other_arrow_down: ['icon_other_arrow_down', flat('caret-down', grey)],
    icon_other_arrow_up: ['icon_other_arrow_up', flat('caret-up', grey)],
    icon_other_arrow_up2: ['arrow_up', flat('arrow-up')],
    icon_other_filter_icon: ['filter-icon', flat('funnel', dim)],
    icon_other_sort_up: ['icon_other_sort_up', sortArrows('up')],
    icon_other_sort_down: ['icon_other_sort_down', sortArrows('down')],
    icon_other_pulldown: ['icon_other_pulldown', flat('caret-down', dim, 'bold')],
    icon_other_check: ['icon_other_check', mark('check', red, 'bold')],
    icon_other_add: ['icon_other_add', flat('plus')],
    icon_other_collect_n: ['icon_other_collect_n', flat('star', grey)],
    icon_other_collect_p: ['icon_other_collect_p', flat('star', yellow, 'fill')],
    icon_other_good_n: ['icon_other_good_n', flat('thumbs-up', grey)],
    icon_other_good_p: ['icon_other_good_p', flat('thumbs-up', red, 'fill')],
    icon_history: ['icon_history', flat('clock-counter-clockwise', dim)],
    icon_favorite: ['icon_favorite', flat('heart', red, 'fill')],
    icon_other_delete: ['icon_other_delete', menu('trash')],
    icon_other_badge: ['badge', flat('seal-check', orange, 'fill')],
    icon_uncertified: ['icon_uncertified', flat('seal-warning', pale, 'fill')],
    icon_org: ['icon_org', flat('tree-structure', dim)],
    icon_checked: ['checkbox_p', mark('check-circle', red)],
    icon_checked_indeterminate: ['checkbox_indeterminate', mark('minus-circle', red)],
    icon_unchecked: ['checkbox_n', mark('circle', pale, 'regular')],
    icon_other_share: ['icon_other_share', flat('share-network', dim)],
    icon_other_share_gray: ['icon_other_share', flat('share-network', dim)],
    icon_other_phone: ['icon_other_phone', flat('phone', dim)],
    icon_other_hook: ['icon_other_hook', flat('check', green, 'bold')],
    icon_other_goods: ['icon_other_goods', flat('stack', dim)],
    icon_other_solid_down: ['other_solid_down', flat('caret-down', dim, 'fill')],
    icon_other_solid_right: ['other_solid_right', flat('caret-right', dim, 'fill')],
    other_solid_up: ['other_solid_up', flat('caret-up', dim, 'fill')],
    icon_other_location_gray: ['icon_other_location_gray', flat('map-pin', grey, 'fill')],
    icon_close: ['icon_close', flat('x', grey, 'bold')],
    icon_close_black: ['icon_close_black', flat('x')],
    icon_info: ['icon_info', mark('info', blue)],
    help_circle: ['help_circle', flat('question', grey)],
    icon_message: ['icon_message', flat('chat-circle-dots')],
    icon_emoji: ['icon_emoji', flat('smiley', dim)],
    icon_time: ['icon_time', flat('clock', dim)],
    icon_cry: ['icon_cry', flat('smiley-sad', dim)],
    icon_order_status_success: ['icon_order_status_success', mark('check-circle', green)],
    icon_ID: ['icon_ID', flat('identification-card', dim)],
    icon_remark: ['remark', flat('chat-text', dim)],
    icon_device_edit: ['device_edit', flat('pencil-simple-line', red)],
    icon_mask_group: ['mask_group', flat('intersect', dim)],
    icon_other_copy: ['icon_other_copy', flat('copy', grey, 'fill')],
    icon_other_position: ['icon_other_position', flat('crosshair', dim)],
    icon_other_eye: ['icon_other_eye', flat('eye', dim)],
    icon_other_copy_outlined: ['icon_other_copy_outlined', flat('copy', grey)],
    navigation: ['navigation', flat('navigation-arrow', blue, 'fill')],
    icon_other_promise: ['icon_other_promise', flat('shield-check', green, 'fill')],
    icon_box: ['icon_box', flat('package', dim)],
    icon_air_transportation: ['icon_air_transportation', flat('airplane-tilt', dim)],
    icon_zoro: ['icon_zoro', flat('number-circle-zero', dim)],
    icon_tip: ['icon_tip', mark('warning-circle', alert)],
    icon_tip_gray: ['icon_tip_gray', mark('warning-circle', grey)],
    arrow_down: ['arrow_down', flat('caret-double-down', '#7A4100', 'bold')],
    icon_tip_warning: ['warning', mark('warning-circle', orange)],
    qrcode_scanner: ['qrcode-scanner', flat('scan')],
    vector: ['vector', flat('bezier-curve', dim)],
    tip_icon: ['tip', mark('info', blue)],
    transfer_icon: ['deliver', menu('user-switch')],
    tip_time: ['time', flat('clock', orange, 'fill')],
  }),

  ...folder('bill-icons', {
    r_bill_tit: ['r_bill', billTitle('租赁计费账单')],
    s_bill_tit: ['s_bill', billTitle('服务费账单')],
  }),

  ...folder('other-assets', {
    other_add_device: ['other_add_device', flat('plus-circle', red, 'bold')],
    star: ['star', flat('star', yellow, 'fill')],
    clue_expired: ['clue_expired', disc('lightbulb', hue.grey)],
    clue: ['clue', disc('lightbulb', hue.amber)],
    business: ['business', disc('handshake', hue.red)],
    warehouse: ['warehouse', disc('warehouse', hue.blue)],
    visit_project: ['visit_project', disc('crane-tower', hue.orange)],
    visit_merchant: ['visit_merchant', disc('storefront', hue.blue)],
    visit_customer: ['visit_customer', disc('user', hue.red)],
    order: ['order', disc('clipboard-text', hue.grey)],
    order_active: ['order_active', disc('clipboard-text', hue.blue)],
  }),

  ...folder('new-icons', {
    new_phone: ['phone', flat('phone', blue)],
    new_mail: ['mail', flat('envelope-simple', blue)],
    new_order_finish: ['order_finish', mark('check-circle', green)],
    new_copy: ['copy', flat('copy', blue)],
    new_edit: ['edit', flat('note-pencil', dim)],
    new_more: ['more', flat('dots-three-vertical', ink, 'bold')],
    new_like: ['like', flat('thumbs-up', dim)],
    new_favorite: ['favorite', flat('heart', dim)],
    new_edit_pen: ['edit_pen', flat('pencil-simple', dim)],
    new_del: ['del', mark('minus-circle', red)],
    new_check: ['check', mark('check-circle', red)],
    new_check_not: ['check_not', mark('circle', pale, 'regular')],
    new_check_unable: ['check_unable', mark('circle', '#E8E8E8')],
    new_empty: ['empty', scene('users-three', 'minus-circle')],
    new_edit_o: ['edit_o', flat('pencil-simple-line', dim)],
    new_info: ['info', flat('info', grey)],
    new_close: ['close', mark('x-circle', pale)],
    new_cancel: ['cancel', mark('x-circle', alert)],
    back_bill: ['back', paymentGround()],
    codebackg: ['codebackg', receiptBand()],
    codebackg2: ['codebackg2', receiptEdge()],
    bill_logo: ['logo', wordmark('澜栖')],
    bill_code: ['code', flat('qr-code')],
    loading3: ['loading3', spinner()],
  }),

  ...folder('business-icons', {
    business_list_icon: ['business', disc('handshake', hue.red)],
    business_list_gray_icon: ['business_gray', disc('handshake', hue.grey)],
    defeat_icon: ['fail', menu('flag')],
    profit_icon: ['profit', menu('chart-line-up')],
    order_icon: ['order', menu('clipboard-text')],
    contract_icon: ['contract', menu('file-text')],
    edit_icon: ['edit', menu('pencil-simple')],
    device_default_icon: ['device_default', disc('bulldozer', hue.orange)],
    bussiness_approval_icon: ['approval_icon', disc('stamp', hue.violet)],
  }),

  ...folder('contract-icons', {
    contract_list_icon: ['contract', disc('file-text', hue.blue)],
  }),

  ...folder('workbench', {
    workbench_customer: ['customer', tile('users', hue.red)],
    workbench_project: ['project', tile('crane-tower', hue.orange)],
    workbench_merchant: ['merchant', tile('storefront', hue.blue)],
    workbench_visit: ['visit', tile('map-pin-area', hue.green)],
    workbench_device: ['device', tile('bulldozer', hue.amber)],
    workbench_clue: ['clue', tile('lightbulb', hue.amber)],
    workbench_business: ['business', tile('handshake', hue.red)],
    workbench_order: ['order', tile('clipboard-text', hue.blue)],
    workbench_contract: ['contract', tile('file-text', hue.green)],
    workbench_approve: ['approve', tile('stamp', hue.violet)],
    workbench_entry: ['entry', tile('sign-in', hue.green)],
    workbench_exit: ['exit', tile('sign-out', hue.orange)],
    workbench_operator: ['operator', tile('steering-wheel', hue.green)],
    workbench_work_order: ['work_order', tile('receipt', hue.orange)],
    workbench_enterprise: ['enterprise', tile('buildings', hue.blue)],
    workbench_job: ['job', tile('identification-badge', hue.violet)],
    apply_suspension: ['apply_suspension', tile('pause-circle', hue.red)],
    workbench_device_supply: ['device_supply', tile('truck', hue.red)],
    workbench_customer_service: ['customer_service', tile('headset', hue.blue)],
    workbench_query_price_tool: ['query-price-tool', tile('calculator', hue.violet)],
  }),

  ...folder('mine', {
    mine_icon_commission: ['mine_icon_commission', flat('percent', red)],
    mine_icon_my_channel: ['mine_icon_my_channel', flat('users-three', red)],
    mine_icon_invitation_code: ['mine_icon_invitation_code', flat('qr-code', red)],
    mine_icon_setting: ['mine_icon_setting', flat('gear-six')],
  }),

  ...folder('order-icons', {
    order_alert_tip: ['alert_tip', disc('bell-ringing', hue.orange)],
    order_online_sign_gray: ['online_sign_gray', tile('device-mobile', hue.grey)],
    order_online_sign_nor: ['online_sign_nor', tile('device-mobile', hue.blue)],
    order_offline_sign: ['offline_sign', tile('pen-nib', hue.orange)],
    order_offline_sign_gray: ['offline_sign_gray', tile('pen-nib', hue.grey)],
    order_create_success: ['success', mark('check-circle', green)],
    order_info_tip: ['info', mark('info', blue)],
    order_help_circle: ['help-circle', flat('question', grey)],
  }),

  ...folder('deskSchedule-icon', {
    desk_schedule_icon: ['cdate', disc('calendar-check', hue.orange)],
  }),

  ...folder('operator-icons', {
    operater_list_icon: ['operater_list_icon', disc('steering-wheel', hue.green)],
  }),

  ...folder('status', {
    status_wait_check: ['wait_check', stamp('待审核', orange)],
    status_wait_confirm: ['wait_confirm', stamp('待确认', blue)],
    status_confirmed: ['confirmed', stamp('已确认', green)],
    status_reject: ['reject', stamp('已驳回', alert)],
  }),

  ...folder('card-icons', {
    rectangle_blue: ['rectangle_blue', ribbon('blue')],
    rectangle_blue_full: ['rectangle_blue_full', fullRibbon('blue')],
    rectangle_yellow: ['rectangle_yellow', ribbon('yellow')],
    rectangle_yellow_full: ['rectangle_yellow_full', fullRibbon('yellow')],
  }),

  ...folder('suspension-icons', {
    suspension_1: ['suspension_1', tile('cloud-lightning', hue.violet)],
    suspension_2: ['suspension_2', tile('hand-palm', hue.blue)],
    suspension_newyear: ['suspension_newyear', tile('confetti', hue.red)],
    suspension_repair: ['suspension_repair', tile('wrench', hue.orange)],
  }),

  ...folder('new-option-icon', {
    new_option_icon_close: ['icon_close', menu('x-circle')],
    new_option_icon_edit: ['icon_edit', menu('pencil-simple')],
    new_option_icon_replace: ['icon_replace', menu('user-switch')],
    new_option_icon_share: ['icon_share', menu('share-fat')],
  }),
];

/** The pictures of the debugging console, which only test builds have. */
export const debugPictures: Picture[] = folder('', { debug_logo: ['debug_logo', disc('bug', hue.violet)] });
