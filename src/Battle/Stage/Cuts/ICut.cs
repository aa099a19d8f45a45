namespace ZarnGame.Battle;

/// <summary>A step that belongs to a cut: those of one name are played together.</summary>
public interface ICut
{
    /// <summary>Back to its start.</summary>
    void Refresh();

    Task Play(CancellationToken cancel);
}
