/*
 * Builds the plain option objects for the two kinds of chart, a ring of shares and a line over
 * time. Both spread the same tooltip settings and then add a trigger of their own. The ring takes
 * its colours from the palette by position, while the line gets its colour from the caller. The
 * imports are types only, so using these builders doesn't load echarts itself.
 */
import type { LineSeriesOption, PieSeriesOption } from 'echarts/charts'
import type { GridComponentOption, TooltipComponentOption } from 'echarts/components'
import type { ComposeOption } from 'echarts/core'

export type ChartOption = ComposeOption<LineSeriesOption | PieSeriesOption | GridComponentOption | TooltipComponentOption>

export interface Share { name: string, value: number }

export const palette = ['#1890ff', '#2fc25b', '#facc14', '#f04864', '#8543e0', '#13c2c2', '#fa8c16', '#a0a7b4']
/**
 * Wraps around after the last colour: with eight of them, index 8 gives 8 % 8 = 0, the first one
 * again.
 */
export const colorAt = (index: number) => palette[index % palette.length]

const quiet = '#86909c'
const tooltip: TooltipComponentOption = { confine: true, borderWidth: 0, textStyle: { fontSize: 12 } }

/** Shares of a whole; its legend is drawn by the page. */
export function ring(shares: Share[]): ChartOption {
  return {
    tooltip: { ...tooltip, trigger: 'item', formatter: '{b}<br/>{c}（{d}%）' },
    series: [{
      type: 'pie',
      radius: ['56%', '88%'],
      label: { show: false },
      itemStyle: { borderColor: '#fff', borderWidth: 2, borderRadius: 4 },
      emphasis: { scaleSize: 4 },
      data: shares.map((share, index) => ({ ...share, itemStyle: { color: colorAt(index) } })),
    }],
  }
}

/** One value over time. */
export function trend(name: string, labels: string[], values: number[], color: string): ChartOption {
  // A single value makes no line, so its symbol is shown (1 < 2); from two values on, the symbols
  // stay hidden. `minInterval: 1` keeps fractions off the value axis.
  return {
    grid: { left: 4, right: 16, top: 16, bottom: 4, containLabel: true },
    tooltip: { ...tooltip, trigger: 'axis' },
    xAxis: { type: 'category', data: labels, boundaryGap: false, axisTick: { show: false }, axisLine: { lineStyle: { color: '#e5e6eb' } }, axisLabel: { color: quiet, fontSize: 10, hideOverlap: true } },
    yAxis: { type: 'value', splitNumber: 4, minInterval: 1, splitLine: { lineStyle: { color: '#f0f1f3' } }, axisLabel: { color: quiet, fontSize: 10 } },
    series: [{
      name,
      type: 'line',
      data: values,
      smooth: true,
      smoothMonotone: 'x',
      showSymbol: values.length < 2,
      lineStyle: { width: 2.5, color },
      itemStyle: { color },
      areaStyle: { color, opacity: 0.12 },
    }],
  }
}
