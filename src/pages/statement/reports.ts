/*
 * Holds the content of four report pages as plain data: a heading, a chart and, depending on the
 * page, key figures, a choice of days or a list of goods. Charts are built through trend when the
 * module loads, so their colour is the one themeColor gives at that moment.
 */
import type { ChartOption } from '@/components/chart/options'
import { trend } from '@/components/chart/options'
import { themeColor } from '@/config/theme'

interface Figure { title: string, value: string, note: string }

/** A report page. The figures are samples: the back end has no reports yet. */
export interface Report {
  title: string
  /** the merchant may choose the days */
  days?: boolean
  /**
   * Left out by visits and best, so a page has to cope without it.
   */
  figures?: Figure[]
  chartTitle: string
  chart: ChartOption
  /** goods and how many were sold */
  best?: [name: string, sold: string][]
}

const figure = (title: string, value: string, note: string): Figure => ({ title, value, note })
/**
 * A function, so that sales, visits and best each get their chart from a call of their own.
 */
const orders = () => trend('下单金额', ['6-1', '6-2', '6-3', '6-4', '6-5'], [35, 36, 31, 33, 13], themeColor('color'))

/**
 * Checked against Report by satisfies, which keeps the four keys known to the compiler; a Record
 * annotation would accept any string as a key.
 */
export const reports = {
  shop: {
    title: '店铺概况',
    days: true,
    figures: [
      figure('下单总金额', '0.00', '扣除所有费用后的总金额'),
      figure('下单客户数', '0', '统计所有下单客户'),
      figure('下单总数量', '0', '统计已付款数量'),
      figure('下单高峰期', '06-05', '本月下单量最高的一天'),
    ],
    chartTitle: '下单金额（元）',
    chart: trend('成交量A', ['2016', '2017', '2018', '2019', '2020', '2021'], [35, 8, 25, 37, 4, 20], themeColor('color')),
  },
  sales: {
    title: '商品销售统计',
    days: true,
    figures: [
      figure('销售数量', '0', '减去赠送、退货'),
      figure('销售金额', '0.00', '减去退货'),
      figure('退货数量', '0', '减去部分和整单退'),
      figure('退货金额', '0.00', '减去部分和整单退'),
    ],
    chartTitle: '下单数量',
    chart: orders(),
  },
  visits: { title: '流量统计', days: true, chartTitle: '下单数量', chart: orders() },
  best: {
    title: '热卖商品统计',
    chartTitle: '热门商品TOP30',
    chart: orders(),
    best: [['示例商品名称示例商品名称示例商品名称示例商品名称示例商品名称', '88888']],
  },
} satisfies Record<string, Report>
