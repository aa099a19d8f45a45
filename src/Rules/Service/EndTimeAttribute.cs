namespace ZarnGame;

/// <summary>Marks a time that was set ahead: an end, or a later phase. It keeps its distance from the record's beginning if that is moved.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class EndTimeAttribute : Attribute;
