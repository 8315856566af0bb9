/*
 * Tells the development tools how to bring up each of the tower's screens. Most open with a tap on
 * a button of the main view; the offer and the purchase need some preparation first.
 */
import { ChallengeStatus, TrainReqType } from '../../declarations/features/tower'
import { ShopPriceType, ShopType } from '../../declarations/shop'
import { byTap, type Openings, openScreen, until } from '../../dev/openings'
import { registry } from '../../registry'
import { UICreater } from '../../ui/base/UICreater'
import { ctrl, Request } from './screen_parts'

const MAIN = 'TrialTowerMainView'
/** So that the slots have something to show. */
const PIECES = 3

/**
 * Starts a jump only if one is possible; otherwise the offer opens on the run as it stands.
 */
async function openOffer(): Promise<void> {
  const data = ctrl().GetData()
  if (data.CanJump()) {
    Request(TrainReqType.TRT_ENTRUST, 0)
    for (let i = 0; i < PIECES; i++) Request(TrainReqType.TRT_CHOOSE_EQUIP, 0)
    // Waits for both the new status and the rewards window, which is then removed so that it does
    // not stay open over the offer.
    await until(
      () => data.challenge_status === ChallengeStatus.CHOOSE_EQUIP && UICreater.IsViewOpen('GetNewItemView'),
      () => 'The jump got no answer',
    )
    UICreater.DestroyView('GetNewItemView')
  }
  await openScreen(MAIN)
  ctrl().OpenEquipView()
}

async function openPurchase(): Promise<void> {
  await openScreen('TrialTowerShopDialog')
  const { item_id, item_num, price, week_num } = registry.ShopCtrl.GetInstance()
    .GetData()
    .GetShopItemList(ShopType.ST_TRAIN_SHOP)[0]!
  const price_type = ShopPriceType.SPT_TRAIN_COIN
  // With 0 bought, a limited item is never shown as used up.
  ctrl().OpenTrialTowerShopBuyView({ item: [item_id, item_num], price, price_type, bought: 0, limit: week_num })
}

export default {
  MonsterAttrPopupDialog: byTap(MAIN, 'btn_detail'),
  TrialTowerJumpView: byTap(MAIN, 'btn_jump'),
  TrialTowerRankDialog: byTap(MAIN, 'btn_rank'),
  TrialTowerShopDialog: byTap(MAIN, 'btn_shop'),
  TrialTowerShopBuyDialog: openPurchase,
  TrialTowerEquipView: openOffer,
} satisfies Openings
