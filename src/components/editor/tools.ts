/*
 * Describes the buttons of a text editor as data, and tells which of them apply to the text at the
 * cursor. A tool either sets a format, given as a name and perhaps a value, or names an act.
 * `isInForce` compares a tool's format with the formats that the caller passes in, and keeps no
 * state of its own.
 */
import large from 'lucide-static/icons/a-large-small.svg?raw'
import center from 'lucide-static/icons/align-center.svg?raw'
import justify from 'lucide-static/icons/align-justify.svg?raw'
import left from 'lucide-static/icons/align-left.svg?raw'
import right from 'lucide-static/icons/align-right.svg?raw'
import bold from 'lucide-static/icons/bold.svg?raw'
import heading1 from 'lucide-static/icons/heading-1.svg?raw'
import heading2 from 'lucide-static/icons/heading-2.svg?raw'
import image from 'lucide-static/icons/image.svg?raw'
import outdent from 'lucide-static/icons/indent-decrease.svg?raw'
import indent from 'lucide-static/icons/indent-increase.svg?raw'
import italic from 'lucide-static/icons/italic.svg?raw'
import divider from 'lucide-static/icons/minus.svg?raw'
import redo from 'lucide-static/icons/redo-2.svg?raw'
import strike from 'lucide-static/icons/strikethrough.svg?raw'
import clear from 'lucide-static/icons/trash-2.svg?raw'
import underline from 'lucide-static/icons/underline.svg?raw'
import undo from 'lucide-static/icons/undo-2.svg?raw'

export interface Tool {
  label: string
  icon: string
  /** what the text at the cursor becomes; without a value it is on or off */
  format?: [name: string, value?: string | number]
  act?: 'undo' | 'redo' | 'insertDivider' | 'clear' | 'insertPicture'
}

/**
 * Each entry here has either `format` or `act`, never both, though the type would allow it.
 */
export const tools: Tool[] = [
  { label: '加粗', icon: bold, format: ['bold'] },
  { label: '斜体', icon: italic, format: ['italic'] },
  { label: '下划线', icon: underline, format: ['underline'] },
  { label: '删除线', icon: strike, format: ['strike'] },
  { label: '左对齐', icon: left, format: ['align', 'left'] },
  { label: '居中', icon: center, format: ['align', 'center'] },
  { label: '右对齐', icon: right, format: ['align', 'right'] },
  { label: '两端对齐', icon: justify, format: ['align', 'justify'] },
  { label: '大字', icon: large, format: ['fontSize', '24px'] },
  { label: '撤销', icon: undo, act: 'undo' },
  { label: '重做', icon: redo, act: 'redo' },
  { label: '减少缩进', icon: outdent, format: ['indent', '-1'] },
  { label: '增加缩进', icon: indent, format: ['indent', '+1'] },
  { label: '分隔线', icon: divider, act: 'insertDivider' },
  { label: '图片', icon: image, act: 'insertPicture' },
  { label: '标题一', icon: heading1, format: ['header', 1] },
  { label: '标题二', icon: heading2, format: ['header', 2] },
  { label: '清空', icon: clear, act: 'clear' },
]

export function isInForce({ format }: Tool, formats: Record<string, unknown>) {
  // Tools with an `act` have no format; the fallback keeps the destructuring from throwing on
  // undefined.
  const [name, value] = format ?? ['']
  // Indenting is a step and not a state, so it is never in force. A format without a value needs
  // only something truthy. The others are compared strictly: `{ align: 'center' }` lights 居中 but
  // not 左对齐, and a header of '1' as text would not match the number 1.
  return name !== 'indent' && (value === undefined ? Boolean(formats[name]) : formats[name] === value)
}
