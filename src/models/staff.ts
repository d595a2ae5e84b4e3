import type { Flag, Id } from './common'

/** A staff account; its `password` travels as a digest. */
export interface StaffRecord {
  staff_id?: Id
  staff_name: string
  mobile: string
  uname?: string
  password?: string
  staff_state_id?: number
  staff_code?: Id
  staff_work_number?: Id
  /** joined by commas */
  role_ids?: string
  role_list?: { role_id: Id, role_name: string }[]
}

export interface RoleRecord { role_id: Id, role_name: string, role_code?: string, role_limit_list?: { limit_id: Id }[] }
/** `limit_ids`: joined by commas */
export interface RoleForm { role_id?: Id, role_name: string, role_code: string, limit_ids: string }

export interface PermissionNode { limit_id: Id, menu_name: string, children?: PermissionNode[] | null }

/** The first of a shop's list answers its customers. */
export interface ServicePersonRecord { clerk_id: Id, clerk_name: string, member_id: Id }

export interface ShopClerkRow {
  clerk_id: Id
  member_id: Id
  uname: string
  mobile: string
  role?: string
  /** picture address */
  src?: string
  role_id?: Id
  org_id?: Id
  org_name?: string
}

export interface SysLogRow { create_user_name: string, create_time: string, ip_addr: string, os_name: string, module_name?: string }

/** A salesman. */
export interface ClerkRecord {
  clerk_id: Id
  clerk_name: string
  /** on staff who are no salesmen yet */
  staff_name?: string
  member_id: Id
  mobile?: string
  face?: string
  org_name?: string
  clerk_grade_id?: Id
  clerk_grade_name?: string
  /** 1 staff, 2 salesman */
  clerk_type_id?: number
  invitation_code?: string
  invitation_url?: string
  is_open_rebate?: Flag
}
export interface ClerkForm { clerk_id?: Id, member_id: Id, clerk_grade_id: Id, is_open_rebate?: Flag }

export interface ClerkGrade {
  clerk_grade_id: Id
  clerk_grade_name: string
  is_credit: Flag
  /** smallest and largest amount, joined by a comma */
  credit_interval?: string
  /** JSON text: `clerk_id` and `clerk_name` of the approvers, in order */
  approver_json?: string
  clerk_num?: number
  update_time?: string
}

export interface WorkbenchMenu { id: Id, code: string, title: string, icon?: string, is_selected?: Flag }
export interface WorkbenchMenuGroup { menu_type_id: Id, menu_type_name: string, menus: WorkbenchMenu[] }
