import { LineChart, PieChart } from 'echarts/charts'
import { GridComponent, TooltipComponent } from 'echarts/components'
import * as echarts from 'echarts/core'
import { CanvasRenderer } from 'echarts/renderers'

/** The parts of the chart kit that the app draws with. Never import this file other than lazily. */
echarts.use([LineChart, PieChart, GridComponent, TooltipComponent, CanvasRenderer])

export { echarts }
