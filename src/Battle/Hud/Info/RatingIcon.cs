using Engine;

namespace ZarnGame.Battle;

/// <summary>Stands beside a rating: a cup for the ladder, a medal for parties.</summary>
[NeedsRect]
public class RatingIcon : Component
{
    [Part] private SceneObject cup = null!;
    [Part] private SceneObject medal = null!;

    public void Show(EArenaType ladder)
    {
        cup.Active = ladder != EArenaType.FFA;
        medal.Active = ladder == EArenaType.FFA;
    }
}
