namespace ZarnGame.Content;

/// <summary>The rows of a table with the files and lines they stand on.</summary>
public sealed record ContentTable(Type RowType, IReadOnlyList<object> Rows, IReadOnlyList<(string File, int Line)> Places);
