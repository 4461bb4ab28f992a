export interface TextRun {
  text: string;
  fontFamily?: string;
}

export interface TextBox {
  /** In several parts if they have different fonts. */
  text: string | readonly TextRun[];
  fontFamily?: string;
  fontSize: number;
  width: number;
  /** The line whose start is needed, counted from 0. */
  line: number;
}

export interface TextMeasure {
  lineCount: number;
  /** Missing if the text has no such line. */
  lineInfo?: { start: number };
}
