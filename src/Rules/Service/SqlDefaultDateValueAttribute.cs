namespace ZarnGame;

/// <summary>What the server stores for a date that was never set.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class SqlDefaultDateValueAttribute(string defaultValue) : Attribute
{
    public string DefaultValue => defaultValue;
}
