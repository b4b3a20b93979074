import { omit } from 'es-toolkit';
import { makeObservable, observableRef, runInAction } from 'mobx';
import { api } from '@/api/api';
import type { ReplyOf } from '@/api/Calls';
import { messageOf } from '@/api/messageOf';
import { BaseStoreClass } from './BaseStoreClass';

type DeviceCategory = ReplyOf<'merchantCenter.device.enableTree'>[number];

const CATEGORY = 'deviceCategoryIds';
const AMOUNT = 'deviceAmount';

/** A device demand that is saved with a clue. */
interface ClueDevice {
  deviceCategoryIds?: string[];
  deviceCategoryName?: string;
  deviceAmount?: number;
}

const categoryField = (options: DeviceCategory[], chosen?: { label?: string; value: string[] }) => ({
  title: '设备需求',
  required: true,
  placeholder: '请选择',
  valueType: 'picker' as const,
  type: 'multi' as const,
  itemKey: 'name',
  itemValue: 'ids',
  childrenKey: 'subNode',
  options,
  defaultValue: chosen,
});

const amountField = (onRightTitlePress: (field: string) => void) => ({
  title: '设备台量',
  required: true,
  splitLine: true,
  unit: '台',
  valueType: 'number' as const,
  defaultValue: 1,
  min: 1,
  rules: [{ type: 'integer' as const, min: 1, max: 999999 }],
  maxLength: 6,
  rightTitle: '删除设备',
  rightTitleStyle: { color: 'red' as const },
  onRightTitlePress,
});

type DeviceField = ReturnType<typeof categoryField> | ReturnType<typeof amountField>;

/**
 * The device demands of a clue, as pairs of form fields: category and number. No screen uses this store so far: the
 * clue form has its own `clueFields`.
 */
class ClueStore extends BaseStoreClass {
  devicesFields: Record<string, DeviceField> = {};
  categoryData: DeviceCategory[] = [];
  /** The form that shows the fields. */
  devicesRef?: { removeData: (fields: string[]) => void };
  /** The template of all fields for a number of devices. */
  readonly deviceAmountField = amountField(field => this.onDelete(field));

  constructor() {
    super();
    makeObservable(this, { devicesFields: observableRef });
    this.clear();
  }

  /** Loads the categories, and adds them to fields that already exist. */
  async getOptions(): Promise<void> {
    try {
      const categories = await api.merchantCenter.device.enableTree();
      this.categoryData = categories;
      const fields = Object.entries(this.devicesFields).map(([key, field]) => [
        key,
        'options' in field ? { ...field, options: categories } : field,
      ]);
      this.show(Object.fromEntries(fields) as Record<string, DeviceField>);
    } catch (error) {
      $toast(messageOf(error));
    }
  }

  /** Resets the form to one empty pair. */
  clear(): void {
    this.show(this.pair('1'));
  }

  addDevice(): void {
    this.show({ ...this.devicesFields, ...this.pair(String(Date.now())) });
  }

  deleteDevice(suffix: string): void {
    const fields = [AMOUNT + suffix, CATEGORY + suffix];
    this.show(omit(this.devicesFields, fields));
    this.devicesRef?.removeData(fields);
  }

  /** Shows the saved demands of a clue. */
  setDevicesData(demands: ClueDevice[] = []): void {
    const now = Date.now();
    const pairs = demands.flatMap((demand, index) => Object.entries(this.pair(`${now}${index}`, demand)));
    this.show(Object.fromEntries(pairs));
  }

  private pair(suffix: string, demand?: ClueDevice): Record<string, DeviceField> {
    const { deviceCategoryIds: value, deviceCategoryName: label, deviceAmount = 1 } = demand ?? {};
    return {
      [CATEGORY + suffix]: categoryField(this.categoryData, value && { label, value }),
      [AMOUNT + suffix]: { ...this.deviceAmountField, defaultValue: deviceAmount },
    };
  }

  private onDelete(field: string): void {
    if (Object.keys(this.devicesFields).length === 2) $toast('至少保留一个设备需求');
    else this.deleteDevice(field.slice(AMOUNT.length));
  }

  private show(fields: Record<string, DeviceField>): void {
    runInAction(() => (this.devicesFields = fields));
  }
}

export const clueStore = new ClueStore();
