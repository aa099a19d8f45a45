using Engine;

namespace ZarnGame.Ui;

/// <summary>A motion of its object that can be awaited.</summary>
public abstract class UITweener : Component
{
    public abstract Task Play(CancellationToken cancel);

    /// <summary>Jumps to the end.</summary>
    public abstract void Complete();

    /// <summary>Jumps back to the start.</summary>
    public abstract void Rewind();
}
