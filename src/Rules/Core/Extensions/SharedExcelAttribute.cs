namespace ZarnGame;

/// <summary>Marks the row type of a table that clients share with each other.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class SharedExcelAttribute : Attribute;
