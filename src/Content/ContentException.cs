namespace ZarnGame.Content;

/// <summary>The content holds mistakes, so nothing was made of it.</summary>
public sealed class ContentException(IReadOnlyList<ContentFault> faults) : Exception(string.Join(Environment.NewLine, faults));
