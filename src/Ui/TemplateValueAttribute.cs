namespace ZarnGame.Ui;

/// <summary>
/// Lets templates set members of one more type. It marks a method <c>static T Read(string text)</c> of a static class,
/// which throws <see cref="FormatException"/> for a text that it can't read.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class TemplateValueAttribute : Attribute;
