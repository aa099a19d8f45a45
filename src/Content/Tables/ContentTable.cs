namespace ZarnGame;

/// <summary>The rows of a table with the lines they stand on.</summary>
public sealed record ContentTable(string File, Type RowType, IReadOnlyList<object> Rows, IReadOnlyList<int> Lines);
