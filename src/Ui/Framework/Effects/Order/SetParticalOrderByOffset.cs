using Engine;

namespace ZarnGame.Ui;

/// <summary>Keeps its particles right above the canvas around them, whatever order that gets.</summary>
public class SetParticalOrderByOffset : Component
{
    public int offset = 1;
    [NotCopied] private ParticleSystem? mParticleSystem;

    protected override void OnCreated() => mParticleSystem = GetComponent<ParticleSystem>();

    protected override void OnFrame()
    {
        if (mParticleSystem == null || Object.OrderedCanvasAbove() is not { } above) return;
        mParticleSystem.Order = above.Order + offset;
        if (mParticleSystem.SortingLayer != above.SortingLayer) mParticleSystem.SortingLayer = above.SortingLayer;
    }
}
