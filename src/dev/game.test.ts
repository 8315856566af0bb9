import { expect, test } from 'vitest'
import { pass } from './frames'
import { closeScreens, listScreens, openScreen } from './openings'
import { differences, stateOfControllers, stateOfHub } from './state'
import { game, logIn, reconnect, useGame } from './test-game'
import { appendFileSync, writeFileSync } from 'node:fs'
import { findStaleDots, met_dots } from './dots'
import { isPlaying, tapOn } from './tapping'
import { open_views } from '../ui/LiveViews'
import { FunctionRemindType } from '../declarations/FunctionRemindType'
import items from '../../generated/items'
import { countOf, give, takeAll } from '../../server/rules/goods'
import { advance } from '../../server/clock'
import { shownBelow } from './shown'
import { isScreenOpen } from './openings'
import { clock, stage } from '../engine'
import { remind_table } from '../main/remind/remind_table'

useGame()
const state = () => ({ ...stateOfControllers(), ...stateOfHub(), views: [...open_views].map(v=>v.scene_name).join() })
writeFileSync('/tmp/seams.out','')
const out=(...l:string[])=>l.length&&appendFileSync('/tmp/seams.out',l.join('\n')+'\n')
const keys=()=>listScreens().filter(key=>!/^(AgeLimitTipsDialog|AgreementDialog|BaseBoardView|Loading.*|LoginView|RoleCreateView|OfflineView|main_navigate)$/.test(key))
const show=async(key:string)=>{ try { await closeScreens(); await openScreen(key); await pass(500); return true } catch (e) { out(`${key} ${e}`.slice(0,100)) } }

test('taps', async () => {
  const t=performance.now()
  await logIn('ann')
  await logIn('ann')
  const fresh = state()
  await logIn('rich')
  out(...findStaleDots())
  for (const key of keys()) {
    if (/Test|Setting|Server/.test(key)) continue
    const round={key,seed:1,tapped:[],has_way_back:true}
    for (let through=false;!through;) {
      if (!isPlaying()) {out('relogin after '+key+round.tapped.at(-1)); await logIn('rich')}
      if (!await show(key)) break
      out(...findStaleDots().map(d=>`${key} opening: ${d}`))
      const n=round.tapped.length
      through=await tapOn(round); await pass(1000)
      out(...findStaleDots().map(d=>`${key} ${round.tapped.slice(n).slice(-3)}: ${d}`))
    }
  }
  out('unmet '+Object.keys(remind_table).map(k=>FunctionRemindType[+k]).filter(k=>!met_dots.has(k!)))
  await show('MountBaseView')
  await logIn('ann')
  out(`all ${performance.now()-t}`,...differences(state(), fresh))
}, 400000)

test('reconnect', async()=>{
 for (const account of ['rich','bob']) for (const s of [0,86400,5*86400]) {
  await logIn(account)
  await reconnect(()=>{ advance(s); if (s&&account=='bob') game.role('bob')!.level+=12 })
  const found=state()
  await logIn(account)
  out(`== reconnect ${account} ${s}`,...differences(found,state()))
 }
})

test('open', async()=>{
  await logIn('rich')
  const texts=(key)=>[...shownBelow(stage,key)].map(n=>n.text).filter(Boolean)
  for (const key of keys()) {
    if (!await show(key)) continue
    const before=texts(key)
    await reconnect(()=>{})
    const after=texts(key)
    const lost=before.filter(t=>!after.includes(t)), won=after.filter(t=>!before.includes(t))
    if (!isScreenOpen(key)) out(key+' closed')
    else if (lost.length) out(`${key}: -${lost.slice(0,5)} +${won.slice(0,5)}`)
  }
},300000)

test.skip('dots', async()=>{
  await logIn('rich')
  const role=game.role('rich')!
  const ids=Object.keys(items).map(Number)
  const places=[...new Set(Object.values(remind_table).map(c=>c.sort=='main'?'main_navigate':c.sort=='tab'?c.tab_view_key:c.view_key))]
  const t=performance.now()
  for (const key of places) {
    if (!await show(key)) continue
    findStaleDots()
    const had=ids.map(id=>[id,countOf(role,id)] as [number,number]).filter(g=>g[1]>0)
    const wait=(s:number)=>()=>{advance(s);clock.step(s*1000)}
    for (const [what,f] of Object.entries({take:()=>takeAll(role,had),give:()=>give(role,had),hour:wait(3600),...(key=='main_navigate'?{h2:wait(3600*8),day:wait(86400),d2:wait(86400),d6:wait(6*86400)}:{})})) {
      f(); await pass(2500); if(!isPlaying()) out('lost')
      out(...findStaleDots().map(d=>`${key} ${what}: ${d}`))
    }
  }
  out(`dots ${performance.now()-t}`)
})
