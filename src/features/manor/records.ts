/*
 * Turns the server's manor messages into plain objects, one reader for each kind of record. A
 * reader takes its values off the given Protocal in the order in which the message holds them,
 * then gathers them under their names. Larger records call ReadRoleId or ReadUserInfo in the midst
 * of their own reads. The record types are derived from the readers, so a field added to a
 * returned object is in its type as well.
 */
import type { ManorSnatchRecordType } from '../../declarations/features/manor'
import type { Protocal } from '../../net/Protocal'
import { RoleId } from '../../net/RoleId'

/** What the server tells of manors. Levels count from 0, times are the server's seconds and 0 is none. */

export const ReadRoleId = (protocal: Protocal): RoleId => new RoleId().ReadFromProtocal(protocal)

export type ManorInfo = ReturnType<typeof ReadManorInfo>
export function ReadManorInfo(protocal: Protocal) {
  // The names on the left pair up with the codes of the format by position: 'cccch' fills five
  // names. In the formats below `s64` is one code, so 's64ii' fills three. A code added or dropped
  // without its name shifts the values after it.
  const [manor_level, own_worker_num, buy_worker_num, collecting_worker_num, worker_fatigue] = protocal.ReadFMT('cccch')
  const [first_refresh_resource, free_refresh_resource_count, refresh_resource_count] = protocal.ReadFMT('cci')
  const [next_search_near_user_time] = protocal.ReadFMT('I')
  const workers = { own_worker_num, buy_worker_num, collecting_worker_num, worker_fatigue }
  const refreshes = { first_refresh_resource, free_refresh_resource_count, refresh_resource_count }
  return { manor_level, ...workers, ...refreshes, next_search_near_user_time }
}

export type ManorUserInfo = ReturnType<typeof ReadUserInfo>
export function ReadUserInfo(protocal: Protocal) {
  const user_id = ReadRoleId(protocal)
  const [user_name, professional, avatar] = protocal.ReadFMT('s64ii')
  return { user_id, user_name, professional, avatar }
}

/** A contest that the player has a part in, at home or abroad. */
export type ManorCollectInfo = ReturnType<typeof ReadCollectInfo>
export function ReadCollectInfo(protocal: Protocal) {
  const resource_user_id = ReadRoleId(protocal)
  const [resource_user_name, resource_key, resource_id, resource_level, my_worker_num] = protocal.ReadFMT('s64ihcc')
  const rival_user_id = ReadRoleId(protocal)
  // The avatar and profession are 'hh' here, 'ii' in ReadUserInfo and 'ic' in ReadUserResource.
  // The same kind of field has its own format in each record, so the readers can't share one.
  const [rival_user_name, rival_avater, rival_professional, rival_worker_num] = protocal.ReadFMT('s64ihh')
  const [collect_speed, collect_end_time, speed_up_rate] = protocal.ReadFMT('iIi')
  const resource = { resource_user_id, resource_user_name, resource_key, resource_id, resource_level }
  const rival = { rival_user_id, rival_user_name, rival_avater, rival_professional, rival_worker_num }
  return { ...resource, my_worker_num, ...rival, collect_speed, collect_end_time, speed_up_rate }
}

/** A cart of a manor. Its distance is that at `collect_start_time`. */
export type ManorUserResource = ReturnType<typeof ReadUserResource>
export function ReadUserResource(protocal: Protocal) {
  const [resource_key, resource_id, resource_level, resource_distance] = protocal.ReadFMT('hcci')
  const [owner_worker_num, owner_worker_fatigue] = protocal.ReadFMT('hh')
  const snatcher_user_id = ReadRoleId(protocal)
  const [snatcher_user_name, snatcher_avatar, snatcher_professional] = protocal.ReadFMT('s64ic')
  const [snatcher_worker_num, snatcher_worker_fatigue] = protocal.ReadFMT('ch')
  const [collect_speed, collect_start_time, collect_end_time] = protocal.ReadFMT('iII')
  // The reading is done by now. These groups just shape the result, so their order is free, unlike
  // that of the reads above.
  const resource = { resource_key, resource_id, resource_level, resource_distance }
  const snatcher = { snatcher_user_id, snatcher_user_name, snatcher_avatar, snatcher_professional }
  const workers = { owner_worker_num, owner_worker_fatigue, snatcher_worker_num, snatcher_worker_fatigue }
  return { ...resource, ...snatcher, ...workers, collect_speed, collect_start_time, collect_end_time }
}

export type ManorSnatchRecord = ReturnType<typeof ReadSnatchRecord>
export function ReadSnatchRecord(protocal: Protocal) {
  // Takes its fields off first, as the rest of the record follows them.
  const user = ReadUserInfo(protocal)
  const [resource_id, resource_level, snatch_type, record_time] = protocal.ReadFMT('hccI')
  return { ...user, resource_id, resource_level, snatch_type: snatch_type as ManorSnatchRecordType, record_time }
}
