using Engine;

namespace ZarnGame;

/// <summary>Gives the skeleton beside it a hero's figure, drawn when it is first needed, and finds the top of his hat.</summary>
public class HeroFigure : Component
{
    private const float OverHat = .4f;

    [Part] public string hero = null!;

    /// <summary>What stands over the head.</summary>
    [Part] public Transform top = null!;

    protected override void OnCreated()
    {
        if (GetComponent<SkeletonRenderer>() is { } renderer) renderer.Skeleton = FigureSkeletons.Get(hero);
        top.LocalPosition = new(0, OverHat - Figure.Get(hero).Bounds().Top / FigureSkeletons.UnitsPerStage, 0);
    }
}
