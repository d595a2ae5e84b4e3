/*
 * Turns short text lines into a three-level category tree and returns that tree from four routes.
 * The tree is built once, at load, by nested calls of category, each handing its path down to the
 * level below. The routes ignore their parameters, so the client gets the whole tree whichever
 * parent it asks for.
 */
import type { Area } from '../demo'

/** Platform categories, three levels: "second: third third …" */
const names: Record<string, string[]> = {
  新鲜水果: [
    '苹果: 红富士 冰糖心 嘎啦果 花牛苹果 青苹果 苹果礼盒',
    '柑橘: 冰糖橙 沃柑 褚橙 砂糖橘 血橙 柠檬 葡萄柚',
    '热带水果: 香蕉 芒果 菠萝 火龙果 百香果 榴莲 山竹 释迦',
    '浆果: 蓝莓 草莓 树莓 桑葚 葡萄 阳光玫瑰',
    '瓜类: 西瓜 哈密瓜 甜瓜 木瓜',
    '核果: 水蜜桃 油桃 樱桃 李子 杏 杨梅',
  ],
  新鲜蔬菜: [
    '叶菜: 大白菜 小白菜 菠菜 生菜 油麦菜 空心菜 芹菜 韭菜',
    '根茎: 土豆 胡萝卜 白萝卜 红薯 山药 莲藕 洋葱 生姜 大蒜',
    '茄果: 番茄 茄子 青椒 小米辣 黄瓜 南瓜 冬瓜 苦瓜',
    '菌菇: 松茸 牛肝菌 鸡枞 见手青 香菇 平菇 金针菇 杏鲍菇',
    '豆类: 四季豆 豌豆 蚕豆 毛豆 豆芽',
  ],
  粮油干货: [
    '大米: 东北大米 云南软米 糯米 紫米 香米',
    '面粉面条: 小麦粉 挂面 米线 饵丝 饵块',
    '食用油: 菜籽油 花生油 核桃油 山茶油 调和油',
    '干货: 干辣椒 花椒 草果 八角 木耳 干菌 核桃 红枣',
  ],
  肉禽蛋奶: [
    '猪肉: 五花肉 排骨 里脊 火腿 腊肉 香肠',
    '牛羊肉: 牛腩 牛腱 牛干巴 羊排 羊腿',
    '禽肉: 土鸡 乌骨鸡 鸭 鹅 鸡翅 鸡腿',
    '蛋: 鸡蛋 鸭蛋 鹌鹑蛋 松花蛋 咸鸭蛋',
    '奶: 纯牛奶 酸奶 乳扇 乳饼 奶粉',
  ],
  茶叶饮品: [
    '普洱茶: 生茶饼 熟茶饼 散茶 沱茶 小青柑',
    '红茶: 滇红 正山小种 祁门红茶',
    '绿茶: 碧螺春 龙井 毛峰',
    '咖啡: 咖啡生豆 咖啡熟豆 挂耳咖啡 速溶咖啡',
  ],
  农资: [
    '肥料: 复合肥 尿素 有机肥 水溶肥 叶面肥 微生物肥',
    '农药: 杀虫剂 杀菌剂 除草剂 植物生长调节剂',
    '种子种苗: 玉米种子 水稻种子 蔬菜种子 花卉种苗 果树苗 马铃薯种薯',
    '农膜: 地膜 棚膜 防草布 遮阳网 防虫网',
    '灌溉: 滴灌带 喷头 水泵 水管 过滤器 施肥机',
  ],
  农机具: [
    '耕整机械: 微耕机 旋耕机 犁 起垄机',
    '植保机械: 电动喷雾器 植保无人机 打药机',
    '收获机械: 收割机 脱粒机 玉米剥皮机 花生摘果机',
    '手工农具: 锄头 镰刀 铁锹 修枝剪 采果器',
  ],
  鲜花绿植: [
    '鲜切花: 玫瑰 百合 康乃馨 洋桔梗 绣球 满天星',
    '绿植: 绿萝 发财树 龟背竹 多肉植物',
    '园艺资材: 花盆 营养土 花肥 保鲜剂 包装纸',
  ],
  包装物流: [
    '包装: 纸箱 泡沫箱 网套 周转筐 真空袋 胶带',
    '冷链: 冰袋 保温袋 保温箱',
  ],
  推荐分类: [],
}

/** in use, applied for, refused, never applied for */
const states = [0, 0, 0, 1, 3, undefined, undefined, undefined]

interface Category { category_id: number, name: string, category_path: string, goods_type: string, shop_category_state_id?: number, children: Category[] | null }

/**
 * Ids follow the order of the names above. Inserting a name shifts the ids, paths and states of
 * the categories after it.
 */
let count = 0
/**
 * Takes its id before building its children, so parents are numbered ahead of them: the first
 * three levels get 1, 2 and 3, and the third has the path 0|1|2|3|. The children come from a
 * callback because they need the finished path. Having none is expressed as null, as for 推荐分类.
 */
const category = (name: string, path: string, below: (path: string) => Category[] = () => []): Category => {
  const category_id = ++count
  const category_path = `${path}${category_id}|`
  const children = below(category_path)
  return { category_id, name, category_path, goods_type: 'NORMAL', shop_category_state_id: states[category_id % states.length], children: children.length ? children : null }
}

const categories = Object.entries(names).map(([first, seconds]) => category(first, '0|', path => seconds.map((text) => {
  const [second, thirds] = text.split(': ')
  return category(second, path, path => thirds.split(' ').map(third => category(third, path)))
})))

export const categoriesArea: Area = ({ get }) => {
  get('/seller/goods/addGoodsCategory/{id}/children', () => categories)
  get('/seller/goods/categories/{id}/children', () => categories)
  get('/seller/goods/category/{id}/children', () => categories)
  get('/seller/goods/{id}/children/{type}/{use}', () => categories)
}
