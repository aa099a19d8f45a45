namespace ZarnGame.Game;

/// <summary>Something that went wrong in an explorer's run.</summary>
/// <param name="Picture">The file that shows the screen at that moment; <c>null</c> if it couldn't be drawn.</param>
public sealed record ExplorerFinding(int Seed, int Step, IReadOnlyList<string> LastSteps, Exception Fault, string? Picture)
{
    /// <summary>The fault's first line, by which equal findings of several runs are recognised.</summary>
    public string Summary => string.Join(' ', Fault.GetBaseException().Message.Split('\n').Take(2));

    public override string ToString() => $"""
        {(Fault is TestFault or Engine.HeadlessFault ? Fault.Message : Fault)}
        Last steps:
        {string.Join('\n', LastSteps.Select(static step => "  " + step))}
        Picture: {Picture ?? "none"}
        To repeat it: ./run explore --runs 1 --seed {Seed} --steps {Step + 1}
        """;
}
