/** How many seconds a skeleton that nobody uses is kept: by its file, else by its folder. */
export default {
  path: {
    'res/spine/model/item/jiemianjiazai/jiemianjiazai.sk': 5,
    'res/spine/effect/scene/eff_shoulie1/eff_shoulie1.sk': 120,
    'res/spine/effect/scene/eff_shoulie1/eff_shoulie2.sk': 120,
    'res/spine/effect/scene/eff_shoulie1/eff_shoulie.sk': 120,
    'res/spine/effect/ui/ui_wenzipiaodai/ui_wenzipiaodai.sk': 3600,
    'res/spine/effect/ui/ui_dengjitisheng/ui_dengjitisheng.sk': 3600,
    'res/spine/effect/ui/jiazaizhong/jiazaizhong.sk': 3600,
    'res/spine/effect/ui/ui_zhandoujieguo/ui_zhandoujieguo.sk': 3600,
    'res/spine/effect/ui/ui_zhandoushengli/ui_zhandoushengli.sk': 3600,
    'res/spine/effect/ui/ui_zhandoushibai/ui_zhandoushibai.sk': 3600,
  },
  dir: {
    'model/item': 120,
    'model/mount': 120,
    'model/pet': 300,
    'model/prey': 120,
    'model/role': 7200,
    'model/wing': 120,
    'effect/scene': 7200,
    'effect/ui': 120,
  },
  default: 120,
}
