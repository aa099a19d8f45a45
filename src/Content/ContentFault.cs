namespace ZarnGame.Content;

/// <summary>A mistake in the content: where it is and what is wrong. The file is relative to the content folder.</summary>
public sealed record ContentFault(string File, int Line, string Message)
{
    public override string ToString() => Line > 0 ? $"{File}:{Line}: {Message}" : $"{File}: {Message}";
}
