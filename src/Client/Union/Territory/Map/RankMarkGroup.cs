using Engine;

namespace ZarnGame.Client;

/// <summary>An arrow that says whether the union is about to gain or to lose a place.</summary>
[NeedsRect]
public class RankMarkGroup : Component
{
    [Part] public SceneObject upMark = null!;
    [Part] public SceneObject downMark = null!;

    public void Toggle(TerritoryController.RankState state)
    {
        upMark.Active = state == TerritoryController.RankState.Up;
        downMark.Active = state == TerritoryController.RankState.Down;
    }
}
