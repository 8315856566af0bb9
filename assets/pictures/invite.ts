/*
 * Draws the banners, titles and small marks for inviting friends and for daily sharing. Banners
 * and titles come from the shared poster helpers, and the rest is composed here from basic shapes.
 */
import { box, carved, drawing, fluent, gradient, line, round, svgFile, textPicture, worded } from '../kit/draw'
import { banner, type PosterColors, posterArt, posterTitle } from '../kit/draw/poster'
import { type Pictures, say } from '../kit/recipe'

/**
 * Each colour pair serves both a banner and its title, so changing it here keeps the two matched.
 */
const ROSE: PosterColors = ['#ffb1a6', '#dc4f7c']
const SKY: PosterColors = ['#9fe6ff', '#2f88dd']

/**
 * `posterArt` takes either the name of an emoji or a finished drawing such as the open chest. In
 * `invite/place.png` the dashed box is inset by 9 on every side: 9 + 76 + 9 = 94.
 */
export default {
  'res/icon/invite/banner.png': banner(
    { colors: ROSE },
    posterArt('love-letter', 120, 440, 100, -16),
    posterArt('wrapped-gift', 200, 556, 150, 6),
    posterArt('spiral-shell', 76, 448, 204, -10),
  ),
  'res/icon/invite/title.png': posterTitle(say('邀请好礼', '邀請好禮', 'Invite Friends'), ROSE),
  'res/icon/share_activity/banner.png': banner(
    { colors: SKY },
    posterArt(svgFile('chest-open'), 210, 548, 150, 4),
    posterArt('party-popper', 104, 434, 184, -8),
  ),
  'res/icon/share_activity/meirifenxiang.png': posterTitle(say('每日分享', '每日分享', 'Daily Share'), SKY),
  'res/icon/share_activity/fenghoujiangli.png': worded(say('丰厚奖励', '豐厚獎勵', "Today's Rewards"), text =>
    textPicture(text, { size: 32, fill: ['#fffbe0', '#ffe06a', '#ffab2e'], outline: '#7a3208', stroke: 7, shadow: 2 }),
  ),
  'invite/place.png': drawing(
    94,
    94,
    box(0, 0, 94, 94, 28, gradient(['#d3b582', '#e3caa0']), carved(3)),
    box(9, 9, 76, 76, 20, 'none', 'stroke="#b08a58" stroke-width="3" stroke-dasharray="9 7" stroke-linecap="round"'),
  ),
  'invite/reached.png': round('green', 36, line('M-7,0 L-2,5 L7,-5', '#fffbea', 4.5)),
  'invite/friends.png': fluent('handshake', { size: 120 }),
} satisfies Pictures
