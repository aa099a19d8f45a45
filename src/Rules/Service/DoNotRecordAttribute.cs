namespace ZarnGame;

/// <summary>What the server's log leaves out: secrets, and links to other records.</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class DoNotRecordAttribute : Attribute;
