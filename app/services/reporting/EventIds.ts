import { mapValues } from 'es-toolkit';

export interface AnalyticsEvent {
  eventId: string;
  eventLabel: string;
}

const LABELS = {
  Home: {
    ope_home_sw: '运营端_首页_曝光',
    ope_home_contactcs_ck: '联系客服_入口点击量',
    ope_home_contactcsreminder_sw: '联系客服_小红点曝光',
  },
  QrCode: {
    scan_qrcode_sw: '扫一扫页面展示',
    scan_qrcode_flashlight_ck: '手电筒点击',
    scan_qrcode_inputid_ck: '输入码ID点击',
  },
  Device: {
    ope_input_devinfo_sw: '设备信息录入页面展示',
    ope_input_devinfoerr_sw: '设备信息页-报错',
    ope_bindsuc_sw: '绑定成功页',
    ope_bindsuc_editinfo_ck: '绑定成功页-编辑设备信息点击量',
    ope_onsale_ck: '绑定成功页-操作上架',
    ope_bindsuc_offshell_ck: '绑定成功页-操作下架',
    ope_bindnextdev_ck: '绑定成功页-再绑下一个',
    ope_dev_mgstock_sw: '设备库存管理页',
    ope_mgstock_onsale_ck: '库存管理-操作上架',
    ope_mgstock_offshell_ck: '库存管理-操作下架',
    ope_mgstock_editdevinfo_ck: '库存管理-编辑设备信息',
    ope_mgstock_edit_ck: '库存管理-修改库存',
    ope_mgstock_detail_ck: '库存管理-查看详情',
    ope_cancelbind_ck: '解绑点击量',
    ope_cancelbind_cancel_ck: '解绑弹窗取消按钮',
    ope_confirm_ck: '解绑弹窗确定按钮',
  },
  Enter: {
    serv_enter_issue_write_ck: '其他设备',
    serv_enter_issue_scan_ck: '扫码设备',
    serv_enter_check_ck: '进场-交付扫码核对',
    serv_enter_recheck_ck: '进场-交付重新核对',
    serv_enter_refuse_ck: '进场-交付拒绝进场',
    serv_enter_qrdevice_edit_ck: '进场-交付修改实例设备',
    serv_enter_device_edit_ck: '进场-交付修改其他设备',
  },
  Exit: {
    serv_back_check_ck: '退场-交付扫码核对',
    serv_back_device_cancel_ck: '退场-交付取消退场',
  },
  WorkOrder: {
    ope_home_tbdcheck_ck: '台班单管理点击',
  },
  Deeplink: {
    ope_deeplink_sw: 'Deeplink处理',
  },
};

type Events<Labels> = { [Group in keyof Labels]: { [Id in keyof Labels[Group]]: AnalyticsEvent } };

/** The app's analytics events by group and id: `EventIds.QrCode.scan_qrcode_sw`. */
export const EventIds = mapValues(LABELS, (group: Record<string, string>) =>
  mapValues(group, (eventLabel, eventId) => ({ eventId, eventLabel })),
) as Events<typeof LABELS>;
