import { useRoute } from '@react-navigation/native';
import { createContext, type ReactElement, type ReactNode, useContext } from 'react';
import type { Fields } from '@/form/fieldTypes';
import type { FormProps } from '@/form/Form';
import { SubTab } from '@/VyComponent/base/VyTab';
import { FormPage } from './FormPage';

/** A page of a form: its fields, and what else it shows. */
export interface PageOfForm<Declared = FormProps<Fields>['fields']> {
  /** The title on its tab. */
  title: string;
  fields?: Declared;
  /** Shown under the fields. */
  children?: ReactNode;
  /** Shown instead of `fields` and `children`, on a page that asks for nothing. */
  page?: ReactElement;
}

interface FormPagesProps extends Omit<FormProps<Fields>, 'ref' | 'fields'> {
  pages: readonly PageOfForm[];
  /** The title of the page that is shown first. */
  initialTab?: string;
}

const Pages = createContext<FormPagesProps>({ pages: [] });

/** The pages of one form, under tabs. They share its values and its listeners. */
export const FormPages = ({ initialTab, ...props }: FormPagesProps) => (
  <Pages value={props}>
    <SubTab
      // Mounts all pages at once, so that the form has all its fields from the start.
      lazy={false}
      initialRouteName={initialTab}
      routes={props.pages.map(({ title }) => ({ name: title, component: Page }))}
    />
  </Pages>
);

function Page() {
  const { name } = useRoute();
  const { pages, ...form } = useContext(Pages);
  const { fields = {}, children, page } = pages.find(({ title }) => title === name) ?? {};
  return (
    page ?? (
      <FormPage {...form} fields={fields}>
        {children}
      </FormPage>
    )
  );
}
