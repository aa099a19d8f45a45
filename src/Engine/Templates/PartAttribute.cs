namespace Engine;

/// <summary>The template must fill this field; the checker names those that it leaves empty.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class PartAttribute : Attribute;

/// <summary>State of the running object: a copy starts with the constructor's value.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NotCopiedAttribute : Attribute;
