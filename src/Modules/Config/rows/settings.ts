// Tuning values by number

export interface Common {
  id: number;
  Value: string;
}

export interface global {
  id: number;
  global_number?: number;
  global_string?: string;
  global_any?: any;
}
