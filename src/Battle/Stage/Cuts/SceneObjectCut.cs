using Engine;

namespace ZarnGame.Battle;

/// <summary>A step of a cut that is an object of the scene.</summary>
public abstract class SceneObjectCut : Component, ICut
{
    public virtual Task Play(CancellationToken cancel) => Task.CompletedTask;

    public virtual void Refresh() { }
}
