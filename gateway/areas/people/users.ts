import { refuse } from '../../refuse';
import { type Role, roles } from './roles';

export interface User {
  id: string;
  mobile: string;
  realName: string;
  deptName: string;
  roles: Role[];
  /** The permission codes of all roles. */
  codes: string[];
}

const user = (id: string, mobile: string, realName: string, deptName: string, ...assigned: Role[]): User => ({
  id,
  mobile,
  realName,
  deptName,
  roles: assigned,
  codes: [...new Set(assigned.flatMap(role => roles[role].codes))],
});

/** The first four are the sample accounts of the README; the others are their colleagues and can sign in too. */
export const users = [
  user('1001', '13800000001', '陈志远', '华东销售部', 'SALES_BD'),
  user('1002', '13800000002', '林晓燕', '华东招商部', 'MERCHANTS_BD'),
  user('1003', '13800000003', '沈建国', '华东交付部', 'DELIVER_BD'),
  user('1004', '13800000004', '赵敏', '市场部', 'CRM_USER'),
  user('1005', '13800000005', '刘海波', '华东销售部', 'SALES_BD'),
  user('1006', '13800000006', '孙丽娜', '华南销售部', 'SALES_BD'),
  user('1007', '13800000007', '周伟', '华南销售部', 'SALES_BD', 'MERCHANTS_BD'),
  user('1008', '13800000008', '吴桂芳', '华南招商部', 'MERCHANTS_BD'),
  user('1009', '13800000009', '郑凯', '华东招商部', 'MERCHANTS_BD'),
  user('1010', '13800000010', '黄立新', '华南交付部', 'DELIVER_BD'),
  user('1011', '13800000011', '何俊', '华东销售部', 'SALES_BD'),
  user('1012', '13800000012', '高洁', '华东销售部', 'SALES_BD'),
  user('1013', '13800000013', '罗斌', '华南销售部', 'SALES_BD'),
  user('1014', '13800000014', '宋佳', '华南销售部', 'SALES_BD'),
];

/** The user of requests without a login. */
export const nobody = user('', '', '', '');

/** The users who hold the role. */
export const usersWithRole = (role: string) =>
  users.filter(({ roles }) => roles.some(assigned => assigned === role));

export const findUser = (by: Partial<Pick<User, 'id' | 'mobile'>>): User =>
  users.find(({ id, mobile }) => id === by.id || mobile === by.mobile) ?? refuse('用户不存在');
