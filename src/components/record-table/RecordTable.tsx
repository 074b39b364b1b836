import { pick } from "lodash-es";
import { FilterSelect } from "@/components/chooser";
import { Spacing } from "@/components/ro-ru/constants";
import { Card, CardHeader } from "@/components/ro-ru/display";
import { FilterBar, FilterTags, ListFilterModal } from "@/components/ro-ru/filter-bar";
import { FormGroup } from "@/components/ro-ru/form";
import { Stack } from "@/components/ro-ru/page";
import { type DataColumn, DataTable, drawValue, RecordFacts } from "@/components/ro-ru/table";
import { useListFilters } from "@/hooks";
import { History } from "@/lib/history";
import type { QueryParams } from "@/lib/query-string";
import { listValues, nameOf, narrowRecords, type TableFilters } from "./narrowRecords";

interface RecordTableProps<Item> {
  /** The list's own, as "gates", keeps what it is narrowed to. Without one that ends with the screen. */
  address?: string;
  /** What the list was opened with; its route is given it. */
  query?: QueryParams;
  /** Phones show them on cards, with the main one as the title. */
  columns: readonly DataColumn<NoInfer<Item>>[];
  /** The headings of columns by whose values the list can be narrowed. */
  filterBy: readonly string[];
  records: readonly Item[];
  /** The address of a record's page. */
  pageOf: (id: number) => string;
  /** Stands there while there are no records at all. */
  emptyText: string;
}

/** More don't fit a phone's window as tags. */
const MOST_TAGS = 12;

/** A farm's records as a table or as cards, with a search of all that is shown and filters by column. */
export const RecordTable = <Item extends { id: number }>({
  address,
  columns,
  emptyText,
  filterBy,
  pageOf,
  query,
  records,
}: RecordTableProps<Item>) => {
  const filterColumns = columns.filter(({ heading }) => filterBy.includes(heading));
  const read = (kept: QueryParams): TableFilters => ({
    ...Object.fromEntries(
      Object.entries(pick(kept, filterColumns.map(nameOf))).map(([name, values]) => [
        name,
        [values].flat().map(String),
      ]),
    ),
    search: "",
  });
  const list = useListFilters(read, address === undefined ? undefined : { address, query });
  const main = columns.find(({ isMain }) => isMain);
  const open = ({ id }: Item) => History.navigate(pageOf(id), { trigger: true });

  return (
    <Stack>
      <FilterBar
        drawWindow={(window) => (
          <ListFilterModal {...window} title="Filters">
            {(choices, choose) =>
              filterColumns.map((column) => {
                const name = nameOf(column);
                const filter = {
                  onChange: (values: string[]) => choose({ [name]: values }),
                  options: listValues(column, records).map((value) => ({ label: value, value })),
                  value: [choices[name] ?? []].flat(),
                };
                return filter.options.length > MOST_TAGS ? (
                  <FormGroup key={name} label={column.heading}>
                    <FilterSelect {...filter} />
                  </FormGroup>
                ) : (
                  <FilterTags key={name} {...filter} id={name} label={column.heading} />
                );
              })
            }
          </ListFilterModal>
        )}
        list={list}
        searchPlaceholder="Find..."
      />
      <DataTable
        columns={columns}
        drawCard={(record) => (
          <Card onClick={() => open(record)}>
            <Stack space={Spacing.small}>
              <CardHeader>{main && drawValue(main, record)}</CardHeader>
              <RecordFacts columns={columns} record={record} />
            </Stack>
          </Card>
        )}
        emptyText={records.length ? "Nothing matches your search and filters." : emptyText}
        getKey={({ id }) => id}
        onRowClick={open}
        values={narrowRecords(records, columns, list.filters)}
      />
    </Stack>
  );
};
