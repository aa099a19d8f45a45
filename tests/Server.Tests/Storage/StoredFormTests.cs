/*
 * Guards the form in which records are stored, by comparing a schema made from the current record
 * classes with the one kept in the source tree. Both are split into sets of type, name and form.
 * If no earlier line is lost, the kept schema is rewritten, so additions are guarded from the next
 * run on.
 */
using System.Text.RegularExpressions;

namespace ZarnGame;

public sealed partial class StoredFormTests
{
    /// <summary>What servers have stored so far. The test adds what is new.</summary>
    private const string StoredSoFar = "tests/Server.Tests/Storage/Stored.proto";

    [GeneratedRegex(@"\w+(?= = )")]
    private static partial Regex NameBeforeNumber { get; }

    /// <summary>A member or an enumeration's value may get a new name, but none may have another's number or type.</summary>
    [Fact]
    public void WhatWasStoredKeepsItsNumbersAndTypes()
    {
        // The second type argument is the record, such as Note in RecordTable<int, Note>.
        var records = from table in typeof(RecordTable).Assembly.GetTypes()
                      where table.IsSubclassOf(typeof(RecordTable)) && !table.IsAbstract
                      select table.BaseType!.GenericTypeArguments[1];
        var schema = StoredForm.SchemaOf(records);
        var path = Path.Combine(ContentFolder.Find().Root, "..", StoredSoFar);
        var (present, before) = (LinesOf(schema), LinesOf(File.ReadAllText(path)));

        var names = present.Select(static line => (line.Type, line.Name)).ToHashSet();
        var forms = present.Select(static line => (line.Type, line.Form)).ToHashSet();
        // Renaming "string Text = 1;" to Body keeps the form "string _ = 1;" in its type, so it
        // passes. A line is lost if its name lives on with another form, or if its form is gone as
        // well.
        var lost = before.Except(present).Where(line => names.Contains((line.Type, line.Name)) || !forms.Contains((line.Type, line.Form))).ToList();
        Assert.True(lost.Count == 0, $"""
            Servers have stored this, and would no longer read it as it was meant:
            {string.Join('\n', lost)}
            Give it its number and type back; new members and values get numbers of their own.
            If a member is gone for good, mark its class with [ProtoReserved(number)], and delete its line in {StoredSoFar}.
            If a class only has a new name, change the name there, too.
            """);
        if (!present.SetEquals(before)) File.WriteAllText(path, schema);
    }

    private static HashSet<(string Type, string Name, string Form)> LinesOf(string schema)
    {
        HashSet<(string Type, string Name, string Form)> lines = [];
        var type = "";
        foreach (var line in schema.ReplaceLineEndings("\n").Split('\n'))
        {
            // Members are indented, so an unindented line sets the type for those that follow.
            if (!line.StartsWith(' ')) type = line.TrimEnd(' ', '{');
            lines.Add((type, NameBeforeNumber.Match(line).Value, NameBeforeNumber.Replace(line, "_", 1).Trim()));
        }
        return lines;
    }
}
