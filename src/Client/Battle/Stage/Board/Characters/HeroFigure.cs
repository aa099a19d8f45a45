using Engine;

namespace ZarnGame;

/// <summary>Gives the skeleton beside it a hero's figure, drawn when it is first needed.</summary>
public class HeroFigure : Component
{
    [Part] public string hero = null!;

    protected override void OnCreated()
    {
        if (GetComponent<SkeletonRenderer>() is { } renderer) renderer.Skeleton = FigureSkeletons.Get(hero);
    }
}
