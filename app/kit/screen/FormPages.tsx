import { useRoute } from '@react-navigation/native';
import { createContext, type ReactElement, type ReactNode, useContext } from 'react';
import type { Fields } from '@/form/fieldTypes';
import type { FormProps } from '@/form/Form';
import { SubTab } from '@/VyComponent/base/VyTab';
import { FormPage } from './FormPage';

/** A page of a form: what it asks for, and what else it shows. */
export interface PageOfForm<Declared = FormProps<Fields>['fields']> {
  /** On its tab. */
  title: string;
  fields?: Declared;
  /** Under the fields. */
  children?: ReactNode;
  /** In place of all that: a page that asks for nothing. */
  page?: ReactElement;
}

interface FormPagesProps extends Omit<FormProps<Fields>, 'ref' | 'fields'> {
  pages: readonly PageOfForm[];
  /** The title of the page that is shown first. */
  initialTab?: string;
}

const Pages = createContext<FormPagesProps>({ pages: [] });

/** Several pages of one form under tabs. They share its values, and what is done about changes. */
export const FormPages = ({ initialTab, ...props }: FormPagesProps) => (
  <Pages value={props}>
    <SubTab
      // All fields are part of the form from the start.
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
