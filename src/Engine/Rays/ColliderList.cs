namespace Engine;

/// <summary>The colliders that are switched on.</summary>
internal sealed class ColliderList : FrameSystem
{
    public List<BoxCollider> Colliders { get; } = [];

    protected internal override void Reset() => Colliders.Clear();
}
