using System.Reflection;
using ProtoBuf;

namespace ZarnGame.Content;

/// <summary>The columns of a row class: each stored member under its column's name, with the way to read a cell.</summary>
public sealed class RowColumns
{
    private readonly Dictionary<string, (PropertyInfo Member, Func<string, object> Read)> columns = [];

    public RowColumns(Type rowType)
    {
        foreach (var member in rowType.GetProperties().Where(property => property.IsDefined(typeof(ProtoMemberAttribute))))
        {
            var sheet = member.GetCustomAttribute<CSVDataAttribute>();
            columns[sheet?.Column ?? member.Name] = (member, Converter(member, sheet));
        }
    }

    public bool Has(string column) => columns.ContainsKey(column);

    /// <summary>An empty cell leaves the member as its class made it.</summary>
    public void Set(object row, string column, string cell)
    {
        if (cell.Length == 0) return;
        var (member, read) = columns[column];
        member.SetValue(row, read(cell));
    }

    private static Func<string, object> Converter(PropertyInfo member, CSVDataAttribute? sheet)
    {
        if (sheet?.Translator == null) return cell => CellConverter.Parse(cell, sheet?.EnumType ?? member.PropertyType);
        var translator = typeof(CellConverter).GetMethod(sheet.Translator)
            ?? throw new InvalidOperationException($"{member.DeclaringType!.Name}.{member.Name} names the unknown converter {sheet.Translator}");
        return cell => translator.Invoke(null, BindingFlags.DoNotWrapExceptions, null,
            sheet.EnumType == null ? [cell] : [cell, sheet.EnumType], null)!;
    }
}
