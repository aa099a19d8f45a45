namespace ZarnGame;

/// <summary>
/// Marks a member of a record that the server stores but never sends. Like a <c>ProtoMember</c> number, <paramref name="number"/> is
/// unique within its class and never changes.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class StoredAttribute(int number) : Attribute
{
    public int Number { get; } = number;
}
