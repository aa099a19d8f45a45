namespace ZarnGame;

/// <summary>The server doesn't store this property.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class SkipPropertyAttribute : Attribute;
