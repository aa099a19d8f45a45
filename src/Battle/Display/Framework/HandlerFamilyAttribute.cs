namespace ZarnGame.Battle;

/// <summary>On a base class of handlers that controllers choose together.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class HandlerFamilyAttribute : Attribute;
