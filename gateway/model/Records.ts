import { refuse } from '../refuse';

type Fields<Row> = Omit<Row, 'id'>;

/** All records of one kind, newest first. */
export class Records<Row extends { id: string }> {
  all: Row[];
  private nextId: number;

  /** Each kind of record has its own range of ids, so that an id sent to the wrong endpoint finds nothing. */
  constructor(firstId: number, samples: Fields<Row>[]) {
    this.nextId = firstId;
    this.all = samples.map(fields => this.withId(fields));
  }

  /** The record with that id. Refuses the request if there is none. */
  get(id: string | number | undefined): Row {
    return this.all.find(row => row.id === String(id)) ?? refuse('记录不存在或已被删除');
  }

  add(fields: Fields<Row>): Row {
    const row = this.withId(fields);
    this.all.unshift(row);
    return row;
  }

  change(id: string | number | undefined, fields: Partial<Fields<Row>>): Row {
    return Object.assign(this.get(id), fields);
  }

  remove(id: string | number | undefined): void {
    const row = this.get(id);
    this.all = this.all.filter(other => other !== row);
  }

  private withId(fields: Fields<Row>): Row {
    return { ...fields, id: String(this.nextId++) } as Row;
  }
}
