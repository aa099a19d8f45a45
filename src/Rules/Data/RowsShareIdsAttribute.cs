namespace Morvia.Game.Entity;

/// <summary>Marks a row class whose table may hold several rows with one ID. The look-up by ID finds the first.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class RowsShareIdsAttribute : Attribute;
